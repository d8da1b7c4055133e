import { inject, Injectable } from '@angular/core';
import type { ModalOptions } from '@ionic/angular';
// eslint-disable-next-line @typescript-eslint/no-restricted-imports
import { ModalController } from '@ionic/angular/modal-controller';
import { HardwareBack } from '../navigation/hardware-back';

interface OpenOptions extends ModalOptions {
  /** Only its own buttons close it: neither a tap outside nor the back button. */
  isLocked?: boolean;
}

/** What is open, for the one who waits for its end. */
export type OpenedModal = Pick<HTMLIonModalElement, 'onWillDismiss' | 'onDidDismiss' | 'dismiss'>;

interface Opening {
  options: OpenOptions;
  modal: Promise<HTMLIonModalElement>;
  /** Once it is on screen. */
  shown: Promise<OpenedModal>;
}

/**
 * Opens every modal, and the component in it closes it with `OwnModalDirective`. The role "closed" tells
 * that the customer did; a link or the end of the session leaves none.
 */
@Injectable({ providedIn: 'root' })
export class ModalProvider {
  private readonly modals = inject(ModalController);
  private readonly hardwareBack = inject(HardwareBack);
  /** From the call until they leave. */
  private readonly open = new Set<Opening>();

  /** Resolves when all that were asked for are on screen: Ionic closes none before. */
  arrived = (): Promise<unknown> => Promise.allSettled([...this.open].map(({ shown }) => shown));

  /** Not shown yet: the caller presents it and reads the result from its dismissal. */
  async createModal({ isLocked = false, ...options }: OpenOptions): Promise<HTMLIonModalElement> {
    const modal = await this.modals.create({ backdropDismiss: !isLocked, ...options });
    // What slides past the finger while it leaves is not for the second tap.
    void modal.onWillDismiss().then(() => modal.classList.add('*:pointer-events-none'));
    modal.addEventListener('ionModalWillPresent', () => {
      const dialog = modal.shadowRoot!.querySelector('.modal-wrapper')!;
      dialog.ariaLabel ??= modal.querySelector('h1, h2, h3')?.textContent?.trim() ?? null;
    });
    this.hardwareBack.holdWhileShown(modal, () => isLocked || modal.dismiss(undefined, 'closed'));
    return modal;
  }

  /**
   * The modal on screen; what it leaves behind is read from its dismissal. Who asks for an equal one meanwhile
   * has tapped again: that call ends with the first one, without an answer.
   */
  async present(options: OpenOptions): Promise<OpenedModal> {
    const equal = [...this.open].find((opening) => isEqual(opening.options, options));
    if (equal) return { ...opened(await equal.modal, () => false), dismiss: async () => false };
    const modal = this.createModal(options);
    const shown = modal.then(async (created) => {
      void created.onWillDismiss().then(() => this.open.delete(opening));
      // A link closes it with data of its own, which nobody has chosen.
      const asked = opened(created, (data) => !data?.deeplink);
      await created.present();
      return asked;
    });
    const opening: Opening = { options, modal, shown };
    this.open.add(opening);
    try {
      return await shown;
    } catch (failure) {
      this.open.delete(opening);
      throw failure;
    }
  }
}

/** The same component with the same words. */
function isEqual(one: OpenOptions, other: OpenOptions): boolean {
  const words = ({ componentProps }: OpenOptions) =>
    Object.values(componentProps ?? {}).filter((value) => typeof value === 'string');
  return one.component === other.component && `${words(one)}` === `${words(other)}`;
}

/**
 * Its end tells who has asked for it only what was answered to them, and is heard from now on: who is in haste
 * answers what is still on its way up.
 */
function opened(
  modal: HTMLIonModalElement,
  isAnswer: (data?: { deeplink?: boolean }) => boolean,
): OpenedModal {
  const told = <End extends { data?: object }>(end: End) => (isAnswer(end.data) ? end : {});
  const [leaves, isGone] = [modal.onWillDismiss().then(told), modal.onDidDismiss().then(told)];
  return {
    onWillDismiss: () => leaves,
    onDidDismiss: () => isGone,
    dismiss: (...how) => modal.dismiss(...how),
  };
}
