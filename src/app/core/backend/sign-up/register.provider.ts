import { inject, Injectable } from '@angular/core';
import { WebviewController } from '../../browser/webview.controller';
import { TapticEngine } from '../../device/taptic-engine';
import { AlertModalController } from '../../messages/alert-modal.controller';
import { AlertService } from '../../messages/alert.service';
import { captureWarning } from '../../native/error-tracking';
import { Moves } from '../../navigation/moves';
import type { Page } from '../../navigation/page';
import { CHANGE_ACCOUNT, PENDING_ORDINARY } from '../../navigation/pages/account';
import { EMAIL_FORM, PEP_PERSON, PEP_QUESTIONS } from '../../navigation/pages/registration';
import { Busy } from '../../overlays/busy';
import { StorageProvider } from '../../session/storage.provider';
import { ApiProvider, TOKEN } from '../client/api.provider';
import { backendError, SessionEnded, splitMessage } from '../client/failure';
import { pick } from '../client/readers';
import { ThirdpartyProvider } from '../partners/thirdparty.provider';

export interface ListedPerson {
  document_number: string;
  names: string;
  last_names: string;
}

/** What the lists of politically exposed persons say. */
export interface PersonCheck {
  is_pep: boolean;
  has_six_months: boolean;
  pep_accepted: boolean;
}

export interface RegisterStatus {
  pending: boolean;
  /** 0: not begun, 2: under validation, 3: to be finished on the partner's page. */
  ordinarysignupstatus_id: number;
}

const TITLE = 'Se ha presentado un inconveniente';
const PAGES: Record<number, Page | undefined> = { 0: CHANGE_ACCOUNT, 2: PENDING_ORDINARY };

/** The way from a simplified to an ordinary account. */
@Injectable({ providedIn: 'root' })
export class RegisterProvider {
  private readonly api = inject(ApiProvider);
  private readonly thirdparty = inject(ThirdpartyProvider);
  private readonly storage = inject(StorageProvider);
  private readonly busy = inject(Busy);
  private readonly alerts = inject(AlertService);
  private readonly cards = inject(AlertModalController);
  private readonly taptic = inject(TapticEngine);
  private readonly webview = inject(WebviewController);
  private readonly moves = inject(Moves);

  /** One check for each person, in the same order. */
  validateList = (person_list: ListedPerson[]) =>
    this.api.POST<{ person_list: PersonCheck[] }>('ordinaryRegister/validationLists', { person_list });
  getRegisterStatus = () => this.api.ask<RegisterStatus>('ordinaryRegister/getRegisterStatus', TOKEN);
  saveAnswerUserPep = (answers: object) =>
    this.api.POST<unknown>('ordinaryRegister/saveUserPepAnswers', answers, TOKEN);
  saveUserAnswersPep = async (answers: number[]) => void (await this.saveAnswerUserPep({ answers }));
  getBanexcoinStatus = () => this.api.ask<unknown>('ordinaryRegister/banexcoin/getstatus', TOKEN);
  typeAccount = () => this.api.ask<unknown>('ordinaryRegister/typeAccounts', TOKEN);

  /** Leads to wherever the customer stands on the way. */
  userPendingOrdinaryVertification = () =>
    this.busy.run(async () => {
      try {
        const { pending, ordinarysignupstatus_id: status } = await this.getRegisterStatus();
        const page = pending ? PENDING_ORDINARY : PAGES[status];
        if (page) await this.moves.open(page);
        else if (status === 3) await this.openOrdinaryRegistration();
        else await this.showStatusError();
      } catch (failure) {
        if (!(failure instanceof SessionEnded)) await this.showStatusError();
      }
    });

  /** The partner's page of the registration; any message from it closes it, and its end leads home. */
  async openOrdinaryRegistration(): Promise<void> {
    const url = await this.getUrlHandshake();
    if (!url) return;
    const page = await this.openWebview(url);
    page.on('exit', () => void this.moves.goHome('back'));
    page.on('message', () => {
      captureWarning('Webview postMessage', { component: 'register', source: 'webview' });
      void page.close();
    });
  }

  /** The address of that page; nothing after telling why there is none. */
  async getUrlHandshake(): Promise<string | undefined> {
    try {
      return (await this.thirdparty.getHandshake({ handshake_type_id: 2 })).redirect_url;
    } catch (failure) {
      if (!(failure instanceof SessionEnded)) await this.setErrorAlert(backendError(failure).message);
      return undefined;
    }
  }

  openWebview = (url: string) => this.webview.open(url);

  /** "Título|Texto", or a text alone. */
  setErrorAlert(text = ''): Promise<void> {
    const { title, message } = splitMessage(text, TITLE);
    return this.alerts.presentErrorAlertTryAgain(title, message || undefined);
  }

  /** Asks before the registration is left. */
  async cancelRegister(): Promise<void> {
    void this.taptic.warning();
    await this.cards.open({
      title: '¿Estás seguro?',
      message: 'Si abandonas el proceso de registro tu progreso se perderá.',
      actions: [{ title: 'abandonar', action: this.moves.toCarousel }, { title: 'continuar' }],
    });
  }

  /** The older check of the person who is being registered. */
  doPepPerson = () =>
    this.busy.run(async () => {
      const person = JSON.parse(await this.storage.get('secondStep')) as ListedPerson;
      const { person_list } = await this.validateList([
        pick(person, 'document_number', 'names', 'last_names'),
      ]);
      const [check] = person_list;
      await this.moves.open(check.pep_accepted ? EMAIL_FORM : check.is_pep ? PEP_PERSON : PEP_QUESTIONS);
    });

  private showStatusError = () =>
    this.alerts.presentErrorAlertTryAgain('Hubo un error', TITLE, 'Volver a intenar');
}
