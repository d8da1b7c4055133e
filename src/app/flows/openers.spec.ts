import { TestBed } from '@angular/core/testing';
import { FacadeApi } from '@core/backend/facade-api';
import { Busy } from '@core/overlays/busy';
import { NavController } from '@ionic/angular/nav-controller';
import { provideIonicAngular } from '@ionic/angular/provide';
import { Openers } from './openers';

const DIGITAL = { card_type_id: 1, card_id: 'd' };
const PHYSICAL = { card_type_id: 2, card_id: 'p' };

it.each([
  { cards: [PHYSICAL], tab: 'physical' },
  { cards: [PHYSICAL], wish: 'digital', tab: 'digital' },
  { cards: [PHYSICAL, DIGITAL, { ...DIGITAL, card_id: 'later' }], tab: 'digital' },
  { cards: [], tab: undefined },
] as const)('opens the home of $cards.length cards at "$tab"', async ({ cards, tab, ...rest }) => {
  const navigateForward = vi.fn();
  const withoutCard = vi.fn();
  TestBed.configureTestingModule({
    providers: [
      provideIonicAngular(),
      { provide: FacadeApi, useValue: { visaProvider: { listCards: async () => cards } } },
      { provide: Busy, useValue: { run: (work: () => unknown) => work() } },
      { provide: NavController, useValue: { navigateForward } },
    ],
  });
  await TestBed.inject(Openers).openCardHome(withoutCard, 'wish' in rest ? rest.wish : undefined);
  expect(withoutCard).toHaveBeenCalledTimes(tab ? 0 : 1);
  const digitalCard = cards.some((card) => card === DIGITAL) ? JSON.stringify(DIGITAL) : '';
  const queryParams = { digitalCard, physicCard: JSON.stringify(PHYSICAL), tab };
  expect(navigateForward.mock.calls).toEqual(tab ? [['/visa', { queryParams }]] : []);
});
