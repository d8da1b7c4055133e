import { TestBed } from '@angular/core/testing';
import type { GoalRecord, VaultRecord } from '@core/backend/savings/pocket.types';
import { Moves } from '@core/navigation/moves';
import { GOAL_COSTS } from '@core/navigation/pages/savings';
import { ModalProvider } from '@core/overlays/modal.provider';
import { DeliveryPicker } from './delivery-picker';
import { PurchaseRoad } from './purchase-road';

// The first case loads the windows of the purchase, which takes long on a busy machine.
vi.setConfig({ testTimeout: 60_000 });

const community = { vault_id: 21, type_vault: 3, name_vault: 'Fondo' } as VaultRecord;
const costs = { commission: 1500, iva: 285, gmf: 0 };

it.each<[name: string, goal: Partial<GoalRecord>, chosen: boolean, accepted: boolean, ...steps: string[]]>([
  ['a product by post', { type_goal: 4, type_address: 1 }, true, true, 'postal', 'costs', 'pin'],
  [
    'a deal without a share',
    { type_goal: 5, savings_value: 0, type_address: 2 },
    true,
    true,
    'email',
    'costs',
    'pin',
  ],
  ['a shared deal', { type_goal: 5, savings_value: 20, type_address: 1 }, true, true, 'postal', 'page'],
  ['no address', { type_goal: 4, type_address: 1 }, false, true, 'postal'],
  ['costs that are not accepted', { type_goal: 4, type_address: 1 }, true, false, 'postal', 'costs'],
])('buys with a goal: %s', async (_, given, chosen, accepted, ...expected) => {
  const goal = { goal_id: 41, balance: 320_000, ...given } as GoalRecord;
  const steps: string[] = [];
  const address = { user_address_id: 'home' };
  const choose = (kind: string) => (steps.push(kind), Promise.resolve(chosen ? address : undefined));
  const present = ({ componentProps }: { componentProps: object }) => {
    const isCosts = 'operation_id' in componentProps;
    steps.push(isCosts ? 'costs' : 'pin');
    expect(componentProps).toMatchObject(
      isCosts ? { amount: 320_000, operation_id: 37 } : { goal, community, costs, id_address: 'home' },
    );
    return Promise.resolve({ onWillDismiss: async () => ({ data: accepted ? { costs } : undefined }) });
  };
  const open = (page: unknown, handed: unknown) => {
    expect([page, handed]).toEqual([GOAL_COSTS, { community, goal, id_address: 'home' }]);
    return Promise.resolve(!!steps.push('page'));
  };
  TestBed.configureTestingModule({
    providers: [
      { provide: DeliveryPicker, useValue: { choose } },
      { provide: ModalProvider, useValue: { present } },
      { provide: Moves, useValue: { open } },
    ],
  });
  await TestBed.inject(PurchaseRoad).run(goal, community);
  expect(steps).toEqual(expected);
});
