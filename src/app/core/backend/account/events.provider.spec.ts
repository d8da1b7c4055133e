import { EventsProvider } from './events.provider';

it('tells all who listen to a topic, whatever one of them does, until they leave', () => {
  const events = new EventsProvider();
  const broken = () => {
    throw new Error('broken');
  };
  const sum = (...numbers: unknown[]) => Number(numbers[0]) + Number(numbers[1]);
  events.subscribe('sum', broken, sum);
  events.subscribe('sum', sum);

  expect(events.publish('sum', 1, 2)).toEqual([null, 3, 3]);
  expect(events.unsubscribe('sum', () => 'a stranger')).toBe(false);
  expect(events.unsubscribe('sum', sum)).toBe(true);
  expect(events.publish('sum', 1, 2)).toEqual([null, 3]);
  expect(events.unsubscribe('sum', sum) && events.unsubscribe('sum', broken)).toBe(true);
  expect([events.publish('sum'), events.unsubscribe('sum')]).toEqual([null, false]);
});
