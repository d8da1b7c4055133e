import type { BreBService } from '../../backend/bre-b.service';
import { KeyStatus } from '../../backend/bre-b.types';

/** The two ways in which a key stops to receive money. */
export const SUSPENSIONS = {
  cancel: {
    heading: 'Cancela llaves registradas',
    message: 'Aquí puedes eliminar las llaves que tienes asociadas a tu cuenta.',
    question: {
      title: '¿Quieres cancelar esta llave?',
      message:
        'Ten en cuenta que la cancelación de tu llave será inmediata, pero podrás volver a registrarla en cualquier momento.',
      button: 'CANCELAR LLAVE',
    },
    send: (service: BreBService) => service.cancel,
    done: {
      status: KeyStatus.INACTIVE,
      title: 'Tu llave ha sido cancelada',
      message:
        'La llave que tenías registrada ya no está activa. Si lo prefieres, puedes crear una nueva en cualquier momento para seguir recibiendo dinero de forma rápida y segura.',
      operation: 'cancelación',
    },
  },
  lock: {
    heading: 'Bloquea llaves registradas',
    message: 'Aquí puedes bloquear las llaves que tienes asociadas a tu cuenta.',
    question: {
      title: '¿Quieres Bloquear esta llave?',
      message:
        'El bloqueo tiene una duración de 30 días hábiles. Si no realizas ninguna acción durante ese periodo, la llave será cancelada automáticamente. Puedes solicitar una prórroga para extender el bloqueo 30 días hábiles más, o reactivarla en cualquier momento.',
      button: 'BLOQUEAR LLAVE',
    },
    send: (service: BreBService) => service.block,
    done: {
      status: KeyStatus.LOCK_BY_USER,
      title: 'Tu llave ha sido bloqueada',
      message:
        'La llave que seleccionaste fue bloqueada por 30 días hábiles. Si no realizas ninguna acción, será cancelada automáticamente. Puedes solicitar una prórroga o reactivarla desde la sección de llaves bloqueadas.',
      operation: 'bloqueo',
    },
  },
};
