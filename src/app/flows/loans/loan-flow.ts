import { inject, Injectable } from '@angular/core';
import type {
  FirstFormFired,
  LoanAgreement,
  LoanOffers,
  LoanRecord,
  LoanSimulation,
  LoansPage,
  LoanTerms,
} from '@core/backend/loans/loans.types';
import type { VaultRecord } from '@core/backend/savings/pocket.types';
import { Moves } from '@core/navigation/moves';
import { LOANS } from '@core/navigation/pages/loans';
import { StorageKeys, StorageProvider } from '@core/session/storage.provider';

/** What the pages of loans keep for one another in the device preferences, by its key. */
interface LoanRecords {
  /** The first page of the loans in progress, with the product that the customer is offered. */
  [StorageKeys.Loans]: LoansPage;
  /** The loan that is looked at or paid. */
  [StorageKeys.Loan]: LoanRecord;
  /** The partner whose programme that loan belongs to; none for an own loan. */
  [StorageKeys.Community]: VaultRecord;
  [StorageKeys.LoanOffers]: LoanOffers;
  /** The offer that the customer has chosen. */
  [StorageKeys.LoanTerms]: LoanTerms;
  /** The same, as the contract accepts it. */
  [StorageKeys.LoanSimulation]: LoanSimulation;
  [StorageKeys.LoanAgreement]: LoanAgreement;
  /** The first step of the application form. */
  [StorageKeys.LoanPurpose]: FirstFormFired;
}

type Key = keyof LoanRecords;

/** Carries a loan from page to page, until the session ends. */
@Injectable({ providedIn: 'root' })
export class LoanFlow {
  private readonly storage = inject(StorageProvider);
  private readonly moves = inject(Moves);

  /** Nothing when it is missing or unreadable. */
  async read<Name extends Key>(key: Name): Promise<LoanRecords[Name] | null> {
    try {
      return JSON.parse(await this.storage.get(key)) as LoanRecords[Name] | null;
    } catch {
      return null;
    }
  }

  /** A page that the next one relies on waits for it before it moves on. */
  write = <Name extends Key>(key: Name, record: LoanRecords[Name]): Promise<void> =>
    this.storage.set(key, record);

  remove = async (...keys: Key[]): Promise<void> =>
    void (await Promise.all(keys.map((key) => this.storage.remove(key))));

  /**
   * The customer wants this offer: the pages to come read what was chosen. Its `capital` is what is paid out;
   * an application that was granted hands in what the contract is about, the whole amount.
   */
  async choose(terms: LoanTerms, loan_product_id: string | number, capital = terms.capital): Promise<void> {
    await this.write(StorageKeys.LoanTerms, terms);
    await this.write(StorageKeys.LoanSimulation, {
      loan_product_id,
      capital,
      total_steps: terms.total_steps,
    });
  }

  /** Leaves an application half-way: to the loans of who has some, otherwise home. */
  async close(): Promise<void> {
    const loans = await this.read(StorageKeys.Loans);
    await (loans?.items?.length ? this.moves.returnTo(LOANS) : this.moves.goHome('back'));
  }
}
