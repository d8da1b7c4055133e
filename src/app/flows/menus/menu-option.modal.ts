import { Component, Directive, type ElementRef, inject, type OnDestroy, viewChild } from '@angular/core';
import { takeUntilDestroyed } from '@angular/core/rxjs-interop';
import { NavigationStart, Router } from '@angular/router';
import { ModalProvider } from '@core/overlays/modal.provider';
import type { Gesture, ViewDidEnter } from '@ionic/angular';
import { GestureController } from '@ionic/angular/gesture-controller';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { MenuActions } from './menu-actions';
import { type MenuEntry, type MenuTarget, PUT_MONEY_IN, TAKE_MONEY_OUT } from './menu-entries';
import { expressDeposit } from './older/express-deposit';

/** A sheet above the bottom bar. */
@Directive()
abstract class MenuOptionModal implements OnDestroy, ViewDidEnter {
  private readonly overlay = inject(OwnModalDirective);
  private readonly actions = inject(MenuActions);
  private readonly gestures = inject(GestureController);
  private readonly content = viewChild.required<ElementRef<HTMLElement>>('content');
  private gesture?: Gesture;

  protected abstract readonly entries: readonly MenuEntry[];

  constructor() {
    inject(Router)
      .events.pipe(takeUntilDestroyed())
      .subscribe((event) => event instanceof NavigationStart && this.close());
  }

  ionViewDidEnter(): void {
    const list = this.content().nativeElement;
    this.gesture = this.gestures.create({
      gestureName: 'cerrar-modal',
      el: list,
      direction: 'y',
      // One finger either scrolls or closes: further down in the list, and upwards in a long one, it scrolls.
      canStart: () => list.scrollTop <= 0,
      onStart: ({ deltaY }) => {
        if (deltaY > 0 || list.scrollHeight <= list.clientHeight) void this.close();
      },
    });
    this.gesture.enable();
  }

  ngOnDestroy(): void {
    this.gesture?.destroy();
  }

  protected close = () => this.overlay.dismiss();

  /** A second tap finds the sheet closed. */
  protected async onClickOption(entry: MenuTarget & Pick<MenuEntry, 'asksFirst'>): Promise<void> {
    if (entry.asksFirst || (await this.close())) await this.actions.open(entry);
  }
}

/** The ways to put money in. */
@Component({
  selector: 'app-menu-meter-option',
  templateUrl: './menu-option.modal.html',
  hostDirectives: [OwnModalDirective],
})
export class MenuMeterOptionModal extends MenuOptionModal {
  private readonly modals = inject(ModalProvider);
  protected readonly entries = PUT_MONEY_IN;

  protected goExpressPage = () => this.onClickOption(expressDeposit(this.modals));
}

/** The ways to take it out. */
@Component({
  selector: 'app-menu-sacar-option',
  templateUrl: './menu-option.modal.html',
  hostDirectives: [OwnModalDirective],
})
export class MenuSacarOptionModal extends MenuOptionModal {
  protected readonly entries = TAKE_MONEY_OUT;
}
