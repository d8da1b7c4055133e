export interface CryptoState {
  picture: string;
  heading: string;
  text?: string;
  points?: readonly string[];
  /** Where to write to stands after the text. */
  hasSupport?: boolean;
  /** "ENTENDIDO" leads there in place of back. */
  leadsHome?: boolean;
}

const INFO = 'assets/icon/crypto/banexcoin_info.svg';

/** How the registration with the crypto partner stands, by the last part of its address. */
export const CRYPTO_STATES: Readonly<Record<string, CryptoState>> = {
  'registration-pending': {
    picture: INFO,
    heading: '¡Ten en cuenta!',
    points: [
      'Si no has completado tu proceso de inscripción, puedes retomarlo después. Si no lo finalizas no podrás ingresar a Banexcoin.',
      'Si ya completaste tu proceso de inscripción, serás notificado dentro de los próximos 3 días hábiles si tu solicitud ha sido aprobada.',
    ],
    leadsHome: true,
  },
  'registration-error': {
    picture: 'assets/icon/crypto/banexcoin_error.svg',
    heading: 'Lo sentimos, no fue posible inscribirte en Banexcoin',
    text: 'Para continuar con tu proceso de ingreso a Banexcoin por favor escríbenos a',
    hasSupport: true,
  },
  'registration-pending-banexcoin': {
    picture: INFO,
    heading: '¡Tu solicitud aún está en estado de espera!',
    points: [
      'Recuerda que serás notificado dentro de los próximos 3 días hábiles si tu solicitud ha sido aprobada.',
    ],
  },
  // No page leads here.
  'registration-sent': {
    picture: INFO,
    heading: '¡Solicitud de inscripción enviada!',
    text: 'Serás notificado dentro de los próximos 3 días hábiles si tu solicitud ha sido aceptada para que empieces a disfrutar todos los beneficios de Banexcoin.',
    leadsHome: true,
  },
};
