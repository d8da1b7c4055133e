import { attemptText, lockText } from './pin-texts';

it.each([
  [1, 1, '1 minuto y 1 hora'],
  [2, 0, '2 horas'],
  [0, 5, '5 minutos'],
  [0, 0, ''],
])('tells the time left of a lock: %i h %i min', (hours_left, minutes_left, text) => {
  expect(lockText({ hours_left, minutes_left })).toBe(text);
});

it.each([
  [2, 'Tienes 2 intentos más'],
  [1, 'Este es tu último intento'],
  [0, 'Ya no tienes más intentos'],
])('tells the attempts left: %i', (attempts, text) => {
  expect(attemptText(attempts)).toBe(text);
});
