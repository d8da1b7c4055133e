import { answerText, NO_ANSWERS } from './preregistration-questions';

it('sends what was typed as numbers and what was chosen to the letter', () => {
  const growth_rate = '25% adicional de ventas mensuales ';
  const answers = { ...NO_ANSWERS, customer_id: '0012345678', inventory_days: '030', growth_rate };
  expect(answerText(answers)).toContain('"customer_id":12345678,');
  expect(JSON.parse(answerText(answers))).toMatchObject({ growth_rate, inventory_days: 30 });
});
