import { HttpErrorResponse } from '@angular/common/http';
import { TestBed } from '@angular/core/testing';
import { ApiProviderV2 } from '../client/api.provider.v2';
import { DiditService } from './didit.service';

const complete = {
  status: 'IN_REVIEW',
  serial_id: 'a',
  process_id: 77,
  email: 'a@b.co',
  phonenumber: '3001234567',
  date_of_birth: '1990-01-01',
  gender: 'F',
  document_type: 'CC',
  last_name: 'Ruiz',
  first_name: 'Ana',
  document_number: 10203040,
  date_of_issue: '2008-01-01',
};

function setUp(post: () => Promise<unknown>) {
  const api = { post: vi.fn(post) };
  TestBed.configureTestingModule({ providers: [{ provide: ApiProviderV2, useValue: api }] });
  return { api, didit: TestBed.inject(DiditService) };
}

it.each([
  ['a complete review counts as approved', complete, { status: 'APPROVED', serial_id: 'a' }],
  ['a review that lacks a name goes on', { ...complete, first_name: '' }, { status: 'IN_REVIEW' }],
  ['a refusal stays one', { ...complete, status: 'DECLINED' }, { status: 'DECLINED' }],
  ['the process names a session without an id', { ...complete, serial_id: '' }, { serial_id: 77 }],
])('%s', async (_case, answer, expected) => {
  const { didit } = setUp(async () => answer);
  expect(await didit.getValidationSession({ serial_id: 'a' })).toMatchObject(expected);
});

it('asks for a typed number by its digits, and answers nothing when refused', async () => {
  const { api, didit } = setUp(() => Promise.reject(new HttpErrorResponse({ status: 404 })));
  expect(await didit.getValidationSession({ phonenumber: '300 123 4567' })).toBeUndefined();
  expect(api.post).toHaveBeenCalledWith('kycbiometric/session/get', { phonenumber: '3001234567' });
});
