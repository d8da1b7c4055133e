import { inject, Injectable } from '@angular/core';
import { NothingDone, SessionEnded } from '@core/backend/client/failure';
import { FacadeApi } from '@core/backend/facade-api';
import type { LoanRecord, LoansQuery } from '@core/backend/loans/loans.types';
import type { VaultRecord } from '@core/backend/savings/pocket.types';
import { captureException } from '@core/native/error-tracking';
import { Moves } from '@core/navigation/moves';
import type { Page } from '@core/navigation/page';
import { PARTNER_CREDIT } from '@core/navigation/pages/communities';
import { LOAN, LOAN_PAYMENT, type LoanPalette, LOANS } from '@core/navigation/pages/loans';
import { StorageKeys } from '@core/session/storage.provider';
import { LoanFlow } from './loan-flow';

export const OWN_PALETTE: LoanPalette = {
  bgBox: '#F3FFF8',
  contrastBox: '#2BBC46',
  textBox: '#001B24',
  btnBg: '#1EEB00',
  btnTxt: '#004B40',
  dark: '#004B40',
};

export const PARTNER_PALETTE: LoanPalette = {
  bgBox: '#F9FAF9',
  contrastBox: '#EB262C',
  textBox: '#001B24',
  btnBg: '#DE0A2B',
  btnTxt: '#FBFBFB',
  dark: '#EB262C',
};

/** What `loans/byUser` is asked for first: the customer's own loans in progress. */
export const OWN_LOANS: LoansQuery = { current_page: 1, items_per_page: 3, is_active: true, vault_id: null };

/** The colours of the page that pays: those of the partner, or the lender's. */
const paymentColours = (partner?: VaultRecord | null) => ({
  firstColor: partner?.first_color || '#1EEB00',
  secondColor: partner?.second_color || '#004B40',
});

/** A loan, and the partner of whose programme it is, if any. */
export interface LookedAt {
  loan: LoanRecord;
  partner?: VaultRecord | null;
}

/** Opens the pages of one loan: an own one, or one of the programme of a partner, who is kept already. */
@Injectable({ providedIn: 'root' })
export class LoanVisits {
  private readonly credits = inject(FacadeApi).creditProvider;
  private readonly flow = inject(LoanFlow);
  private readonly moves = inject(Moves);

  /** The loan that is looked at. */
  async current(canBeOfPartner = true): Promise<LookedAt> {
    const loan = await this.flow.read(StorageKeys.Loan);
    if (!loan) throw new NothingDone();
    return { loan, partner: canBeOfPartner ? await this.flow.read(StorageKeys.Community) : null };
  }

  /** The same as the lender knows it today: what is late grows overnight. Leads back from one that is paid off. */
  async renewed(canBeOfPartner = true): Promise<LookedAt | undefined> {
    const isHere = this.moves.here();
    const { loan, partner } = await this.current(canBeOfPartner);
    try {
      const today = await this.find(loan, partner?.provider_id);
      if (today) return { loan: today, partner };
    } catch (failure) {
      if (failure instanceof SessionEnded) throw failure;
      captureException('LoanVisits.renewed', failure);
      // What is known of it is enough to show and to pay it.
      return { loan, partner };
    }
    if (isHere()) await this.moves.returnTo(partner ? PARTNER_CREDIT : LOANS);
    return undefined;
  }

  /** Nothing for one that is paid off. */
  private async find({ loan_id }: LoanRecord, vault_id: LoansQuery['vault_id'] = null) {
    const query = { ...OWN_LOANS, vault_id, items_per_page: 10 };
    for (let current_page = 1; ; current_page++) {
      const { items, total_items } = await this.credits.getLoans({ ...query, current_page });
      const loan = items?.find((one) => String(one.loan_id) === String(loan_id));
      if (loan || !(current_page * query.items_per_page < total_items)) return loan;
    }
  }

  /** Where the loan that is looked at stands among others: the customer's own, or those of its partner. */
  overview = async (): Promise<Page> =>
    (await this.flow.read(StorageKeys.Community)) ? PARTNER_CREDIT : LOANS;

  async see(loan: LoanRecord, partner?: VaultRecord): Promise<void> {
    await this.keep(loan, partner);
    await this.moves.open(
      LOAN,
      partner ? { palette: PARTNER_PALETTE, isRirur: true } : { palette: OWN_PALETTE },
    );
  }

  async pay(loan: LoanRecord, partner?: VaultRecord | null): Promise<void> {
    await this.keep(loan, partner);
    await this.moves.open(LOAN_PAYMENT, paymentColours(partner));
  }

  /** The pages to come are about this loan, and the PIN page pays it. */
  async keep(loan: LoanRecord, partner?: VaultRecord | null): Promise<void> {
    // Its absence marks an own loan.
    if (!partner) await this.flow.remove(StorageKeys.Community);
    await this.flow.write(StorageKeys.Loan, loan);
  }
}
