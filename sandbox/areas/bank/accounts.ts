import { randomUUID } from 'node:crypto';
import { Operation } from '../../../src/app/core/backend/money/operation.ts';
import { sendCode, useCode, verifyCode } from '../../codes.ts';
import { book, costsOf, type PocketId } from '../../ledger.ts';
import { type Call, checkPin, join, known, type Operations, refuse, signedIn } from '../../operations.ts';
import type { Customer } from '../../world.ts';
import type { BankAccount } from './state.ts';

/** A transfer to another bank. */
const TRANSFER = Operation.ACH_TRANSFER;

const BANKS = [
  { bank_id: 1007, bank_name: 'BANCO ANDINO' },
  { bank_id: 1051, bank_name: 'BANCO CORDILLERA' },
  { bank_id: 1062, bank_name: 'BANCO DEL VALLE' },
];
const TYPES: Record<number, string> = {
  20: 'Cuenta de ahorros',
  21: 'Cuenta corriente',
  22: 'Depósito electrónico',
};
const DOCUMENTS = [
  { id: 1, notation: 'CC', description: 'Cédula de ciudadanía' },
  { id: 3, notation: 'CE', description: 'Cédula de extranjería' },
  { id: 8, notation: 'NIT', description: 'Número de identificación tributaria' },
];

/** These have one name only. */
const COMPANIES = [8, 12];

const bankOf = (id: number) => known(BANKS, ({ bank_id }) => bank_id === id).bank_name;

const initials = (name: string) =>
  name
    .split(' ')
    .map(([letter]) => letter)
    .slice(-2)
    .join('');

/** A bank's logo, as its site would serve it. */
function logo(name: string): string {
  const picture = `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 64 64"><rect width="64" height="64" fill="#17458f"/><text x="32" y="42" text-anchor="middle" font-family="sans-serif" font-size="28" font-weight="700" fill="#fff">${initials(name)}</text></svg>`;
  return `data:image/svg+xml,${encodeURIComponent(picture)}`;
}

function listed({ id, alias, number, bank, type, names, lastNames, document }: BankAccount) {
  const bankName = bankOf(bank);
  return {
    ach_account_id: id,
    ach_account_alias: alias,
    ach_account_number: number,
    ach_account_status: 'Activa',
    ach_account_status_id: 1,
    ach_account_type: type,
    ach_account_type_description: TYPES[type],
    ach_bank_id: bank,
    ach_bank_name: bankName,
    bank_icon: logo(bankName),
    beneficiary_names: names,
    beneficiary_lastnames: lastNames ?? '',
    beneficiary_document_number: document.number,
    beneficiary_document_type: document.type,
    beneficiary_document_type_desc: known(DOCUMENTS, ({ id }) => id === document.type).description,
  };
}

function accountOf({ bankAccounts }: Customer, id: string): BankAccount {
  const account = bankAccounts.find((one) => one.id === id);
  if (!account) throw refuse(409, 'NOT_FOUND', 'Esta cuenta ya no está inscrita.');
  return account;
}

interface NewAccount {
  ach_account_alias: string;
  ach_account_number: string;
  ach_bank_id: number;
  ach_account_type: number;
  beneficiary_names: string;
  beneficiary_lastnames?: string;
  beneficiary_document_number: string;
  beneficiary_document_type: number;
}

/** The other bank takes no money for an account that is told otherwise. */
function check(account: NewAccount): void {
  bankOf(account.ach_bank_id);
  const type = account.beneficiary_document_type;
  known(DOCUMENTS, ({ id }) => id === type);
  const isComplete =
    account.ach_account_type in TYPES &&
    account.ach_account_alias &&
    account.beneficiary_names &&
    !!account.beneficiary_lastnames !== COMPANIES.includes(type) &&
    /^\d{1,17}$/.test(account.ach_account_number) &&
    /^\d{6,15}$/.test(account.beneficiary_document_number);
  if (!isComplete) throw refuse(409, 'INVALID_ACCOUNT', 'Hay un problema|Revisa los datos de la cuenta.');
}

interface Transfer {
  user_pin: string;
  ach_account_id: string;
  amount: number;
  vault_id: PocketId;
  subject: string;
}

export const bankAccountOperations: Operations = join(
  { 'GET parameters/banks_list': () => BANKS },
  signedIn({
    'GET ach_accounts/documentTypes': () => DOCUMENTS,
    'GET ach_accounts/exists_accounts': ({ bankAccounts }) => ({
      exists_ach_accounts: bankAccounts.length > 0,
    }),
    'GET ach_accounts/get_list': ({ bankAccounts }) => bankAccounts.map(listed),

    'GET user_otp/send_email': ({ phone }, _call, world) => ({
      otp_id: sendCode(world, phone, 'bank account', '12345').verification_id,
    }),
    'POST user_otp/verify': ({ phone }, { body }: Call<{ otp_id: string; otp: string }>, world) => {
      verifyCode(world, phone, 'bank account', body.otp_id, body.otp);
      return { status: true };
    },
    'POST ach_accounts/create': (me, { body }: Call<NewAccount>, world) => {
      check(body);
      const { ach_account_number, ach_bank_id } = body;
      if (me.bankAccounts.some(({ number, bank }) => number === ach_account_number && bank === ach_bank_id))
        throw refuse(409, 'EXISTS', 'Cuenta repetida|Ya tienes inscrita una cuenta con este número.');
      useCode(world, me.phone, 'bank account');
      me.bankAccounts.push({
        id: randomUUID(),
        alias: body.ach_account_alias,
        number: body.ach_account_number,
        bank: body.ach_bank_id,
        type: body.ach_account_type,
        names: body.beneficiary_names,
        lastNames: body.beneficiary_lastnames,
        document: { type: body.beneficiary_document_type, number: body.beneficiary_document_number },
      });
      return { status: true };
    },
    'POST ach_accounts/update': (
      me,
      { body }: Call<{ ach_account_id: string; ach_account_alias: string }>,
    ) => {
      accountOf(me, body.ach_account_id).alias = body.ach_account_alias;
      return { status: true };
    },
    'POST ach_accounts/delete': (me, { body }: Call<{ ach_account_id: string }>) => {
      const account = accountOf(me, body.ach_account_id);
      me.bankAccounts = me.bankAccounts.filter((one) => one !== account);
      return { status: true };
    },

    /** The other bank takes it a day later. */
    'POST cash/ach_transfer': (me, { body }: Call<Transfer>, world) => {
      checkPin(me, body.user_pin);
      const { amount, subject } = body;
      const { bank, number } = accountOf(me, body.ach_account_id);
      if (amount < 10_000 || !subject)
        throw refuse(409, 'NOT_ACCEPTABLE', 'Hay un problema|El monto mínimo es de $10.000, con un asunto.');
      if (amount > me.limits[TRANSFER]!.max_amount_per_op)
        throw refuse(409, 'LIMIT', 'ACCOUNT_LIMIT_AMOUNTPO_EXCEEDED');
      const operation_number = book(world, me, {
        operation: TRANSFER,
        sign: '-',
        amount,
        subject,
        title: 'Transferencia a otras entidades',
        party: bankOf(bank),
        account: number.slice(-4),
        vault: body.vault_id,
        status: 8,
      });
      const { commission, iva, gmf } = costsOf(TRANSFER, amount);
      return {
        costs: { amount, commission, iva, iva_gmf: gmf },
        subject,
        status: 'En proceso',
        destination_account: `****${number.slice(-4)}`,
        operation_number,
      };
    },
  }),
);
