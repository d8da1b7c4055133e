import { escapeMarkup, fillPlaceholders } from './markup';

it.each([
  ['%name% y %name%', { name: 'Ana' }, 'Ana y Ana'],
  ['Son %total%', { total: 5_000_000 }, 'Son 5.000.000'],
  ['Son %total%', { total: 0 }, 'Son %total%'],
  ['%Name% %un-nombre% 5% y 6%', { name: 'Ana', 'un-nombre': 'Ana' }, '%Name% %un-nombre% 5% y 6%'],
  ['%name%', { name: '%other%', other: 'x' }, '%other%'],
])('fills "%s" with %j', (text, values, filled) => expect(fillPlaceholders(text, values)).toBe(filled));

it('turns markup into text', () => {
  const shown = document.createElement('p');
  const typed = `<img src=x onerror="alert('x')"> & co`;
  shown.innerHTML = `<b title="${escapeMarkup(typed)}">${escapeMarkup(typed)}</b>`;
  expect([shown.textContent, shown.firstElementChild!.getAttribute('title')]).toEqual([typed, typed]);
});
