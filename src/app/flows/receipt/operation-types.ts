/*
 * Describes each kind of account movement and makes the description available by the numeric id of
 * the operation. `TYPES` is written by name as short tuples; when the module loads they are
 * unfolded once into objects and keyed by the number that `Operation` gives the name. Lookups go
 * through `findOperationType`, which answers undefined for an id without an entry. The imported
 * enum is needed at run time for its numbers, so a type import would not do.
 */
import { Operation } from '@core/backend/money/operation';

/**
 * Independent of `dir`: 'SELF' stands for taxes that leave the account (`GMF_TRANSFER`, 1), for
 * interest that enters it (`SAVINGS_INCENTIVE`, 2) and for moves inside it (`LOCK`, 3), while
 * `PAY_USER_MERCHANT_GOAL` moves inside with 'MERCHANT'. Neither value can be derived from the
 * other.
 */
type Counterparty = 'BANK' | 'BREB' | 'TAVLO' | 'CORRESPONDENT' | 'CARD' | 'MERCHANT' | 'SELF';

/**
 * What a lookup returns: the tuple of `TYPES` with its fields named, plus the key it stood under.
 */
interface OperationType {
  /**
   * The member name in `Operation`, spelled exactly as there, odd spellings included.
   */
  enum: string;
  /**
   * Spanish text, not unique: `ACH_TRANSFER_BREB_DB_APP` and `ACH_TRANSFER_BREB_DB_WEB` both read
   * 'Transferencia enviada BreB'. Tell operations apart by `enum` or by id.
   */
  description: string;
  /** 1 money leaves the account, 2 it enters, 3 it moves inside. */
  dir: 1 | 2 | 3;
  /** Who stands on the other side of the movement. */
  counterparty: Counterparty;
}

/**
 * The key type ties this table to the enum: a member of `Operation` without a row, or a row
 * without a member, does not compile. The order of the rows carries no meaning, since the id comes
 * from the enum and not from the position. Inside a tuple the order counts: description, `dir`,
 * counterparty. `P2P_APP`, for instance, becomes `{ enum: 'P2P_APP', description: 'Transferencia a
 * cuenta Tavlo', dir: 1, counterparty: 'TAVLO' }` under the number `Operation.P2P_APP`. Should two
 * members share a number, the later row would replace the earlier one.
 */
const TYPES: Record<keyof typeof Operation, [string, OperationType['dir'], Counterparty]> = {
  DEPOSIT_CNP: ['Depósito corresponsal no propio', 2, 'CORRESPONDENT'],
  WITHDRAWAL_CNP: ['Retiro corresponsal', 1, 'CORRESPONDENT'],
  VAULT_PROMO: ['Aplicar promoción cofres', 2, 'SELF'],
  QUIB_DEPOSIT: ['Depósito Quib', 2, 'SELF'],
  ACH_TRANSFER: ['Transferencia a otras entidades', 1, 'BANK'],
  GMF_TRANSFER: ['Gravamen movimiento financiero', 1, 'SELF'],
  IVA_TRANSFER: ['Impuesto valor agregado', 1, 'SELF'],
  RATE_COMMISION: ['Comisión o tarifa canal', 1, 'SELF'],
  DEPOSIT_RETURNS_CNP: ['Depósito cambio corresponsal no propio', 2, 'CORRESPONDENT'],
  PAY_WITHDRAWAL_CNP: ['Retiro y pago en efectivo corresponsal no propio', 1, 'CORRESPONDENT'],
  DISPERSION_SVE: ['Transferencia de Aliado', 2, 'BANK'],
  P2P_SVE: ['Transferencia de cuenta Tavlo', 2, 'TAVLO'],
  DEBIT_NOTE: ['Nota débito', 1, 'SELF'],
  CREDIT_NOTE: ['Nota crédito', 2, 'SELF'],
  MERCHANT_COMMISION: ['Pago comisión comercio', 1, 'SELF'],
  PAY_USER_MERCHANT: ['Compra marketplace de comunidad', 1, 'MERCHANT'],
  REVERSION_ACH: ['Reintegro transferencia otras entidades', 2, 'BANK'],
  COSAVING_EMPLOYER: ['Abono de coahorro', 2, 'SELF'],
  POS_PHYSICAL_VISA: ['Pago tarjeta VISA débito física', 1, 'CARD'],
  POS_VIRTUAL_VISA: ['Pago tarjeta VISA débito digital', 1, 'CARD'],
  ATM_PHYSICAL_VISA: ['Retiro cajero electrónico VISA física', 1, 'CARD'],
  REV_POS_PHYSICAL_VISA: ['Reintegro débito VISA física POS', 2, 'CARD'],
  REV_POS_VIRTUAL_VISA: ['Reintegro débito VISA digital POS', 2, 'CARD'],
  REV_ATM_PHYSICAL_VISA: ['Reintegro retiro cajero electrónico VISA física', 2, 'CARD'],
  AC_POS_PHYSICAL_VISA: ['Ajuste crédito VISA física POS', 2, 'CARD'],
  AC_POS_VIRTUAL_VISA: ['Ajuste crédito VISA digital POS', 2, 'CARD'],
  AC_ATM_PHYSICAL_VISA: ['Ajuste crédito Retiro cajero electrónico VISA física', 2, 'CARD'],
  AD_POS_PHYSICAL_VISA: ['Ajuste débito VISA física POS', 1, 'CARD'],
  AD_POS_VIRTUAL_VISA: ['Ajuste débito VISA digital POS', 1, 'CARD'],
  AD_ATM_PHYSICAL_VISA: ['Ajuste débito retiro cajero electrónico VISA física', 1, 'CARD'],
  DEPOSIT_PSE_WEB: ['Depósito PSE Web', 2, 'BANK'],
  DEPOSIT_PSE_APP: ['Depósito PSE APP', 2, 'BANK'],
  PAY_DELIVERY: ['Pago costo envío tarjeta VISA débito física', 1, 'SELF'],
  P2P_REQUEST: ['Solicitud de dinero', 1, 'TAVLO'],
  ACH_TRANSFER_WEB: ['Transferencia a otras entidades WEB', 1, 'BANK'],
  P2P_APP: ['Transferencia a cuenta Tavlo', 1, 'TAVLO'],
  WITHDRAWAL_CP: ['Retiro corresponsal propio', 1, 'CORRESPONDENT'],
  PAY_USER_MERCHANT_GOAL: ['Compra marketplace desde meta', 3, 'MERCHANT'],
  PAY_WITHDRAWAL: ['Retiro y pago en efectivo corresponsal', 1, 'CORRESPONDENT'],
  DEPOSIT_RETURNS_CP: ['Depósito cambio corresponsal propio', 2, 'CORRESPONDENT'],
  DEPOSIT_CP: ['Depósito corresponsal propio', 2, 'CORRESPONDENT'],
  CONSIGNEMENT: ['Recepción de remesa', 2, 'BANK'],
  CRYPTO_CURRENCY_BUY: ['Compra Cryptoactivo', 1, 'SELF'],
  CRYPTO_CURRENCY_SELL: ['Venta Cryptoactivo', 2, 'SELF'],
  CUSTOMER_LOYALTY: ['Fidelización Clientes', 2, 'SELF'],
  SAVINGS_INCENTIVE: ['Abono de intereses', 2, 'SELF'],
  CHANGE_TRANSFER_PLANS: ['Traslado de saldo por cambio de plan', 1, 'SELF'],
  LOANS_PAYMENTS: ['Pago préstamo', 1, 'SELF'],
  REWARDS: ['Premio por referidos', 2, 'SELF'],
  LOAN_DISBURSMENT: ['Desembolso préstamo', 2, 'SELF'],
  LOCK: ['Bloquear Monto', 3, 'SELF'],
  P2P_TRANSFER_LOCKED: ['Transferir entre saldos bloqueados', 3, 'SELF'],
  P2P_TRANSFER_AVALAIBLE: ['Transferir entre saldos disponibles', 3, 'SELF'],
  UNLOCK: ['Desbloquear Monto', 3, 'SELF'],
  TRANSFER_TO_OWNER_ACCOUNT: ['Transferir de saldo bloqueado a cuenta Rurore', 3, 'SELF'],
  TRANSFER_FROM_EXTERNAL_ACCOUNT: ['Enviar dinero desde cuenta Rurore a otra cuenta', 3, 'SELF'],
  PAYMENT_SERVICES: ['Pago de servicios', 1, 'MERCHANT'],
  CASHBACK: ['Cashback Tarjeta Visa', 2, 'SELF'],
  REFUND_COMMISSION: ['Reintegro Tarifa', 2, 'SELF'],
  REFUND_IVA: ['Reintegro IVA', 2, 'SELF'],
  REFUNG_GMF: ['Reintegro GMF', 2, 'SELF'],
  PAY_REQUEST_DIGITAL: ['Pago Solicitud Tarjeta visa débito digital', 1, 'SELF'],
  PAY_REQUEST_PHYSICAL: ['Pago Solicitud Tarjeta visa débito física', 1, 'SELF'],
  ACH_TRANSFER_CREDIT: ['Transferencia de otra entidad', 2, 'BANK'],
  COMMISION_SVE: ['Pago administración del portal empresarial', 1, 'SELF'],
  TOPUP_CARD_BALANCE: ['Recarga Saldo Tarjeta Recargable', 3, 'SELF'],
  WITHDRAW_CARD_BALANCE: ['Retiro Saldo Tarjeta Recargable', 3, 'SELF'],
  AUTOMATIC_COLLECTION: ['Recaudo Automático', 2, 'BANK'],
  CHANNEL_OPERATION: ['Egreso por canal', 2, 'SELF'],
  CASH: ['Efectivo', 2, 'SELF'],
  PSE_PAYMENT: ['Pago por PSE', 1, 'MERCHANT'],
  ACH_TRANSFER_BREB_DB_APP: ['Transferencia enviada BreB', 1, 'BREB'],
  ACH_TRANSFER_BREB_CR: ['Transferencia recibida BreB', 2, 'BREB'],
  ACH_TRANSFER_BREB_DB_WEB: ['Transferencia enviada BreB', 1, 'BREB'],
  REVERSION_BREB: ['Reintegro transferencia BreB', 1, 'BREB'],
  ACH_TRANSFER_CTA_CTA_DB: ['Transferencia enviada Cuenta a cuenta', 1, 'BANK'],
  ACH_TRANSFER_CTA_CTA_CR: ['Transferencia recibida Cuenta a cuenta', 2, 'BANK'],
  COMMISION_CTA: ['Cuota de manejo cuenta', 1, 'SELF'],
  COMMISION_TARJ: ['Cuota de manejo tarjeta física', 1, 'SELF'],
};

/** By `operation_id`. */
export const OperationTypes: Readonly<Record<number, OperationType | undefined>> = Object.fromEntries(
  Object.entries(TYPES).map(([name, [description, dir, counterparty]]) => [
    Operation[name as keyof typeof Operation],
    { enum: name, description, dir, counterparty },
  ]),
);

/**
 * A missing id is looked up as -1, which has no entry, so it ends in undefined like an unknown
 * one. It has to be `??`: 0 is a real id, and `||` would turn it into -1 and lose that operation.
 * Callers must be ready for undefined.
 */
export const findOperationType = (operation_id?: number): OperationType | undefined =>
  OperationTypes[operation_id ?? -1];
