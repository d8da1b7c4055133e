const SITE = 'https://zudu.example';

const paragraphs = (...texts: string[]) => texts.map((text) => `<p>${text}</p>`).join('');

/** What the customer agrees to before the lender looks at the application. */
export const TERMS = `<h3>Términos y condiciones de Zudu préstamos</h3>${paragraphs(
  'Zudu otorga préstamos de libre inversión a personas mayores de edad que residen en Colombia y tienen una cuenta Tavlo activa.',
  'Para estudiar tu solicitud consultamos y reportamos tu comportamiento de pago en las centrales de riesgo. El valor, el plazo y la tasa de tu préstamo dependen de ese estudio y pueden ser distintos a los de la simulación.',
  'Tus datos personales se usan solo para estudiar, otorgar y cobrar el préstamo. Puedes conocerlos, actualizarlos y pedir que los borremos cuando ya no tengas obligaciones con nosotros.',
  `Consulta el texto completo en <a href="${SITE}/terminos"><b>zudu.example/terminos</b></a>.`,
)}`;

export const CONTRACT = `<h3>Contrato de mutuo</h3>${paragraphs(
  'Entre Zudu, en adelante el prestamista, y el titular de la cuenta Tavlo, en adelante el deudor, se celebra este contrato de mutuo con interés.',
  '<b>Primera.</b> El prestamista entrega al deudor el valor a desembolsar en su cuenta Tavlo, una vez aceptado este contrato.',
  '<b>Segunda.</b> El deudor paga el préstamo en las cuotas mensuales que indica el resumen de la oferta. Puede pagar antes, en parte o en su totalidad, sin penalización.',
  '<b>Tercera.</b> Si el deudor se atrasa, paga intereses por mora a la tasa máxima permitida y, a partir del día 11, los gastos de cobranza.',
  `<b>Cuarta.</b> El reglamento completo está en <a href="${SITE}/contrato">zudu.example/contrato</a>.`,
)}`;

const ADVICE = [
  ['Aún no podemos estudiar tu solicitud', 'Usa tu cuenta unos días más y vuelve a intentarlo.'],
  ['Te falta poco para tu préstamo', 'Completa estos pasos y vuelve a solicitarlo:'],
  [
    'Ya estamos estudiando tu perfil',
    'Te avisaremos cuando tengamos una respuesta. No tienes que hacer nada.',
  ],
];

const STEPS = [
  'Recibe dinero en tu cuenta al menos una vez al mes.',
  'Mantén actualizados tu celular y tu correo.',
];

/** For who may not apply yet; its page knows these classes. */
export function advice(status: number): string {
  const [title, text] = ADVICE[status] ?? [];
  if (!title) return '';
  const steps = STEPS.map(
    (step) =>
      `<div class="option"><div class="option--img"><img src="/assets/images/credit/credit-check-tip.svg" alt=""></div><div class="option--text">${step}</div></div>`,
  ).join('');
  return `<div class="content">
    <img class="zudu-logo" src="/assets/images/credit/logo-zudu-hz.svg" alt="Zudu">
    <div class="content__body">
      <div class="content__body--img"><img src="/assets/images/credit/image-credit-review.svg" alt=""></div>
      <h2 class="content__body--title">${title}</h2>
      <p class="content__body--desc">${text}</p>
      ${status === 1 ? `<div class="content__body--options">${steps}</div>` : ''}
    </div>
  </div>`;
}
