import { Operation } from '../../../src/app/core/backend/money/operation.ts';
import type { Start } from '../../world.ts';

export interface Address {
  user_address_id: string;
  /** 1 postal, 2 e-mail. */
  address_type_id: number;
  address: string;
  address_name: string;
  main: boolean;
  user_complement?: string;
  state_id?: string;
  city_id?: string;
}

/** What the customer allows one operation. */
export interface OwnLimit {
  max_amount_per_op: number;
  max_times_in_interval?: number;
  max_amount_in_interval?: number;
}

export interface AccountState {
  emailConfirmed: boolean;
  /** The upgraded kind of account; the other one is "simplified". */
  ordinary: boolean;
  /** How far the customer is with the upgrade: 0 not begun, 2 under validation, 3 begun at the partner's page. */
  upgrade: 0 | 2 | 3;
  /** By operation. */
  limits: Record<number, OwnLimit>;
  addresses: Address[];
}

export const accountState: Start<AccountState> = (who) => ({
  emailConfirmed: true,
  ordinary: who === 'Andrés',
  upgrade: 0,
  limits: {
    [Operation.P2P_APP]: { max_amount_per_op: 3_000_000, max_times_in_interval: 20 },
    [Operation.ACH_TRANSFER]: { max_amount_per_op: 2_000_000, max_times_in_interval: 10 },
    [Operation.WITHDRAWAL_CP]: { max_amount_per_op: 1_000_000, max_times_in_interval: 10 },
    [Operation.POS_PHYSICAL_VISA]: { max_amount_per_op: 800_000, max_amount_in_interval: 2_000_000 },
    [Operation.POS_VIRTUAL_VISA]: { max_amount_per_op: 500_000, max_amount_in_interval: 1_500_000 },
    [Operation.ATM_PHYSICAL_VISA]: { max_amount_per_op: 600_000 },
  },
  addresses: who === 'Laura' ? lauraAddresses() : [],
});

const lauraAddresses = (): Address[] => [
  {
    user_address_id: 'casa',
    address_type_id: 1,
    address: 'Carrera 7 # 45-10',
    address_name: 'Casa',
    main: true,
    user_complement: 'Apto 302',
    state_id: '03',
    city_id: '03001',
  },
  {
    user_address_id: 'oficina',
    address_type_id: 1,
    address: 'Calle 10 # 43E-31',
    address_name: 'Oficina de mamá',
    main: false,
    user_complement: 'Torre 2, piso 8',
    state_id: '01',
    city_id: '01001',
  },
  {
    user_address_id: 'personal',
    address_type_id: 2,
    address: 'laura@correo.co',
    address_name: 'Personal',
    main: true,
  },
  {
    user_address_id: 'trabajo',
    address_type_id: 2,
    address: 'laura.gomez@trabajo.co',
    address_name: 'Trabajo',
    main: false,
  },
];
