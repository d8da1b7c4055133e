import { DAY, daysAgo } from '../../time.ts';
import type { Start } from '../../world.ts';
import { MONTHLY, termsOf } from './plan.ts';

export interface LoansState {
  /** Newest first. */
  loans: Loan[];
  lender: Lender;
}

/** What the lender thinks of the customer. */
export interface Lender {
  /** Whether the customer may apply at all. */
  isAvailable: boolean;
  /** What the first check says: 0 to 2 not yet, 3 never, 4 and 5 go on. */
  prefilter: 0 | 1 | 2 | 3 | 4 | 5;
  /** Turns the application down when its form is complete. */
  isRejecting: boolean;
  /** The most that the account may receive. */
  limit: number;
  /** What it has granted last; a contract is about nothing else. */
  offer?: { capital: number; total_steps: number };
}

export interface Loan {
  id: number;
  name: string;
  /** What it is for, as with goals. */
  subcategory: number;
  hasNoPicture?: boolean;
  /** The partner in whose programme it was given. */
  vault?: number;
  requested: number;
  steps: number;
  started: number;
  /** Newest first. */
  payments: LoanPayment[];
  isFinished: boolean;
}

export interface LoanPayment {
  date: number;
  description: string;
  amount: number;
  capital: number;
  interest: number;
  lateInterest: number;
  /** What is still owed after it. */
  balance: number;
}

export const lenderOf = ({ vault }: Loan) => (vault ? 'RIRUR' : 'Zudu');

export const MONTH = 30 * DAY;

/** What is owed without interest of the current month. */
export const balanceOf = ({ payments, requested }: Loan) => payments[0]?.balance ?? requested;

/** The next instalment; the last one takes what is left. */
export function nextQuota(loan: Loan) {
  const balance = balanceOf(loan);
  const interest = Math.round(balance * MONTHLY);
  const { total_quota } = termsOf(loan.requested, loan.steps);
  const isLast = loan.payments.length + 1 >= loan.steps;
  const amount = isLast ? balance + interest : Math.min(total_quota, balance + interest);
  return { amount, interest, capital: amount - interest };
}

export function payQuota(loan: Loan, date: number, lateInterest = 0): void {
  const { amount, interest, capital } = nextQuota(loan);
  const balance = balanceOf(loan) - capital;
  loan.payments.unshift({
    date,
    description: 'Pago de cuota',
    amount: amount + lateInterest,
    capital,
    interest,
    lateInterest,
    balance,
  });
  loan.isFinished = balance <= 0;
}

type Seed = Pick<Loan, 'id' | 'name' | 'subcategory' | 'requested' | 'steps'> &
  Partial<Loan> & { paid: number; startedDaysAgo: number };

/** With the instalments that were paid since. */
export function seeded({ paid, startedDaysAgo, ...given }: Seed): Loan {
  const loan: Loan = { started: daysAgo(startedDaysAgo), payments: [], isFinished: false, ...given };
  for (let month = 1; month <= paid; month++) payQuota(loan, loan.started + month * MONTH - DAY);
  return loan;
}

/** One for each state that a list shows: long paid, in arrears, without a picture, just begun. */
const lauraLoans = () => [
  seeded({
    id: 905,
    name: 'Vitrina de la tienda',
    subcategory: 61,
    requested: 2_000_000,
    steps: 12,
    paid: 3,
    startedDaysAgo: 95,
  }),
  seeded({
    id: 904,
    name: 'Computador',
    subcategory: 21,
    requested: 1_200_000,
    steps: 12,
    paid: 4,
    startedDaysAgo: 162,
  }),
  seeded({
    id: 903,
    name: 'Diplomado en diseño',
    subcategory: 31,
    requested: 1_800_000,
    steps: 36,
    paid: 25,
    startedDaysAgo: 760,
  }),
  seeded({
    id: 902,
    name: 'Arreglos',
    subcategory: 71,
    hasNoPicture: true,
    requested: 500_000,
    steps: 6,
    paid: 5,
    startedDaysAgo: 170,
  }),
  seeded({
    id: 901,
    name: 'Viaje a Leticia',
    subcategory: 10,
    requested: 800_000,
    steps: 12,
    paid: 0,
    startedDaysAgo: 6,
  }),
  ...Array.from({ length: 12 }, (_, at) =>
    seeded({
      id: 820 - at,
      name: at % 2 ? `Surtido ${12 - at}` : `Matrícula ${12 - at}`,
      subcategory: at % 2 ? 60 : 31,
      requested: 300_000 + 50_000 * at,
      steps: 6,
      paid: 6,
      startedDaysAgo: 900 + 200 * at,
    }),
  ),
];

const lender: Lender = { isAvailable: true, prefilter: 4, isRejecting: false, limit: 5_000_000 };

/** Mateo is under age. */
export const loansState: Start<LoansState> = (who) => ({
  loans: who === 'Laura' ? lauraLoans() : [],
  lender: { ...lender, isAvailable: who !== 'Mateo' },
});
