import { DistancePipe } from './distance.pipe';

it.each([
  [850, '850 m'],
  [999.456, '999,46 m'],
  [1000, '1.000 m'],
  [1234.5, '1,23 Km'],
])('writes %s metres as "%s"', (metres, text) => {
  expect(new DistancePipe().transform(metres)).toBe(text);
});
