/*
 * Holds the menu of the Bre-B zone as data: groups with a title, and in each the entries with
 * icon, texts and the page that a tap opens. The icons are imported as SVG text, which the zone
 * page passes on to its icon component.
 */
import key from '@phosphor-icons/core/duotone/key-duotone.svg' with { loader: 'text' };
import lock from '@phosphor-icons/core/duotone/lock-simple-duotone.svg' with { loader: 'text' };
import unlock from '@phosphor-icons/core/duotone/lock-simple-open-duotone.svg' with { loader: 'text' };
import add from '@phosphor-icons/core/duotone/plus-circle-duotone.svg' with { loader: 'text' };
import repeat from '@phosphor-icons/core/duotone/repeat-duotone.svg' with { loader: 'text' };
import trash from '@phosphor-icons/core/duotone/trash-duotone.svg' with { loader: 'text' };
import {
  ACTIVE_KEYS,
  CANCEL_KEYS,
  CHANGE_KEYS,
  LOCK_KEYS,
  REGISTER_KEYS,
  TRANSFER_KEY,
  UNLOCK_KEYS,
} from '../pages';

/**
 * Groups and entries appear in the order written here. The zone page tracks both by title, so a
 * title must be unique among the groups, and among the entries of one group. Icons may repeat:
 * 'Con llave' and 'Consulta' share one.
 */
export const ZONE_MENU = [
  {
    title: 'Pagos y transferencias',
    entries: [
      {
        icon: key,
        title: 'Con llave',
        description: 'Envía dinero de forma rápida y segura.',
        page: TRANSFER_KEY,
      },
    ],
  },
  {
    title: 'Proceso de las llaves',
    entries: [
      {
        icon: add,
        title: 'Registro',
        description: 'Crea tu llave para transferencias',
        page: REGISTER_KEYS,
      },
      {
        icon: repeat,
        title: 'Modificación',
        description: 'Modifica tus llaves registradas',
        page: CHANGE_KEYS,
      },
      {
        icon: trash,
        title: 'Cancelación',
        description: 'Elimina una llave que ya no uses',
        page: CANCEL_KEYS,
      },
      { icon: lock, title: 'Bloqueo', description: 'Suspende temporalmente una llave', page: LOCK_KEYS },
      { icon: unlock, title: 'Reactivación', description: 'Activa nuevamente una llave', page: UNLOCK_KEYS },
      {
        icon: key,
        title: 'Consulta',
        description: 'Visualiza las llaves que tienes activas',
        page: ACTIVE_KEYS,
      },
    ],
  },
];
