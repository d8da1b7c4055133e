import { Component, type ElementRef, inject, input, type OnDestroy, viewChild } from '@angular/core';
import type { Gesture, GestureDetail, ViewDidEnter } from '@ionic/angular';
import { GestureController } from '@ionic/angular/gesture-controller';
import { OwnModalDirective } from '@ui/page/own-modal.directive';
import { MenuActions } from './menu-actions';
import type { MenuEntry } from './menu-entries';

/** A sheet above the bottom bar: the ways to put money in, or to take it out. */
@Component({
  selector: 'app-menu-option',
  templateUrl: './menu-option.modal.html',
  hostDirectives: [OwnModalDirective],
})
export class MenuOptionModal implements OnDestroy, ViewDidEnter {
  private readonly overlay = inject(OwnModalDirective);
  private readonly actions = inject(MenuActions);
  private readonly gestures = inject(GestureController);
  private readonly content = viewChild.required<ElementRef<HTMLElement>>('content');
  private gesture?: Gesture;

  readonly entries = input.required<readonly MenuEntry[]>();

  ionViewDidEnter(): void {
    this.gesture = this.gestures.create({
      gestureName: 'cerrar-modal',
      el: this.content().nativeElement,
      direction: 'y',
      onMove: (drag) => this.dragged(drag),
    });
    this.gesture.enable();
  }

  ngOnDestroy(): void {
    this.gesture?.destroy();
  }

  protected close = () => this.overlay.dismiss();

  /** A second tap finds the sheet closed. */
  protected async onClickOption(entry: MenuEntry): Promise<void> {
    if (await this.close()) await this.actions.open(entry);
  }

  /** What the list can scroll, it scrolls; any other drag closes the sheet. */
  private dragged({ deltaY }: GestureDetail): void {
    const { scrollTop, scrollHeight, clientHeight } = this.content().nativeElement;
    const isScrolling = deltaY > 0 ? scrollTop > 0 : scrollTop + clientHeight < scrollHeight - 1;
    if (!isScrolling) void this.close();
  }
}
