import { Component, computed, inject, input } from '@angular/core';
import type { AlertModalAction } from '@core/messages/alert-modal.controller';
import { MessageLinks } from '@core/messages/message-links';
import { OwnModalDirective } from '../page/own-modal.directive';
import { FormatIdPipe } from './format-id.pipe';
import { messageSegments } from './message-segments';

/** The alert card: a title, a short message, text buttons. */
@Component({
  selector: 'app-alert',
  imports: [FormatIdPipe],
  templateUrl: './alert.component.html',
  hostDirectives: [OwnModalDirective],
  host: { '(click)': 'links.follow($event)', '[attr.title]': 'null' },
})
export class AlertComponent {
  private readonly overlay = inject(OwnModalDirective);
  protected readonly links = inject(MessageLinks);

  readonly title = input('');
  readonly message = input('');
  readonly isHtml = input(false);
  readonly type = input<'info' | 'error'>('info');
  readonly actions = input<string | AlertModalAction[]>('entendido');

  protected readonly messageObjects = computed(() =>
    this.isHtml() ? [{ tag: 'none', message: this.message(), href: '' }] : messageSegments(this.message()),
  );
  protected readonly buttons = computed<AlertModalAction[]>(() => {
    const actions = this.actions();
    return typeof actions === 'string' ? [{ title: actions }] : actions;
  });

  protected choose({ title, action, closeAlert = true }: AlertModalAction): void {
    action?.();
    if (closeAlert) void this.overlay.dismiss({ actionName: title });
  }
}
