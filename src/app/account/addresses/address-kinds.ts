import { AddressType } from '@core/backend/account/users.provider';
import { ADDRESS_FORM, ADDRESSES, EMAIL_ADDRESS_FORM, EMAILS } from '@core/navigation/pages/account';

/** What the address book says and does for each kind of address. */
export const ADDRESS_KINDS = {
  postal: {
    type: AddressType.postal,
    list: ADDRESSES,
    form: ADDRESS_FORM,
    title: 'DIRECCIONES',
    add: 'AGREGAR DIRECCIÓN',
    empty: 'Aún no tienes direcciones registradas',
    removal: {
      header: 'ELIMINAR DIRECCIÓN',
      message:
        '¿Estás seguro que quieres eliminar esta dirección?, Si esta es tu dirección principal debes poner tu PIN de seguridad para confirmar esta acción.',
      /** Why the main one cannot be deleted, if so. */
      mainStays: '',
    },
    /** What is asked with the PIN: to make an address the main one, and to delete that. */
    pin: {
      type: 'address',
      save: 'Ingresa tu PIN para confirmar que está será tu nueva dirección principal',
      remove: 'Ingresa tu PIN para confirmar que deseas eliminar tu dirección principal.',
    },
    events: {
      add: 'Select_Add_Address',
      added: 'Add_New_Address',
      removing: '',
      removed: 'Eliminate_Address',
    },
  },
  email: {
    type: AddressType.email,
    list: EMAILS,
    form: EMAIL_ADDRESS_FORM,
    title: 'CORREOS ELECTRÓNICOS',
    add: 'Agregar nuevo correo electrónico',
    empty: '',
    removal: {
      header: 'ELIMINAR CORREO ELECTRÓNICO',
      message: '¿Estás seguro que quieres eliminar este correo electrónico?',
      mainStays:
        'Este correo electrónico está marcado como correo principal, para poderlo eliminar debes registrar o seleccionar otro correo como el principal.',
    },
    pin: {
      type: 'email',
      save: 'Ingresa tu PIN para confirmar que este será tu nuevo correo electrónico principal',
      remove: '',
    },
    events: { add: 'Select_Add_Email', added: 'Add_New_Email', removing: 'Eliminate_Email', removed: '' },
  },
} as const;

export type AddressKind = (typeof ADDRESS_KINDS)[keyof typeof ADDRESS_KINDS];
