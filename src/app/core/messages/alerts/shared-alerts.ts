import { type AlertDialogOptions, cancel, explanation, failure } from './alert-options';

type Alerts = Record<string, AlertDialogOptions>;

const GREEN = 'alert-information-cofre-detalle-green';
const LEGAL_LIMITS = 'Ten en cuenta los límites legales de tu cuenta cuando estés modificando estos topes.';
const SIMPLIFIED =
  'Tu cuenta fue abierta a través de lo que es conocido como “Trámite simplificado para depósitos electrónicos”.';
const TERMS = 'Para más información, ingresa a Ajustes → Tu Cuenta y consulta los términos y condiciones.';
const ACCOUNT_LIMITS =
  'Tú tipo de cuenta está sujeta por ley a unos límites en tu saldo y en el total que puedes debitar cada mes calendario.';

/** The three tables explain the account's limits alike, but each ends in its own words. */
export const accountLimits = (end: string): AlertDialogOptions =>
  explanation(
    'LÍMITES DE CUENTA',
    `${ACCOUNT_LIMITS} <br><br> Para más información, ingresa a Ajustes > ${end}`,
    GREEN,
  );

export const tryAgain = (message: string): AlertDialogOptions => ({
  header: 'Hubo un error',
  message,
  buttons: [cancel('Volver a intentarlo')],
});

/** In all three tables. */
export const COMMON = {
  'informacion-limites:4': explanation(
    'TOPES DE TU CUENTA',
    `Estos topes fijan el valor máximo que puedes hacer por cada operación. <br><br> ${LEGAL_LIMITS}`,
    GREEN,
  ),
  'informacion-limites:5': explanation(
    'LÍMITES DE TRANSFERENCIAS A OTRAS ENTIDADES',
    `Estos topes los fijas tú y establecen el valor máximo que puedes hacer por cada transferencia a cuentas de otras entidades. <br><br> ${LEGAL_LIMITS}`,
    GREEN,
  ),
  'informacion-limites:6': explanation(
    'LÍMITES DE RETIROS EN OTRAS REDES',
    `Estos topes los fijas tú y establecen el valor máximo de dinero que puedes retirar en otras redes de corresponsalía. <br><br> ${LEGAL_LIMITS}`,
    GREEN,
  ),
  'eliminar-direccion': {
    header: 'ELIMINAR DIRECCIÓN',
    cssClass: 'alert-abandonar-cofre',
    message:
      '¿Estas seguro que quieres eliminar esta dirección, si esta es tu dirección principal tiene debes poner tu PIN de seguridad para confirmar esta acción.',
  },
  'eliminar-email': {
    header: 'ELIMINAR CORREO ELECTRÓNICO',
    cssClass: 'alert-abandonar-cofre',
    message:
      '¿Estas seguro que quieres eliminar este correo electrónico? si este es tu correo electrónico principal tiene debes poner tu PIN de seguridad para confirmar esta acción.',
  },
  'error:limites': failure('Se ha presentado un inconveniente'),
  'error:fails': tryAgain('Por favor vuelve a intentarlo más tarde.'),
  'error:generico': failure(
    'Se ha presentado un inconveniente',
    'No se ha completado la operación. Intenta más tarde.',
  ),
  'informacion-meta-cumplida': explanation(
    '¿QUÉ SON LAS METAS AHORRADAS?',
    'Estas son las metas que ya cumpliste, pero aún no has disfrutado. <br><br> Puedes liberar tu meta para que se sume a tu saldo disponible y así disfrutes de tu ahorro',
    'alert-information-meta',
  ),
} satisfies Alerts;

/** Of `PopProvider` and `AlertService`. */
export const BALANCES = {
  'informacion-limites:2': explanation(
    'LÍMITES DE DEPÓSITO',
    `${SIMPLIFIED} Esto implica que tu saldo total no puede exceder los 8 salarios mínimos mensuales legales vigentes. <br><br> ${TERMS}`,
  ),
  'informacion-limites:3': explanation(
    'LÍMITES DE DÉBITOS',
    `${SIMPLIFIED} Esto implica que la suma de débitos (retiros) durante un mes calendario no puede exceder los 8 salarios mínimos mensuales legales vigentes. <br><br> Además, tienes derecho a debitar de tu cuenta en un mes calendario un valor hasta 65 UVT antes de que por ley nos veamos obligados a cobrarte el GMF, conocido como 4x1000. Si llega a ser el caso, te avisaremos antes de que realices cualquier transacción cuando sea necesario cobrarte ese impuesto. <br><br> ${TERMS}`,
  ),
  'informacion-comunidades': explanation(
    'COMUNIDADES',
    'Tavlo tiene aliados estratégicos que cuentan con comunidades acivas y cercanas. Elige las comunidades de nuestros aliados de las que haces parte para tener acceso a beneficios exclusivos que ellos te ofrecerán.',
  ),
  'informacion-saldo-disponible': explanation(
    '¿QUÉ ES EL SALDO DISPONIBLE?',
    'Es el dinero que tienes por fuera de tus cofres y disponible para realizar envíos y pagos a cualquier usuario Tavlo en cualquier comercio aliado a Tavlo.',
  ),
  'informacion-saldo-total': explanation(
    '¿QUÉ ES EL SALDO TOTAL?',
    'Es el dinero total que tienes ahorrado en Tavlo, sumando tanto lo que hay en tus cofres como tu saldo disponible.',
  ),
  'informacion-cofre-detalle:1': explanation(
    '¿QUÉ ES EL SALDO DISPONIBLE DE COFRE?',
    'Es el dinero que tienes dentro del cofre y está disponible para que realices cualquier transacción.',
  ),
  'informacion-cofre-detalle:2': explanation(
    '¿QUÉ ES EL SALDO TOTAL DE COFRE?',
    'Es el dinero total que tienes ahorrado en el cofre, sumando tanto lo que hay en tus metas de cofre como tu saldo disponible.',
  ),
} satisfies Alerts;

/** Of `PopProvider` and `SimpleAlertService`. */
export const GOALS = {
  'error:cofres:transaccion': {
    header: 'Hubo un problema',
    message: 'Debes ingresar un monto para poder realizar esta operación.',
    buttons: [cancel('Cancelar')],
  },
  'error:meta-superar': failure('Hubo un problema', 'El valor que ingresaste supera el límite de la meta.'),
  'error:meta': failure('Hubo un problema', 'Se ha generado un error al obtener la informacion.'),
  'error:meta-deposito-cofre-limite': failure(
    'Se ha presentado un inconveniente',
    'El valor que ingresaste supera el límite de la meta.',
  ),
  'error:meta-deposito': failure('Hubo un problema', 'No tienes suficiente saldo para realizar esta acción.'),
  'error:meta-retiro': failure('Hubo un problema', 'El saldo de tu meta es insuficiente para esta acción.'),
} satisfies Alerts;
