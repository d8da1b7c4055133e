import { inject, Injectable } from '@angular/core';
import { DomSanitizer, type SafeResourceUrl } from '@angular/platform-browser';
import { createAnimation } from '@ionic/core/components';
import { platformName } from '../native/platform';
import { ModalProvider } from '../overlays/modal.provider';
import { tellBack } from '../query/when-back';
import { IdleProvider } from '../session/idle.provider';
import { OutsidePage, type Target } from './outside-page';
import { PLAIN } from './page-options';
import { secureAddress } from './secure-address';

const isDocument = (url: string) => /\.pdf([?#]|$)/i.test(url);

/** Android shows documents only in the phone's own browser. */
const documentTarget = (): Target => (platformName() === 'android' ? '_system' : '_blank');

const fadeOut = (modal: HTMLElement) =>
  createAnimation().addElement(modal).duration(150).easing('ease-out').fromTo('opacity', 1, 0.01);

/** Outside pages over a blank ground; nobody has to touch the application meanwhile. */
@Injectable({ providedIn: 'root' })
export class WebviewController {
  private readonly modals = inject(ModalProvider);
  private readonly idle = inject(IdleProvider);
  private readonly sanitizer = inject(DomSanitizer);

  async open(url: string, target = isDocument(url) ? documentTarget() : '_blank'): Promise<OutsidePage> {
    const ground = target === '_blank' ? await this.presentGround() : undefined;
    try {
      const page = await OutsidePage.open(url, target, PLAIN);
      this.idle.pause();
      void page.gone.then(() => {
        this.idle.restart();
        // The customer may have paid there, or been paid.
        tellBack();
        void ground?.dismiss();
      });
      return page;
    } catch (failure) {
      void ground?.dismiss();
      throw failure;
    }
  }

  /** For a document whose address does not end in ".pdf". */
  openDocument = (url: string): Promise<OutsidePage> => this.open(url, documentTarget());

  /** Inside the application, under a bar with "Cerrar". */
  async openIframe(url: string, data?: unknown): Promise<void> {
    const componentProps = { url: this.sanitizeUrl(url), data };
    const { IframeWebviewModalComponent: component } =
      await import('@ui/older/iframe-webview-modal.component');
    await this.modals.present({ component, componentProps });
  }

  sanitizeUrl = (url: string): SafeResourceUrl =>
    this.sanitizer.bypassSecurityTrustResourceUrl(secureAddress(url));

  private async presentGround(): Promise<HTMLIonModalElement> {
    const { WebviewModalComponent: component } = await import('@ui/webview/webview-modal.component');
    const modal = await this.modals.createModal({ component, leaveAnimation: fadeOut });
    void modal.present();
    return modal;
  }
}
