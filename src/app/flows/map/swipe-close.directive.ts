import { Directive, ElementRef, inject, input, type OnDestroy, type OnInit, output } from '@angular/core';
import type { Gesture } from '@ionic/angular';
import { GestureController } from '@ionic/angular/gesture-controller';

/** The handle of a card, which a drag or a tap closes: `<button [swipeClose]="card" (closed)="close()">` */
@Directive({ selector: '[swipeClose]', host: { '(click)': 'tapped()' } })
export class SwipeCloseDirective implements OnInit, OnDestroy {
  private readonly gestures = inject(GestureController);
  private readonly handle = inject<ElementRef<HTMLElement>>(ElementRef).nativeElement;
  private gesture?: Gesture;
  /** With a mouse a tap follows the drag. */
  private wasDragged = false;

  /** What moves with the finger. */
  readonly swipeClose = input.required<HTMLElement>();
  readonly closed = output();

  ngOnInit(): void {
    const card = this.swipeClose();
    this.gesture = this.gestures.create({
      gestureName: 'swipe-close',
      el: this.handle,
      direction: 'y',
      threshold: 0,
      onStart: () => (this.wasDragged = false),
      onMove: ({ deltaY }) => {
        this.wasDragged = true;
        Object.assign(card.style, { transition: 'none', translate: `0 ${Math.max(deltaY, 0)}px` });
      },
      onEnd: ({ deltaY }) => {
        // The card finds its place by itself, from where it was let go.
        Object.assign(card.style, { transition: '', translate: '' });
        if (deltaY > card.offsetHeight / 2) this.closed.emit();
      },
    });
    this.gesture.enable();
  }

  ngOnDestroy(): void {
    this.gesture?.destroy();
  }

  protected tapped(): void {
    if (!this.wasDragged) this.closed.emit();
    this.wasDragged = false;
  }
}
