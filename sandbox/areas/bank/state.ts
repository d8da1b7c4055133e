import { daysAgo } from '../../time.ts';
import type { Start } from '../../world.ts';

export interface BankState {
  topUps: TopUp[];
  favourites: Merchant[];
  bankAccounts: BankAccount[];
  /** What the remittance partner knows; absent until the customer registers there. */
  remittances?: Record<string, string>;
}

/** Begun: nobody has said how much. */
type TopUpState = 'begun' | 'pending' | 'approved' | 'rejected' | 'failed';

/** Money from a bank account. */
export interface TopUp {
  id: string;
  date: number;
  bank: string;
  amount: number;
  vault?: number;
  state: TopUpState;
}

/** A shop that may ask the customer's bank for money. */
export interface Merchant {
  id: string;
  name: string;
  nit: string;
}

/** An account at another bank, to which the customer sends money. */
export interface BankAccount {
  id: string;
  alias: string;
  number: string;
  bank: number;
  type: number;
  names: string;
  lastNames?: string;
  document: { type: number; number: string };
}

const ANDINO = 'BANCO ANDINO';
const CORDILLERA = 'BANCO CORDILLERA';

/** Before the movements that the history still shows. */
const earlierTopUps = (): TopUp[] =>
  (
    [
      [64, ANDINO, 200_000, 'approved'],
      [71, ANDINO, 50_000.5, 'approved'],
      [80, CORDILLERA, 1_500_000, 'rejected'],
      [93, '', 80_000, 'failed'],
      [101, CORDILLERA, 120_000, 'approved'],
      [118, ANDINO, 30_000, 'approved'],
      [140, ANDINO, 100_000, 'approved'],
    ] as const
  ).map(([days, bank, amount, state]) => ({ id: `${days}`, date: daysAgo(days), bank, amount, state }));

const NAMES = ['Librería', 'Café', 'Droguería', 'Panadería', 'Almacén'];
const PLACES = ['del Parque', 'La Esquina', 'San José', 'Andina', 'El Sol'];

const merchants = (): Merchant[] =>
  PLACES.flatMap((place) => NAMES.map((name) => `${name} ${place}`))
    .slice(0, 23)
    .map((name, index) => ({ id: `${index + 1}`, name, nit: `900.${String(index + 101)}.220-${index % 9}` }));

const accounts = (): BankAccount[] => [
  {
    id: 'arriendo',
    alias: 'Arriendo',
    number: '20045678901',
    bank: 1007,
    type: 20,
    names: 'Marta',
    lastNames: 'Peña Ruiz',
    document: { type: 1, number: '52123456' },
  },
  {
    id: 'colegio',
    alias: 'Colegio de Sofi',
    number: '30098765432',
    bank: 1051,
    type: 21,
    names: 'Colegio Los Cedros',
    document: { type: 8, number: '900123456' },
  },
];

export const bankState: Start<BankState> = (who) => ({
  topUps: who === 'Laura' ? earlierTopUps() : [],
  favourites: who === 'Laura' ? merchants() : [],
  bankAccounts: who === 'Andrés' ? accounts() : [],
  remittances:
    who === 'Andrés'
      ? remittanceData({ name: 'Andrés Rojas Peña', dni: '1023456789', cell_phone: '573123456789' })
      : undefined,
});

export const remittanceData = (customer: Record<'name' | 'dni' | 'cell_phone', string>) => ({
  country: 'Colombia',
  name_wallet: 'Tavlo',
  ...customer,
  address: 'Carrera 7 # 45-10, Bogotá',
});
