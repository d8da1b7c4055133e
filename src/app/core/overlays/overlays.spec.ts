import { TestBed } from '@angular/core/testing';
// eslint-disable-next-line @typescript-eslint/no-restricted-imports
import { ModalController } from '@ionic/angular/modal-controller';
import { PopoverController } from '@ionic/angular/popover-controller';
import { ModalProvider } from './modal.provider';
import { Overlays } from './overlays';

it('takes down also a modal that was still on its way up', async () => {
  let arrive = (): void => undefined;
  let isShown = false;
  const dismiss = vi.fn(async () => !(isShown = false));
  const modal = Object.assign(document.createElement('ion-modal'), {
    present: () => new Promise<void>((resolve) => (arrive = resolve)).then(() => void (isShown = true)),
    onWillDismiss: () => new Promise(() => undefined),
    onDidDismiss: () => new Promise(() => undefined),
    dismiss,
  });
  const controller = { create: async () => modal, getTop: async () => (isShown ? modal : undefined) };
  TestBed.configureTestingModule({
    providers: [
      { provide: ModalController, useValue: controller },
      { provide: PopoverController, useValue: { getTop: async () => undefined } },
    ],
  });

  void TestBed.inject(ModalProvider).present({ component: 'window-of-the-tap' });
  const uncovered = TestBed.inject(Overlays).uncover({ deeplink: true });
  await new Promise((resolve) => setTimeout(resolve));
  arrive();
  await uncovered;
  expect(dismiss).toHaveBeenCalledExactlyOnceWith({ deeplink: true });
});
