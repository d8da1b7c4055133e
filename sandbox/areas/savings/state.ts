import { daysAgo } from '../../time.ts';
import type { Purse, Start } from '../../world.ts';

export interface SavingsState {
  vaults: Vault[];
  goals: Goal[];
  activities: Activity[];
}

/** Types 3 and 5 to 8 are communities, 4 is a pocket of the customer's own. */
export interface Vault extends Purse {
  id: number;
  type: number;
  name: string;
  logo: string;
}

export interface Goal extends Purse {
  id: number;
  name: string;
  target: number;
  category: string;
  /** The pocket or community that the goal lies in. */
  vault?: number;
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

export const savingsState: Start<SavingsState> = (who) =>
  who === 'Laura' ? lauraSavings() : { vaults: [], goals: [], activities: [] };

const POCKET = '/assets/images/cofres/cofreentero.png';
const COMMUNITY = '/assets/images/comunidades/comunidad-home.png';

const lauraSavings = (): SavingsState => ({
  vaults: [
    { id: 11, type: 4, name: 'Vacaciones', balance: 320_000, logo: POCKET },
    { id: 12, type: 4, name: 'Imprevistos', balance: 45_000, logo: POCKET },
    { id: 21, type: 3, name: 'Fondo Manos Unidas', balance: 150_000, logo: COMMUNITY },
  ],
  goals: [
    { id: 31, name: 'Bicicleta', target: 900_000, balance: 270_000, category: 'Transporte' },
    { id: 32, name: 'Curso de cerámica', target: 350_000, balance: 350_000, category: 'Educación' },
    { id: 33, name: 'Tiquetes', target: 600_000, balance: 120_000, category: 'Viajes', vault: 11 },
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
