import { IdDocumentType } from '@core/backend/account/account.types';
import type { RegisterState } from '../store/register.state';
import { signUpRecord } from './sign-up-record';

it.each([
  [
    'a minor has a guardian',
    IdDocumentType.TI,
    { email: 'rosa@correo.co', names: 'Rosa', last_names: 'Mora' },
  ],
  ['an adult has none, even if one was named before', IdDocumentType.CC, null],
])('%s', (_case, documentTypeId, parent_info) => {
  const state = {
    pin: '2580',
    country: { list_id: '45' },
    documentData: { documentTypeId },
    parentalInfo: { name: 'Rosa', lastName: 'Mora', email: 'rosa@correo.co' },
  } as RegisterState;
  expect(signUpRecord(state, '573005550000')).toMatchObject({ parent_info });
});
