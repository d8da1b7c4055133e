import { inject, Injectable } from '@angular/core';
import { environment } from '@environment';
import { MoneyTables } from '../backend/money/money-tables';
import { MoneyProvider } from '../backend/money/money.provider';
import type { TransactionStatus } from '../backend/money/transaction.types';
import { formatDate } from '../format/dates';
import { escapeMarkup } from '../format/markup';
import { moneyText } from '../format/money';
import { StorageProvider } from '../session/storage.provider';
import { AlertProvider } from './alert.provider';
import { type AlertDialogOptions, filledAlert } from './alerts/alert-options';
import { POP_ALERTS } from './alerts/pop-alerts';

/** A movement as the details dialog reads it. */
type Details = Partial<Record<string, unknown>> & { status?: unknown };

const ALERTS: Partial<Record<string, AlertDialogOptions>> = POP_ALERTS;

/** Builds alerts from the table of messages; `alertOptions` of `AlertProvider` presents them. */
@Injectable({ providedIn: 'root' })
export class PopProvider {
  private readonly money = inject(MoneyProvider);
  private readonly storage = inject(StorageProvider);
  private readonly alerts = inject(AlertProvider);

  /** The entry of the key under the caller's options, with its placeholders filled. */
  alert(
    key: string,
    options: AlertDialogOptions = {},
    parameters: Record<string, unknown> = {},
  ): AlertDialogOptions {
    if (key.includes(':') && !ALERTS[key] && options.message) {
      const message = `${key}:${options.message}`;
      return this.alert('error', { ...options, message: undefined }, { ...parameters, message });
    }
    return filledAlert(ALERTS[key], options, parameters);
  }

  /** `pop.show('gener', { buttons })` */
  show = (key: string, options?: AlertDialogOptions, parameters?: Record<string, unknown>): Promise<void> =>
    this.alerts.alertOptions(this.alert(key, options, parameters));

  simpleAler = (header: string, subHeader?: string): AlertDialogOptions => ({
    header,
    subHeader,
    buttons: [{ text: 'Ok' }],
  });

  /** The details of a movement, or of that with the id; always ends with a record to present. */
  async vaucherV2(movement: string | Details): Promise<AlertDialogOptions> {
    const voucher = {
      header: 'DETALLES DE LA TRANSACCIÓN',
      cssClass: 'response_details',
      message: '',
    };
    try {
      const details: Details =
        typeof movement === 'string' ? { ...(await this.money.details(movement)) } : movement;
      for (const row of rows(details)) voucher.message += row;
      return voucher;
    } catch {
      return { ...voucher, header: 'Hubo un error', cssClass: 'error-alert' };
    }
  }

  /** Hands the value on; a list that came back empty is told first, while a customer is signed in. */
  async fails<Value>(_path: string, failed: boolean, value: Value): Promise<Value> {
    if (failed && (await this.storage.getToken())) await this.alerts.alertOptions(this.alert('error:fails'));
    return value;
  }
}

function* rows(details: Details): Generator<string> {
  const colours = MoneyTables.RECORD as Partial<Record<string, { color?: string }>>;
  const { status } = details;
  const shown: Details = {
    ...details,
    type: details['transaction_type_description'],
    status: typeof status === 'number' ? 'EXITOSA' : ((status as TransactionStatus)?.status ?? status),
    date: formatDate(details['date'] as string, environment.date.res),
  };
  for (const [at, field] of MoneyTables.SHOW.entries()) {
    const value = shown[field];
    const label = MoneyTables.NAME[at] ?? 'Tarifa';
    if (field === 'type') yield `<p><span class="strong">${escapeMarkup(value)}</span><br></p>`;
    else if (field === 'subject') {
      if (value) yield `<p><span class="strong">${label}</span><br><span>${escapeMarkup(value)}</span></p>`;
    } else if (value || field === 'date' || field === 'amount') {
      // An unknown kind of movement has no colour, and ends the list.
      const isMoney = field === 'amount' || typeof value === 'number';
      const colour = isMoney ? colours[String(details['transaction_type_id'])]!.color : 'grey';
      const written = field === 'amount' ? moneyText(value as number) : escapeMarkup(value);
      yield `<p><span class="strong">${label}</span> <span class="res ${colour}">${written}</span></p>`;
    }
  }
}
