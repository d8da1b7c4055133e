import type { KeyResolution } from '../backend/bre-b.types';
import { holderOf, initials, shownName } from './holder';

const labels = { type: 'PERSON', aliasValue: '@X', bankName: 'Banco' } as const;

it.each<[Partial<KeyResolution['labels']>, string, string]>([
  [{ firstName: 'ANA', secondName: 'LUCIA', lastName: 'RUIZ' }, 'Ana Luc** Rui*', 'AR'],
  [{ firstName: ' ana ', secondName: '', lastName: 'maría  gómez' }, 'Ana Mar** Góm**', 'AG'],
  [{ firstName: 'carlos' }, 'Car***', 'C'],
  [{}, '', ''],
  [{ type: 'BUSINESS', name: 'panadería san josé', firstName: 'x' }, 'Panadería San José', 'PJ'],
])('masks the name of a person: %j', (parts, shown, letters) => {
  const holder = holderOf({ handle: 'h', labels: { ...labels, ...parts } });
  expect(shownName(holder)).toBe(shown);
  expect(initials(holder.name)).toBe(letters);
});
