/*
 * Builds, once when the module loads, a table of alert texts that are looked up by key.
 * AlertService turns to it through PopProvider for a key that its own table lacks. Gaps are filled
 * at two times: template literals here at load, "%name%" only at showing. The shared groups are
 * spread in first, so an entry below with the same key would replace theirs. `satisfies` checks
 * the entries yet keeps their literal keys, from which AlertKey is derived: after a key is
 * renamed, typed callers that still use the old one no longer compile.
 */
import { environment } from '@environment';
import { MoneyTables } from '../../backend/money/money-tables';
import { writtenAddress } from '../../format/written-address';
import { type AlertDialogOptions, cancel, failure, pinInput } from './alert-options';
import { accountLimits, BALANCES, COMMON, GOALS, tryAgain } from './shared-alerts';

const { pages, supportEmail } = environment;
/**
 * One array is shared by several entries, and filledAlert hands on everything but strings by
 * reference. Pushing a button into it, or changing one in place, would alter the other alerts too.
 * A page that needs different buttons gives its own `buttons`, which replace the array as a whole.
 * Ionic reports the role "cancel" when this button is chosen; the plain `{ text: 'Ok' }` of
 * entries such as `error` has no role.
 */
const OK = [cancel('Ok')];
/**
 * The title alone does not tell alerts apart. AlertProvider.alertOptions drops a request while
 * another with the same header, subHeader and message is still coming. Under this title
 * 'error:pse:1' and 'error:pse:2' count as two because their messages differ, whereas
 * 'error:cofres:default' and 'error:pse:historic:1' have equal words and count as one, though
 * their buttons differ.
 */
const PROBLEM = 'Hubo un problema';

/** Something is given up or removed; the page adds the buttons. */
const farewell = (header: string, message: string): AlertDialogOptions => ({
  header,
  cssClass: 'alert-abandonar-cofre',
  message,
});
/**
 * Sets no buttons, so the page has to give those that accept or decline the terms.
 * AlertService.show puts CLOSE underneath the filled entry, so the cross remains as long as
 * nothing brings `buttons`; a page that gives null or undefined for them changes nothing, because
 * filledAlert skips such values. The two entries built here share title and class and differ in
 * their message only.
 */
const newTerms = (message: string): AlertDialogOptions => ({
  header: 'ACTUALIZACIÓN DE LOS TÉRMINOS Y CONDICIONES DE ESTE COFRE',
  cssClass: 'alert-terminos-cofre',
  message,
});
/**
 * The description is not an argument here but a "%description%" inside the message, so whoever
 * shows one of these alerts has to pass the parameter `description`. As part of the message it is
 * written with escapeMarkup by filledAlert, while the `<strong>` of the template stays markup. In
 * 'redem:2' the parameter is the whole message, so the full sentence has to come from outside.
 */
const redeemed = (message: string): AlertDialogOptions => ({ header: 'Redención Exitosa', message });
/**
 * 'redem:3' and 'redem:4' hold this very object. Filling one does not touch the other, since
 * filledAlert builds a new object and leaves the gap in the template: the description "Café" gives
 * `<strong>Café</strong>` in the copy only. A text meant for just one of the two keys needs an
 * object of its own.
 */
const sentByMail = redeemed(
  "Te enviamos un mensaje al correo electrónico asociado a esta cuenta con toda la información para que reclames tu '<strong>%description%</strong>’",
);
/**
 * Callers pass a placeholder, not an address. With '%confirm%' the message holds
 * `<strong>%confirm%</strong>` from load on, and the address takes that place when the alert is
 * shown; a real address passed here would be fixed in the text and would not go through
 * escapeMarkup. The names differ: 'email-ok' needs the parameter `confirm`, which is also the name
 * of the second input of the `email` alert, and 'success:change-email' needs `email`.
 */
const emailChanged = (address: string): AlertDialogOptions => ({
  header: 'Cambiar E-mail',
  message: `El cambio se realizó exitosamente<br />Enviamos un correo a <strong>${address}</strong> para que verifiques el cambio de tu E-mail.`,
});
/**
 * Has the same class as `failure` but brings no button, where `failure` adds one with the role
 * "cancel". An entry that needs a particular button spreads this one and sets `buttons` after it,
 * as 'error:no-exist-number' does to give its button an id. The message is required here;
 * `failure` leaves the field out when there is none, as in 'error:ach'.
 */
const notice = (header: string, message: string): AlertDialogOptions => ({
  header,
  cssClass: 'error-alert',
  message,
});
/**
 * `as const` keeps `type` the literal "tel"; widened to string it would no longer fit Ionic's
 * AlertInput. Both inputs of `phone` spread this first and then add their own name and id, so they
 * share one `attributes` object. The limit counts characters, not digits: "3123456789" fills the
 * field exactly, while "312 3456789" has eleven characters. Neither attribute compares the number
 * with its confirmation; that is left to whoever reads the typed values.
 */
const tenDigits = { type: 'tel', attributes: { minlength: 10, maxlength: 10 } } as const;

/** The messages of `PopProvider`; "%name%" is filled in when they are shown. */
export const POP_ALERTS = {
  ...COMMON,
  ...BALANCES,
  ...GOALS,
  'informacion-limites:1': accountLimits('Tu cuenta y consulta los términos y condiciones.'),

  // General
  error: { header: 'Hubo un error', message: '%message%', buttons: [{ text: 'Ok' }] },
  'error:fails': tryAgain('Por favor vuelve a intentarlo mas tarde.'),
  'error:generico:voucher': failure('¡Hubo un error!'),
  'error:gps': failure(
    PROBLEM,
    'No pudimos encontrar tu ubicación. Activa el GPS de tu celular e intenta de nuevo.',
  ),

  // Sign-up and phone numbers
  'error:phone_number': notice(
    'Error',
    'Este número <strong>%number%</strong> ya esta asociado con otro usuario.',
  ),
  'error:invalid_phone_number': notice(
    'Error',
    'Ese número telefónico no es válido, por favor ingresa un número válido.',
  ),
  'error:verification_number': notice(
    'Código errado',
    'El código que ingresaste está errado o ya se venció. Por favor solicita uno nuevo e intenta de nuevo.',
  ),
  'error:bot': notice('Error', 'Has realizado 3 intentos, espera una hora e intenta nuevamente.'),
  'error:no-exist-number': {
    ...notice(
      'Error',
      'El número celular "<strong>%number%</strong>" no está asociado con un usuario de Tavlo.',
    ),
    buttons: [{ text: 'Volver', id: 'AddNumberPopupBtnContinue' }],
  },

  // The account's own settings
  block: {
    header: 'Bloquear',
    cssClass: 'pop-alert__normal',
    message: `Por favor ingresa tu <strong>PIN</strong> para que tu cuenta quede bloqueada. Puedes desbloquearla en cualquier momento contactando a servicio al cliente a través de <a href="${pages.help}">${writtenAddress(pages.help)}</a>.`,
    inputs: [pinInput({ placeholder: 'PIN', name: 'pin', id: 'block' })],
  },
  pin: {
    header: 'Cambiar PIN',
    cssClass: 'pop-alert__normal',
    message:
      'Recuerda: El <strong>PIN</strong> no puede tener tres dígitos consecutivos en orden (ej. 123, 456) ni tres consecutivos repetidos (111, 222). Te recomendamos no usar combinaciones que concuerden con tu fecha de nacimiento, cédula o celular.',
    inputs: [
      pinInput({ placeholder: 'PIN actual', name: 'current_pin', id: 'pin_ok' }),
      pinInput({ placeholder: 'PIN nuevo', name: 'new_pin', id: 'pin_new' }),
      pinInput({ placeholder: 'Confirmar PIN', name: 'new_pin_sec', id: 'pin_sec' }),
    ],
  },
  'error:pin': failure('PIN inválido', 'El PIN ingresado no es válido. Inténtalo de nuevo.'),
  'pin:invalid': failure(
    'Hay un problema',
    'El PIN ingresado no es válido. Por favor intenta de nuevo.',
    'Volver a intentarlo',
  ),
  'pin:request:invalids': failure(
    'Hay un problema',
    'Los datos que ingresaste no son válidos. Revísalos e intenta de nuevo.',
    'Volver a intentarlo',
  ),
  account: {
    header: 'Número de cuenta Tavlo',
    cssClass: 'left',
    message:
      'Tu número de cuenta Tavlo es el que debes dar a otras instituciones financieras, como bancos, para que puedas mandarle dinero a tu cuenta Tavlo desde cuentas que estén fuera del sistema Tavlo. <div class="account-info"><p>Tu Número de cuenta Tavlo</p><p class="strong">%account_number%</p></div>',
    buttons: OK,
  },
  email: {
    header: 'Cambiar correo',
    inputs: [
      { type: 'email', placeholder: 'Correo nuevo', name: 'email' },
      { type: 'email', placeholder: 'Confirmar correo nuevo', name: 'confirm' },
    ],
  },
  'email-ok': { ...emailChanged('%confirm%'), buttons: OK },
  'success:change-email': { ...emailChanged('%email%'), buttons: [{ text: 'Ok' }] },
  'send:change-email': {
    header: 'Correo enviado',
    message:
      'Hemos reenviado el correo para activar tu cuenta, por favor confirmalo e inicia sesión de nuevo.',
  },
  'error:change-email': failure(PROBLEM, 'No pudimos cambiar tu correo electrónico. Intenta más tarde.'),
  phone: {
    header: 'Cambiar Número de Celular',
    inputs: [
      { ...tenDigits, placeholder: 'Número de celular nuevo', name: 'tel', id: 'phone' },
      { ...tenDigits, placeholder: 'Confirmar número nuevo', name: 'confirm', id: 'phone_confrim' },
    ],
  },
  'change:successful:phone:number': { header: 'Tu información ha sido actualizada correctamente.' },
  'change:successful:1': {
    header: 'Tu información ha sido actualizada correctamente.',
    buttons: [cancel('Aceptar')],
  },
  'error:change-number': failure(PROBLEM, 'No pudimos cambiar tu número de celular. Intenta más tarde.'),
  gener: { header: 'Cambiar género', inputs: [], buttons: [cancel('Cancelar')] },
  cancel: {
    header: 'Cancelar cuenta',
    subHeader: '¿Estás seguro que quieres cancelar tu cuenta Tavlo? Sentimos mucho verte partir :(',
    message: `Si podemos hacer algo para convencerte de seguir con nosotros, por favor escríbenos un correo a <a href="mailto:${supportEmail}">${supportEmail}</a> y haremos nuestro mejor esfuerzo para que sigas siendo parte de Tavlo.`,
  },
  'cancel-warn': {
    header: 'Cancelar cuenta',
    cssClass: 'left pop-cancel-warn',
    message:
      '<strong>Si estás seguro que quieres cancelar tu cuenta, por favor toma en cuenta lo siguiente:</strong><ul><li>Tu saldo debe estar en 0</li><li>La cancelación de la cuenta es inmediata e irreversible.</li><li>Si quieres volver a Tavlo en el futuro, debes crear la cuenta de nuevo como si fuera la primera vez que usas nuestros servicios.</li></ul>',
    inputs: [pinInput({ placeholder: 'PIN', name: 'PIN', id: 'pin' })],
    buttons: [{ text: 'Volver' }],
  },
  'cancel-error': {
    header: 'Cancelar cuenta',
    subHeader: 'Tu cuenta debe estar en $0 para cancelar',
    message:
      'Antes de cancelar tu cuenta debes tener tu saldo en $0. Puedes hacerlo enviando el dinero a otra cuenta Tavlo, a una cuenta bancaria, haciendo pagos donde acepten Tavlo, o retirando efectivo en puntos de correponsales Tavlo. Usa el mapa de esta aplicación para encontrar el lugar más cómodo para ti.',
    buttons: ['Volver'],
  },

  // Money
  'error:money:caps': tryAgain(MoneyTables.send[409]),
  'error:money:founs': tryAgain(MoneyTables.send[402]),
  'error:retipago:seleccion-origen': failure(PROBLEM, 'Selecciona el origen para el pago.'),
  'delete-credit-card': {
    header: 'Borrar tarjeta',
    message: 'Estas a punto de eliminar la tarjeta <strong>%name%</strong>',
  },
  'error:add-credit-card:1': failure(
    PROBLEM,
    'No pudimos agregar tu tarjeta. Revisa los datos e intenta de nuevo.',
  ),

  // Transfers to other banks
  'saldo-insuficiente-ach': notice(
    'Transacción rechazada',
    'El saldo disponible de tu cuenta es insuficiente para realizar esta transacción.',
  ),
  'editar-cuenta-ach': { header: 'EDITAR NOMBRE', cssClass: 'pop-editar-cuenta-ach', message: ' ' },
  'eliminar-cuenta-ach': farewell(
    'ELIMINAR CUENTA',
    '¿Estás seguro de que quieres eliminar esta cuenta? Si quieres enviarle dinero en el futuro, tendrás que crearla de nuevo.',
  ),
  'error:ach': failure('Se ha presentado un inconveniente', undefined, 'Volver a intentar.'),
  'error:ach:transaccion': {
    header: PROBLEM,
    message: 'El monto mínimo que puede transferir debe ser igual a $10.000',
    buttons: [cancel('Cancelar')],
  },

  // Top-ups from a bank
  'error:pse:1': failure(PROBLEM, 'No pudimos iniciar tu recarga. Intenta más tarde.'),
  'error:pse:2': failure(PROBLEM, 'No pudimos consultar los bancos disponibles. Intenta más tarde.'),
  'error:pse:3': failure(
    PROBLEM,
    'Aún no conocemos el resultado de tu recarga. Consulta su estado en el historial antes de intentar de nuevo.',
  ),
  'error:pse:lock:parent': notice(
    'RECARGA PENDIENTE',
    'Tienes una recarga pendiente, podrás realizar una nueva recarga en cuanto ésta sea totalmente procesada.',
  ),
  'error:pse:lock:list': notice(
    'RECARGA PENDIENTE',
    'Tienes recargas pendientes. Consulta su estado en el historial e inténtalo más tarde.',
  ),
  'error:pse:limit': failure(
    PROBLEM,
    'El valor de tu recarga supera los límites legales de tu cuenta. Por favor ingresa un valor inferior a estos límites e intenta de nuevo.',
  ),
  'error:pse:historic:1': { header: PROBLEM, message: 'Por favor, intenta nuevamente.', buttons: OK },

  // Vaults and communities
  'error:create-vault': failure(PROBLEM, 'No se ha completado la operación. Intenta más tarde.'),
  'error:get-avatars': failure(PROBLEM, 'Se ha generado un error al obtener la información.'),
  'error:cofres:default': {
    header: PROBLEM,
    message: 'Por favor, intenta nuevamente.',
    buttons: [cancel('Cancelar')],
  },
  'error:cofres:detalle-activo:retiro-cofre': failure(
    PROBLEM,
    'El saldo de tu cofre es insuficiente para esta acción.',
  ),
  'error:cofres:detalle-activo:deposito-cofre': failure(
    PROBLEM,
    'Tu saldo disponible es insuficiente para esta acción.',
  ),
  'cambio-terminos-cofre': newTerms(
    'El dueño de este cofre ha actualizado los términos y condiciones, y para saber que estas de acuerdo con ellos, te invitamos a conocerlos y aceptarlos, si no decides aceptarlos no tendrás ninguna penalidad y todo el saldo que tienes en este cofre, pasará a tu saldo disponible.',
  ),
  'cambio-terminos-cofre-retiro-retipago': newTerms(
    'El dueño de este cofre ha actualizado los términos y condiciones. Para retirar o pagar con el saldo que tienes en él, te invitamos a conocerlos y aceptarlos.',
  ),
  'abandonar-cambio-terminos-cofre': {
    cssClass: 'alert-abandonar-cofre',
    message:
      'Esta acción no tendrá costo, el saldo que tengas actualmente en el cofre será pasado al saldo disponible de tu cuenta, no podrás seguir disfrutando de los beneficios del cofre.',
  },
  'abandonar-cofre': farewell(
    'Abandonar cofre',
    'El dinero que tienes en este cofre irá a tu Saldo Disponible una vez lo abandones',
  ),
  'abandonar-comunidad': farewell(
    'Abandonar comunidad',
    'El dinero que tienes en esta comunidad irá a tu Saldo Disponible una vez la abandones.',
  ),

  // Goals
  'goal:new': {
    header: '¡Meta creada!',
    message: 'Ya puedes empezar a ahorrar para cumplirla.',
    buttons: OK,
  },
  'goal:end': {
    header: '¡Meta cumplida!',
    message: 'Completaste el valor de tu meta. Ya puedes disfrutar de tu ahorro.',
    buttons: OK,
  },
  'disfrutar-meta': {
    header: 'DISFRUTA TU META',
    cssClass: 'alert-comfirm',
    message:
      'El saldo de esta meta irá directamente a tu saldo disponible para que puedas disfrutar este logro en tu vida.',
  },
  'eliminar-meta': farewell(
    'ELIMINAR META',
    '¿Estas seguro que quieres eliminar esta meta? Recuerda que no podrás volver a verla y todos los ahorros que tengas acá irán directamente al saldo disponible de tu cuenta Tavlo.',
  ),
  'eliminar-meta-marketplace': farewell(
    'LIBERAR META',
    'Al liberar tu meta, no adquirirás el el objeto de tu meta y el dinero pasará al saldo disponible que tienes en la comunidad.',
  ),
  'error:create-goal-limit': failure(
    'Se ha presentado un inconveniente',
    'El valor de tu meta supera los límites legales de tu cuenta. Por favor ingresa un valor inferior a estos límites e intenta de nuevo.',
  ),
  'error:edit-goal': failure(PROBLEM, 'No pudimos guardar los cambios de tu meta. Intenta más tarde.'),
  'error:edit-goal-invalid': failure(
    PROBLEM,
    'Los datos de tu meta no son válidos. Revísalos e intenta de nuevo.',
  ),

  // Quib and rewards
  'redem:1': redeemed("'<strong>%description%</strong>' ya esta disponible para que lo estrenes."),
  'redem:2': redeemed('%description%'),
  'redem:3': sentByMail,
  'redem:4': sentByMail,
  'change:ecosystem:success:1': {
    header: 'Tu ecosistema ha sido actualizado correctamente.',
    buttons: [cancel('Aceptar')],
  },
  'change:ecosystem:error:1': failure(PROBLEM, 'No pudimos actualizar tu ecosistema. Intenta más tarde.'),
} satisfies Record<string, AlertDialogOptions>;
