import { randomUUID } from 'node:crypto';
import { type Movement, newCustomer, type World } from './world.ts';

const DAY = 86_400_000;

type Row = [
  daysAgo: number,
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
const lauraRows: Row[] = [
  [0.1, 19, '-45900', pay, 'Librería del Parque', { subject: 'Cuadernos' }],
  [0.9, 11, '+60000', receive, 'Andrés Rojas Peña', { ...andres, subject: 'Almuerzo del viernes' }],
  [1.6, 4, '-150000', bank, 'Banco Andino', { status: 8, subject: 'Arriendo', ...fees(4000, 150_000) }],
  [2.4, 19, '-18500', pay, 'Café La Esquina'],
  [3.2, 35, '-35000', send, 'Camila Torres', { ...camila, subject: 'Regalo de Sofi', ...fees(0, 35_000) }],
  [4.7, 40, '+400000', 'Depósito corresponsal propio', 'Tienda Doña Rosa'],
  [6.1, 1, '-100000', 'Retiro corresponsal', 'Tienda Doña Rosa', fees(1000, 100_000)],
  [7.3, 35, '-20000', send, 'Andrés Rojas Peña', { ...andres, status: 3 }],
  [8.8, 19, '-72350', pay, 'Mercado del Sur'],
  [10.2, 4, '-90000', bank, 'Banco Cordillera', { status: 7, ...fees(4000, 90_000) }],
  [12.5, 3, '+25000', 'Depósito Quib', 'Quib Centro Andino'],
  [14.1, 45, '+1830.25', 'Abono de intereses', 'Tavlo'],
  [16.6, 33, '+30000', 'Solicitud a usuario Tavlo', 'Andrés Rojas Peña', { ...andres, status: 1 }],
  [19.4, 19, '-39900', pay, 'Cine Colón'],
  [22.0, 63, '+1200000', 'Transferencia de otra entidad', 'Banco Andino', { subject: 'Nómina' }],
  [25.3, 35, '-80000', send, 'Andrés Rojas Peña', { ...andres, subject: 'Concierto', ...fees(0, 80_000) }],
  [29.9, 4, '-60000', bank, 'Banco Cordillera', { status: 14, ...fees(4000, 60_000) }],
  [33.2, 19, '-15000', pay, 'Panadería San José'],
  [36.8, 11, '+45000', receive, 'Camila Torres', camila],
  [40.5, 1, '-200000', 'Retiro corresponsal', 'Tienda Doña Rosa', fees(1000, 200_000)],
  [44.4, 19, '-128000', pay, 'Almacén La Casa'],
  [48.0, 3, '+12000', 'Depósito Quib', 'Quib Centro Andino'],
  [52.7, 63, '+1200000', 'Transferencia de otra entidad', 'Banco Andino', { subject: 'Nómina' }],
  [57.1, 40, '+50000', 'Depósito corresponsal propio', 'Tienda Doña Rosa'],
];

const movements = (rows: Row[]): Movement[] =>
  rows.map(([daysAgo, operation, amount, title, party, more], index) => ({
    id: randomUUID(),
    date: Date.now() - daysAgo * DAY,
    sequence: String(100_000 - index),
    operation,
    sign: amount.startsWith('+') ? '+' : '-',
    amount: Math.abs(Number(amount)),
    title,
    party,
    status: 2,
    ...more,
  }));

/** All PINs are 1234. The number 573005550000 is free to register. */
export const createWorld = (): World => ({
  retiredVersions: [],
  bannedDevices: [],
  exposedPersons: ['1000000099'],
  referralCodes: ['AMIGO2024'],
  now: Date.now,
  customers: [
    newCustomer({
      phone: '573001234567',
      names: 'Laura',
      lastNames: 'Gómez Rojas',
      balance: 1_250_000.5,
      knowsTax: true,
      movements: movements(lauraRows),
      vaults: [
        {
          id: 11,
          type: 4,
          name: 'Vacaciones',
          balance: 320_000,
          logo: '/assets/images/cofres/cofreentero.png',
        },
        {
          id: 12,
          type: 4,
          name: 'Imprevistos',
          balance: 45_000,
          logo: '/assets/images/cofres/cofreentero.png',
        },
        {
          id: 21,
          type: 3,
          name: 'Fondo Manos Unidas',
          balance: 150_000,
          logo: '/assets/images/comunidades/comunidad-home.png',
        },
      ],
      goals: [
        { id: 31, name: 'Bicicleta', target: 900_000, balance: 270_000, category: 'Transporte' },
        { id: 32, name: 'Curso de cerámica', target: 350_000, balance: 350_000, category: 'Educación' },
        { id: 33, name: 'Tiquetes', target: 600_000, balance: 120_000, category: 'Viajes', vault: 11 },
      ],
      activities: [
        { date: Date.now() - 2 * DAY, type: 'Carga de cofre', amount: 50_000, vault: 11 },
        { date: Date.now() - 9 * DAY, type: 'Carga de meta', amount: 70_000, goal: 31 },
        { date: Date.now() - 15 * DAY, type: 'Carga meta cofre', amount: 120_000, vault: 11, goal: 33 },
        { date: Date.now() - 34 * DAY, type: 'Descarga de cofre', amount: 30_000, vault: 12 },
        { date: Date.now() - 41 * DAY, type: 'Carga de comunidad', amount: 150_000, vault: 21 },
      ],
      cards: [
        {
          card_id: 41,
          card_type_id: 1,
          card_status_id: 1,
          last_transaction_amount: 45_900,
          last_transaction_date: new Date(Date.now() - 0.1 * DAY).toISOString(),
          location_name: 'Librería del Parque',
        },
      ],
      news: [
        {
          id: 51,
          type: 2,
          date: Date.now() - 3 * DAY,
          title: 'Nuevo Quib',
          message: 'Ya puedes ahorrar monedas en el Quib del Centro Andino.',
        },
      ],
    }),
    newCustomer({
      phone: '573123456789',
      names: 'Andrés',
      lastNames: 'Rojas Peña',
      gender: 1,
      email: 'andres@correo.co',
      ordinary: true,
      balance: 80_000,
      remittances: { country: 'Colombia', name_wallet: 'Tavlo', name: 'Andrés Rojas Peña' },
    }),
    newCustomer({
      phone: '573017654321',
      names: 'Mateo',
      lastNames: 'Gómez Díaz',
      gender: 1,
      document: { type: 2, number: '1122334455' },
      balance: 15_000,
    }),
    newCustomer({ phone: '573004445566', names: 'Camila', lastNames: 'Torres', imei: 'another-phone' }),
  ],
  sessions: {},
  codes: [],
  identitySessions: [],
  requests: [],
  transfers: {},
  lastNumber: 100_000,
});
