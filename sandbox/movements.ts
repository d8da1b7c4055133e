import { randomUUID } from 'node:crypto';
import { daysAgo } from './time.ts';

export interface Costs {
  commission: number;
  iva: number;
  gmf: number;
}

/** Money that entered or left the account. */
export interface Movement {
  id: string;
  date: number;
  /** The number on the receipt; both sides of a transfer share it. */
  sequence: string;
  operation: number;
  sign: '+' | '-';
  amount: number;
  costs?: Costs;
  title: string;
  /** The other side: a customer's, shop's or bank's name. */
  party: string;
  /** The other side's phone number, when it is a customer. */
  phone?: string;
  /** The other side's key, when it was paid by one. */
  key?: string;
  /** The end of the other side's number at its bank. */
  account?: string;
  subject?: string;
  /** The pocket that it left or reached; otherwise the available balance. */
  vault?: number;
  /** 1 created, 2 approved, 3 rejected, 7 reversed, 8 in process, 14 reversal failed. */
  status: number;
}

type Row = [
  days: number,
  operation: number,
  amount: string,
  title: string,
  party: string,
  more?: Partial<Movement>,
];

const send = 'Transferencia a usuario Tavlo';
const receive = 'Transferencia de usuario Tavlo';
const bank = 'Transferencia a otras entidades';
const pay = 'Pago tarjeta VISA débito digital';
const andres = { phone: '573123456789' };
const camila = { phone: '573004445566' };
const fees = (commission: number, amount: number) => ({
  costs: { commission, iva: commission * 0.19, gmf: amount * 0.004 },
});

/** Two months of an ordinary life, with a movement in each state. */
const rows: Row[] = [
  [0.1, 19, '-45900', pay, 'Librería del Parque', { subject: 'Cuadernos' }],
  [0.9, 11, '+60000', receive, 'Andrés Rojas Peña', { ...andres, subject: 'Almuerzo del viernes' }],
  [1.6, 4, '-150000', bank, 'Banco Andino', { status: 8, subject: 'Arriendo', ...fees(4000, 150_000) }],
  [2.4, 19, '-18500', pay, 'Café La Esquina'],
  [3.2, 35, '-35000', send, 'Camila Torres', { ...camila, subject: 'Regalo de Sofi', ...fees(0, 35_000) }],
  [4.7, 40, '+400000', 'Depósito corresponsal propio', 'Tienda Doña Rosa'],
  [6.1, 1, '-100000', 'Retiro corresponsal', 'Tienda Doña Rosa', fees(1000, 100_000)],
  [7.3, 35, '-20000', send, 'Andrés Rojas Peña', { ...andres, status: 3 }],
  [8.8, 19, '-72350', pay, 'Mercado del Sur', { vault: 11 }],
  [10.2, 4, '-90000', bank, 'Banco Cordillera', { status: 7, ...fees(4000, 90_000) }],
  [12.5, 3, '+25000', 'Depósito Quib', 'Quib Centro Andino'],
  [14.1, 45, '+1830.25', 'Abono de intereses', 'Tavlo'],
  [16.6, 33, '+30000', 'Solicitud a usuario Tavlo', 'Andrés Rojas Peña', { ...andres, status: 1 }],
  [19.4, 19, '-39900', pay, 'Cine Colón'],
  [22.0, 63, '+1200000', 'Transferencia de otra entidad', 'Banco Andino', { subject: 'Nómina' }],
  [25.3, 35, '-80000', send, 'Andrés Rojas Peña', { ...andres, subject: 'Concierto', ...fees(0, 80_000) }],
  [29.9, 4, '-60000', bank, 'Banco Cordillera', { status: 14, ...fees(4000, 60_000) }],
  [33.2, 19, '-15000', pay, 'Panadería San José', { vault: 11 }],
  [36.8, 11, '+45000', receive, 'Camila Torres', camila],
  [40.5, 1, '-200000', 'Retiro corresponsal', 'Tienda Doña Rosa', fees(1000, 200_000)],
  [44.4, 19, '-128000', pay, 'Almacén La Casa'],
  [48.0, 3, '+12000', 'Depósito Quib', 'Quib Centro Andino'],
  [52.7, 63, '+1200000', 'Transferencia de otra entidad', 'Banco Andino', { subject: 'Nómina' }],
  [57.1, 40, '+50000', 'Depósito corresponsal propio', 'Tienda Doña Rosa'],
];

export const lauraMovements = (): Movement[] =>
  rows.map(([days, operation, amount, title, party, more], index) => ({
    id: randomUUID(),
    date: daysAgo(days),
    sequence: String(100_000 - index),
    operation,
    sign: amount.startsWith('+') ? '+' : '-',
    amount: Math.abs(Number(amount)),
    title,
    party,
    status: 2,
    ...more,
  }));
