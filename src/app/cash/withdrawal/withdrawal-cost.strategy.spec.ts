import { TestBed } from '@angular/core/testing';
import { CashProvider } from '@core/backend/money/cash.provider';
import { OTPRetiroProvider } from '@core/backend/money/otp-retiro.provider';
import type { PocketBalance } from '@core/backend/savings/pocket.types';
import { Changes } from '@core/messages/changes';
import { Moves } from '@core/navigation/moves';
import { WithdrawalCostStrategy } from './withdrawal-cost.strategy';
import { WithdrawalSteps } from './withdrawal-steps';

it.each([
  ['7', { amount: 50_000, pocket_id: '7' }],
  ['', { amount: 50_000, pocket_id: undefined }],
])(
  'takes the cash from the pocket %j of the summary, whatever is chosen behind it',
  async (id, withdrawal) => {
    const createOTP = vi.fn(async () => ({ code: '1234' }));
    const costs = { amount: 50_000 };
    TestBed.configureTestingModule({
      providers: [
        { provide: CashProvider, useValue: { getCost: async () => ({ costs }) } },
        { provide: OTPRetiroProvider, useValue: { createOTP } },
        {
          provide: Changes,
          useValue: { make: async (change: () => unknown) => ({ answer: await change() }) },
        },
        { provide: Moves, useValue: { toRoot: vi.fn() } },
      ],
    });
    const [strategy, steps] = [TestBed.inject(WithdrawalCostStrategy), TestBed.inject(WithdrawalSteps)];
    const quote = await strategy.getCost(50_000, 1, id);
    steps.begin({ third_party_id: 1 } as Parameters<typeof steps.begin>[0]);
    steps.choose({ pocket_id: '8' } as PocketBalance);
    await strategy.onContinue(quote);
    expect(createOTP).toHaveBeenCalledExactlyOnceWith(withdrawal);
  },
);
