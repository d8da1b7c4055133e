import type { AnimationBuilder } from '@ionic/angular';
import { AnimationController } from '@ionic/angular/animation-controller';

const STARTS = {
  left: { transform: 'translateX(-100%)', opacity: 1 },
  right: { transform: 'translateX(100%)', opacity: 1 },
  bottom: { transform: 'translateY(100%)', opacity: 1 },
  /** A card that also fades in. */
  below: { transform: 'translateY(100%)', opacity: 0 },
  /** From five times its size. */
  front: { transform: 'scale(5)', opacity: 0.2 },
  /** From nothing. */
  point: { transform: 'scale(0)', opacity: 0 },
};

/** How a modal arrives; it leaves the same way: `modals.present({ component, ...arriveFrom('bottom') })`. */
export function arriveFrom(
  start: keyof typeof STARTS,
  duration = 300,
): { enterAnimation: AnimationBuilder; leaveAnimation: AnimationBuilder } {
  const { transform, opacity } = STARTS[start];
  const animations = new AnimationController();
  const enterAnimation: AnimationBuilder = (modal: HTMLElement) => {
    const part = (selector: string) =>
      animations.create().addElement(modal.shadowRoot!.querySelector(selector)!);
    return animations
      .create()
      .duration(duration)
      .easing('ease-out')
      .addAnimation([
        part('ion-backdrop').fromTo('opacity', 0.01, 'var(--backdrop-opacity)'),
        part('.modal-wrapper').fromTo('transform', transform, 'none').fromTo('opacity', opacity, 1),
      ]);
  };
  return { enterAnimation, leaveAnimation: (modal) => enterAnimation(modal).direction('reverse') };
}
