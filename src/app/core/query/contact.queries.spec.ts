import { TestBed } from '@angular/core/testing';
import { ApiProvider } from '../backend/client/api.provider';
import { ContactQueries } from './contact.queries';
import { QUERY_CLIENT } from './query';
import { QueryKeys } from './query-keys';

const phone = window.device!;

function setUp(answer: unknown) {
  const POST = vi.fn<(path: string, body: { phone_numbers: string[] }) => Promise<unknown>>(
    async () => answer,
  );
  TestBed.configureTestingModule({ providers: [{ provide: ApiProvider, useValue: { POST } }] });
  TestBed.inject(QUERY_CLIENT).setQueryData([QueryKeys.UserInfo], { phone_number: '573001234567' });
  return { POST, queries: TestBed.inject(ContactQueries) };
}

const ana = { id: 'a1', phone_number: '573123456789', avatar_url: 'https://tavlo.example/a.png' };

it('asks once for every usable number of the address book, and names customers as the phone does', async () => {
  phone.contacts = [
    { name: 'Ana', phones: ['(312) 345-6789', '312.345.6789', '6012345678'] },
    { name: 'Ana otra vez', phones: ['+57 312 345 6789'] },
    { name: '', phones: ['+57 300 444 5566'] },
    { name: 'Yo', phones: ['300 123 4567'] },
  ];
  const luis = { id: 'l1', phone_number: '573004445566', avatar_url: '' };
  const { POST, queries } = setUp([ana, luis, { ...ana, id: '' }, { ...ana, id: undefined }]);
  const found = await queries.contactList().queryFn();
  expect(POST.mock.calls.map(([, body]) => body.phone_numbers)).toEqual([['573123456789', '573004445566']]);
  expect(found.map(({ userId, displayName }) => [userId, displayName])).toEqual([
    ['a1', 'Ana'],
    ['l1', '+57 300 444 5566'],
  ]);
});

it('adds the number only where another customer, or another person, has the same name', async () => {
  phone.contacts = [
    { name: 'Mamá', phones: ['3123456789', '3004445566'] },
    // Neither the landline nor the older mobile has an account here.
    { name: 'Ana', phones: ['3157778899', '6012345678', '3160000000'] },
    { name: 'Ana', phones: ['+57 315 777 8899'] },
    { name: 'Luis', phones: ['3161112233'] },
    { name: 'Luis', phones: ['+52 55 8765 4321'] },
  ];
  const { queries } = setUp(
    ['573123456789', '573004445566', '573157778899', '573161112233'].map((phone_number) => ({
      ...ana,
      phone_number,
    })),
  );
  const found = await queries.contactList().queryFn();
  expect(found.map(({ shownName }) => shownName?.replaceAll('\u00a0', ' '))).toEqual([
    'Mamá (312 345 6789)',
    'Mamá (300 444 5566)',
    'Ana',
    'Luis (316 111 2233)',
  ]);
  // What the backend gets is the name alone.
  expect(found.map(({ displayName }) => displayName)).toEqual(['Mamá', 'Mamá', 'Ana', 'Luis']);
});

it('finds the others beside an entry that holds nothing', async () => {
  const nothing = { name: null, phones: [null] } as unknown as (typeof phone.contacts)[number];
  phone.contacts = [nothing, { name: 'Ana', phones: ['3123456789'] }];
  expect(await setUp([ana]).queries.contactList().queryFn()).toMatchObject([{ shownName: 'Ana' }]);
});

it('asks nothing when no number can be used', async () => {
  phone.contacts = [{ name: 'Oficina', phones: ['6012345678'] }];
  const { POST, queries } = setUp([ana]);
  expect(await queries.contactList().queryFn()).toEqual([]);
  expect(POST).not.toHaveBeenCalled();
});

it.each([
  [[ana], '573123456789'],
  [[], undefined],
  [{ status: false }, undefined],
])('finds the customer of a number in %j', async (answer, name) => {
  const found = await setUp(answer).queries.contactByPhone('573123456789').queryFn();
  expect(found?.displayName).toBe(name);
});
