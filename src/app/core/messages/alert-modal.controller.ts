import { inject, Injectable } from '@angular/core';
import {
  failureText,
  isFailure,
  isOffline,
  NO_REASON,
  SessionEnded,
  splitMessage,
} from '../backend/client/failure';
import { captureException } from '../native/error-tracking';
import { arriveFrom } from '../overlays/arrive-from';
import { ModalProvider, type OpenedModal } from '../overlays/modal.provider';
import { ErrorProvider } from './error.provider';
import { ReadableError } from './readable-error';

export interface AlertModalAction {
  title: string;
  action?: () => unknown;
  type?: 'info' | 'error';
  closeAlert?: boolean;
}

export interface AlertModalProps {
  type?: 'info' | 'error';
  title: string;
  /** "##bold##", "[label](address)", new lines, and markup, which is sanitised. */
  message: string;
  /** The title of the one button, or several buttons. */
  actions?: string | AlertModalAction[];
}

/** The title of the chosen button; absent when the card was closed otherwise. */
interface AlertModalResult {
  actionName?: string;
}

/** The application's own alert card. */
@Injectable({ providedIn: 'root' })
export class AlertModalController {
  private readonly modals = inject(ModalProvider);
  private readonly errors = inject(ErrorProvider);

  /** Resolves when the card is on screen. */
  open = (props: AlertModalProps): Promise<AlertModalHandle> => this.show(props);

  /** Resolves once the customer has closed the card: `const { actionName } = await alerts.confirm({ … })` */
  confirm = async (props: AlertModalProps): Promise<AlertModalResult> =>
    (await this.open(props)).onDidClose();

  /** The same card for a message that is markup throughout. */
  openHtml = (props: AlertModalProps): Promise<AlertModalHandle> => this.show({ ...props, isHtml: true });

  /**
   * Tells a failure, in `words` or in those that came with it. A lost connection reads the same everywhere;
   * the end of the session has a page of its own.
   */
  async fromError(error: unknown, words?: AlertModalProps): Promise<AlertModalHandle> {
    if (error instanceof SessionEnded) return new AlertModalHandle();
    // Most have been reported already, under a better name than that of the page in front.
    if (error && !(error instanceof ReadableError)) captureException(location.pathname, error);
    const text = (!isOffline(error) && words) || errorText(error);
    return this.open({ type: 'error', actions: 'volver', ...text });
  }

  /** The same about a loan, whose refusals have a card of their own; `otherwise` where the backend has no words. */
  fromLender = async (failure: unknown, otherwise?: string): Promise<void> =>
    void (await (isOffline(failure) ? this.fromError(failure) : this.errors.present(failure, otherwise)));

  private async show(componentProps: AlertModalProps & { isHtml?: boolean }): Promise<AlertModalHandle> {
    const { AlertComponent } = await import('@ui/alert/alert.component');
    const modal = await this.modals.present({
      component: AlertComponent,
      componentProps: { ...componentProps },
      cssClass: 'tavlo-aler-modal',
      mode: 'md',
      ...arriveFrom('below', 200),
    });
    return new AlertModalHandle(modal);
  }
}

/** An opened card; without one it counts as closed. */
export class AlertModalHandle {
  constructor(private readonly modal?: OpenedModal) {}

  onDidClose = async (): Promise<AlertModalResult> =>
    (await this.modal?.onDidDismiss<AlertModalResult>())?.data ?? {};
  onWillClose = async (): Promise<AlertModalResult> =>
    (await this.modal?.onWillDismiss<AlertModalResult>())?.data ?? {};
  close = async (actionName?: string): Promise<void> => void (await this.modal?.dismiss({ actionName }));
}

function errorText(error: unknown) {
  const title = 'Hubo un error';
  if (isFailure(error)) return failureText(error, title);
  if (error instanceof ReadableError) return splitMessage(error.message, title);
  if (!(error instanceof Error)) return { title, message: 'Por favor vuelve a intentarlo mas tarde.' };
  return { title, message: NO_REASON };
}
