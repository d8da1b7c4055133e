import { dayIn, daysAgo } from '../../time.ts';
import type { Purse, Start } from '../../world.ts';
import { firstMissions, type Mission } from './missions.ts';
import { firstLook, type Layer } from './wardrobe.ts';

export interface SavingsState {
  vaults: Vault[];
  goals: Goal[];
  /** Enjoyed or bought; the balance is what they held. */
  achievedGoals: Goal[];
  /** Of the kind that the application no longer makes, and turns into one of today's. */
  olderGoal?: { id: number; name: string; target: number; category: number };
  activities: Activity[];
  quib: Quib;
}

export interface Quib {
  /** What missions gave, less what was redeemed. */
  points: number;
  look: Layer[];
  /** Drawn by the application, as a data address. */
  picture?: string;
  missions: Mission[];
}

/** Types 3 and 5 to 8 are communities, 4 is a pocket of the customer's own. */
export interface Vault extends Purse {
  id: number;
  type: number;
  name: string;
  logo: string;
  /** 3: the crypto partner has not registered the customer yet. */
  status?: number;
  /** Behind its buttons and on them. */
  colours?: [string, string];
}

export interface Goal extends Purse {
  id: number;
  name: string;
  target: number;
  subcategory: number;
  /** The last day: "2026-12-24". */
  limit: string;
  /** The pocket or community that the goal lies in. */
  vault?: number;
  /** What a community's marketplace sells; without it the goal is an ordinary one. */
  product?: Product;
  /** The day on which it was complete. */
  reached?: string;
}

export interface Product {
  /** 4; 5 with a deal of the partner's. */
  type: 4 | 5;
  /** The percentage that the partner pays. */
  saving?: number;
  /** 1 to a postal address, 2 by e-mail. */
  delivery: 1 | 2;
}

/** Money that changed its place within the account. */
export interface Activity {
  date: number;
  /** "Carga de cofre", "Descarga de meta" … */
  type: string;
  amount: number;
  vault?: number;
  goal?: number;
}

export const savingsState: Start<SavingsState> = (who) => ({
  vaults: [],
  goals: [],
  achievedGoals: [],
  activities: [],
  quib: { points: who === 'Laura' ? 9600 : 0, look: firstLook(), missions: firstMissions() },
  ...(who === 'Laura' && lauraSavings()),
  ...(who === 'Camila' && { olderGoal: { id: 71, name: 'Moto', target: 4_500_000, category: 4 } }),
});

const POCKET = '/assets/images/cofres/cofreentero.png';
const COMMUNITY = '/outside/comunidades/21.svg';

const lauraSavings = (): Omit<SavingsState, 'quib'> => ({
  vaults: [
    { id: 11, type: 4, name: 'Vacaciones', balance: 320_000, logo: POCKET },
    { id: 12, type: 4, name: 'Imprevistos', balance: 45_000, logo: POCKET },
    {
      id: 21,
      type: 3,
      name: 'Fondo Manos Unidas',
      balance: 150_000,
      logo: COMMUNITY,
      colours: ['#7a2e8f', '#ffffff'],
    },
  ],
  goals: [
    { id: 31, name: 'Bicicleta', target: 900_000, balance: 270_000, subcategory: 40, limit: dayIn(110) },
    {
      id: 32,
      name: 'Curso de cerámica',
      target: 350_000,
      balance: 350_000,
      subcategory: 30,
      limit: dayIn(20),
      reached: dayIn(-3),
    },
    {
      id: 34,
      name: 'Regalo de mamá',
      target: 200_000,
      balance: 80_000,
      subcategory: 50,
      limit: dayIn(-2),
    },
    {
      id: 33,
      name: 'Tiquetes',
      target: 600_000,
      balance: 120_000,
      subcategory: 10,
      limit: dayIn(64),
      vault: 11,
    },
    {
      id: 41,
      name: 'Audífonos inalámbricos',
      target: 320_000,
      balance: 320_000,
      subcategory: 22,
      limit: dayIn(30),
      vault: 21,
      product: { type: 4, delivery: 1 },
      reached: dayIn(-1),
    },
    {
      id: 42,
      name: 'Curso de inglés',
      target: 500_000,
      balance: 150_000,
      subcategory: 30,
      limit: dayIn(45),
      vault: 21,
      product: { type: 5, saving: 20, delivery: 2 },
    },
  ],
  achievedGoals: [
    {
      id: 29,
      name: 'Guitarra',
      target: 450_000,
      balance: 450_000,
      subcategory: 51,
      limit: dayIn(-40),
      reached: dayIn(-62),
    },
  ],
  activities: [
    { date: daysAgo(2), type: 'Carga de cofre', amount: 50_000, vault: 11 },
    { date: daysAgo(9), type: 'Carga de meta', amount: 70_000, goal: 31 },
    { date: daysAgo(15), type: 'Carga meta cofre', amount: 120_000, vault: 11, goal: 33 },
    { date: daysAgo(34), type: 'Descarga de cofre', amount: 30_000, vault: 12 },
    { date: daysAgo(41), type: 'Carga de comunidad', amount: 150_000, vault: 21 },
  ],
});

export interface SavingsWorld {
  referralCodes: string[];
}

export const savingsWorld = (): SavingsWorld => ({ referralCodes: ['AMIGO2024'] });
