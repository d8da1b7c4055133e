import type { AchAccount } from '@core/backend/bank/ach.types';
import type { FacadeApi } from '@core/backend/facade-api';
import type { LoanPaymentResult } from '@core/backend/loans/loans.types';
import type { AchTransferResult } from '@core/backend/money/cash.provider';
import type { ChargedCosts, Costs } from '@core/backend/money/cost-quote';
import type {
  MoneyOrder,
  PointCode,
  PointCodePayment,
  PointCodeResult,
} from '@core/backend/money/money.types';
import { type TransactionRecord, TransactionStatusId } from '@core/backend/money/transaction.types';
import type { VaultId } from '@core/backend/savings/pocket.types';
import { inBogota } from '@core/format/dates';
import { localPhone } from '@core/format/phone';
import type { Order } from '../orders/open-orders';

const OUT = '#e74111';
const PENDING = '#FFB71B';
const MAIN_BALANCE = 'Saldo disponible';

/** What the steps before the PIN have settled, and what the device knows. */
export interface PinOrder extends Order {
  data: Partial<MoneyOrder & PointCode> & { request_number?: string };
  costs?: Costs;
  /** Where the money comes from; nothing for the main balance. */
  pocket?: OriginPocket;
  account?: AchAccount;
  amount: string;
  subject: string;
  /** Empty without one. */
  loan: { loan_id?: string; name?: string };
  /** The customer's own number, ten digits. */
  phoneNumber?: string;
  userIp?: string;
}

interface OriginPocket {
  vault_id?: VaultId | null;
  pocket_id?: VaultId | null;
  vault_name?: string;
  name_vault?: string;
}

/** One operation with money: what is sent with the PIN, and the receipt of what came back. */
export interface MoneyOperation<Answer = unknown> {
  /** Who or what gets the money. */
  to(order: Omit<PinOrder, 'to'>): PinOrder['to'];
  send(api: FacadeApi, order: PinOrder, pin: string): Promise<Answer>;
  receipt(order: PinOrder, answer: Answer | null): TransactionRecord;
  /** An answer of this type leaves the rest to the correspondent: these words stand in for the receipt. */
  inProcess?: { otpType: number; title: string; message: string };
  /** The order carries its id: sent again, it is not carried out twice. */
  isRepeatable?: boolean;
}

const pocketId = ({ pocket }: PinOrder) => pocket?.vault_id || (pocket?.pocket_id ?? null);
const pocketName = (pocket?: OriginPocket) =>
  pocket ? (pocket.vault_name ?? pocket.name_vault) : MAIN_BALANCE;

const titled = (title: string) => ({ title, description: title });

const charged = (costs?: ChargedCosts): Costs | undefined =>
  costs && { amount: costs.amount, commission: costs.commission, iva: costs.iva, gmf: costs.iva_gmf };

const payment = (
  { data }: PinOrder,
  pin: string,
  request_id = '',
  pocket_id: VaultId | null = '',
): PointCodePayment => ({
  pin,
  request_id,
  request_number: data.request_number ?? '',
  pocket_id,
});

const atPoint = (order: PinOrder, answer: PointCodeResult | null): TransactionRecord => ({
  color: OUT,
  costs: charged(order.data.costs),
  date: order.data.creation_date,
  dataContactOrigin: { phoneNumber: order.phoneNumber },
  enterprise_name: order.data.applicant_name,
  amount: order.data.amount,
  vaultName: pocketName(order.pocket),
  direction: 'ORIGEN',
  numberOperation: answer?.sequence,
});

const sendMoney: MoneyOperation<{ sequence?: string | number }> = {
  isRepeatable: true,
  to: ({ data }) => data.recipients,
  send: ({ moneyProvider }, order, pin) =>
    moneyProvider.send({
      ...(order.data as MoneyOrder),
      subject: order.subject,
      pin,
      pocket_id: pocketId(order),
      transfer_id: order.id,
    }),
  receipt: ({ data, costs, phoneNumber, pocket, subject }, answer) => ({
    ...titled('Transferencia a usuario Tavlo'),
    color: OUT,
    costs,
    date: new Date().toISOString(),
    dataContactOrigin: { phoneNumber },
    dataContactDestination: { phoneNumber: localPhone(data.phone ?? '') },
    amount: Number(data.amount),
    vaultName: pocketName(pocket),
    direction: 'ORIGEN',
    subject,
    numberOperation: answer?.sequence,
    status: { statusId: TransactionStatusId.APPROVED, status: 'Transacción aprobada', createdDate: today() },
  }),
};

const pay: MoneyOperation<PointCodeResult> = {
  to: ({ data }) => data.payment_request_id,
  send: ({ moneyProvider }, order, pin) =>
    moneyProvider.payRequestPay(payment(order, pin, order.data.payment_request_id)),
  receipt: ({ data, phoneNumber }, answer) => ({
    ...titled('Pago a usuario Tavlo'),
    color: OUT,
    date: new Date().toISOString(),
    dataContactOrigin: { phoneNumber },
    descriptionVoucher: data.applicant_name,
    amount: data.amount,
    numberOperation: answer?.sequence,
    status: { statusId: TransactionStatusId.APPROVED, status: 'Exitoso' },
  }),
};

const withdrawals: MoneyOperation<PointCodeResult> = {
  to: ({ data }) => data.withdrawal_request_id,
  send: ({ moneyProvider }, order, pin) =>
    moneyProvider.payWithdrawal(payment(order, pin, order.data.withdrawal_request_id, pocketId(order))),
  receipt: (order, answer) => ({ ...titled('Retiro de efectivo'), ...atPoint(order, answer) }),
  inProcess: {
    otpType: 4,
    title: 'TU RETIRO ESTÁ EN PROCESO',
    message:
      'Espera a que el corresponsal finalice la operación y te entregue el dinero. Recuerda que en el historial puedes encontrar el resumen de este retiro.',
  },
};

const retipago: MoneyOperation<PointCodeResult> = {
  to: ({ data }) => data.withdrawal_pay_request_id,
  send: ({ moneyProvider }, order, pin) =>
    moneyProvider.payRetipagoWithdrawal(
      payment(order, pin, order.data.withdrawal_pay_request_id, pocketId(order)),
    ),
  receipt: (order, answer) => ({ ...titled('Retiro y pago en efectivo'), ...atPoint(order, answer) }),
  inProcess: {
    otpType: 5,
    title: 'TU PAGO ESTÁ EN PROCESO',
    message:
      'Espera a que el corresponsal finalice la operación y confirme tu pago. Recuerda que en el historial puedes encontrar el resumen de este pago.',
  },
};

const transferencia: MoneyOperation<AchTransferResult> = {
  to: ({ account }) => account?.ach_account_id,
  send: ({ cashProvider }, order, user_pin) =>
    cashProvider.sendACHTransfer({
      user_pin,
      ach_account_id: order.account?.ach_account_id ?? '',
      amount: Number(order.amount),
      vault_id: pocketId(order),
      subject: order.subject,
    }),
  receipt: ({ account, amount, costs, subject, phoneNumber }, answer) => ({
    ...titled('Transferencia a otras entidades'),
    color: PENDING,
    costs: charged(answer?.costs) ?? costs,
    date: new Date().toISOString(),
    dataContactOrigin: { phoneNumber },
    enterprise_name: account?.ach_bank_name,
    amount: answer?.costs?.amount ?? amount,
    subject: answer?.subject ?? subject,
    numberOperation: answer?.operation_number,
    status: {
      statusId: TransactionStatusId.IN_PROCESS,
      status: answer?.status,
      createdDate: today(),
      paidOutDate: today(),
      processPendingDate: new Date().toISOString(),
    },
    entityTitle: 'Cuenta destino',
    bankInfo: { title: account?.ach_bank_name, description: answer?.destination_account },
    warningInfo: {
      title: '¡Importante!',
      description:
        'Hemos hecho el envío de esta transacción, pero será totalmente confirmada por la otra entidad, en caso de no ser aceptada restauraremos el monto a tu cuenta.',
    },
  }),
};

const credit: MoneyOperation<LoanPaymentResult> = {
  to: ({ loan }) => loan.loan_id,
  send: ({ creditProvider }, { amount, loan }, pin) =>
    creditProvider.payLoan({ amount, ip_address: null, loan_id: loan.loan_id ?? null, pin }),
  receipt: ({ amount, costs, userIp }, answer) => {
    const { status, status_id: statusId, created_date, paid_out_date } = answer?.transaction_status ?? {};
    return {
      title: answer?.transaction_name ?? 'Pago de préstamo',
      color: OUT,
      costs: answer?.costs ?? costs,
      date: answer?.date ?? new Date().toISOString(),
      dataContactOrigin: { phoneNumber: answer?.origin_user_phonenumber },
      entityDestination: answer?.enterprise_name,
      amount: answer?.amount ?? amount,
      vaultName: MAIN_BALANCE,
      direction: 'ORIGEN',
      numberOperation: answer?.sequence,
      status: { status, statusId, createdDate: created_date, paidOutDate: paid_out_date },
      userIp,
    };
  },
};

/** By the `reference` that the steps before hand over. */
export const MONEY_OPERATIONS = { sendMoney, pay, withdrawals, retipago, transferencia, credit };

export type OperationReference = keyof typeof MONEY_OPERATIONS;

function today(): string {
  return inBogota().format('YYYY-MM-DD');
}
