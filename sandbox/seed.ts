import { cashWorld } from './areas/cash/state.ts';
import { communitiesWorld } from './areas/communities/state.ts';
import { registrationWorld } from './areas/registration/state.ts';
import { savingsWorld } from './areas/savings/state.ts';
import { signInWorld } from './areas/sign-in/state.ts';
import { transfersWorld } from './areas/transfers/state.ts';
import { lauraMovements } from './movements.ts';
import { newCustomer, type World } from './world.ts';

/** All PINs are 1234. The number 573005550000 is free to register. */
export const createWorld = (): World => ({
  now: Date.now,
  customers: [
    newCustomer(
      {
        phone: '573001234567',
        names: 'Laura',
        lastNames: 'Gómez Rojas',
        balance: 1_250_000.5,
        knowsTax: true,
        movements: lauraMovements(),
      },
      'Laura',
    ),
    newCustomer(
      {
        phone: '573123456789',
        names: 'Andrés',
        lastNames: 'Rojas Peña',
        gender: 1,
        email: 'andres@correo.co',
        balance: 80_000,
      },
      'Andrés',
    ),
    newCustomer(
      {
        phone: '573017654321',
        names: 'Mateo',
        lastNames: 'Gómez Díaz',
        gender: 1,
        document: { type: 2, number: '1122334455' },
        balance: 15_000,
      },
      'Mateo',
    ),
    newCustomer({ phone: '573004445566', names: 'Camila', lastNames: 'Torres' }, 'Camila'),
  ],
  codes: [],
  lastNumber: 100_000,
  ...cashWorld(),
  ...communitiesWorld(),
  ...registrationWorld(),
  ...savingsWorld(),
  ...signInWorld(),
  ...transfersWorld(),
});
