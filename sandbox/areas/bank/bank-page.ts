import { pesos } from '../../ledger.ts';
import { CLOSE, html, type Page, plain } from '../../outside/html.ts';
import { answerTopUp } from './top-ups.ts';

/** The bank of a top-up: the money arrives when the customer approves it there. */
export const bankPage: Page = (query, { world }) => {
  const id = query.get('recarga');
  const customer = world.customers.find(({ topUps }) => topUps.some((topUp) => topUp.id === id));
  const topUp = customer?.topUps.find((one) => one.id === id);
  if (!customer || !topUp) return html('Banco Andino', '<p>Este pago no existe.</p>');

  const amount = Number(query.get('valor'));
  if (topUp.state === 'begun' && amount > 0) Object.assign(topUp, { amount, state: 'pending' });
  if (topUp.state === 'begun')
    return html(
      'Banco Andino',
      `<form>
        <input type="hidden" name="recarga" value="${plain(id)}">
        <label>¿Cuánto quieres recargar? <input name="valor" type="number" min="1" required></label>
        <button>Continuar</button>
      </form>`,
    );

  const outcome = query.get('resultado');
  if (outcome) answerTopUp(world, customer, topUp, outcome === 'aprobar' ? 'approved' : 'rejected');
  if (topUp.state !== 'pending')
    return html(
      'Banco Andino',
      `<p>Pago ${topUp.state === 'approved' ? 'aprobado' : 'rechazado'}.</p>
      <form onsubmit="mobileApp.postMessage({ detail: { finished: true } }); return false"><button>Volver al comercio</button></form>`,
    );
  return html(
    'Banco Andino',
    `<p>Vas a pagar <strong>${pesos(topUp.amount)}</strong> a Tavlo.</p>
    <form>
      <input type="hidden" name="recarga" value="${plain(id)}">
      <button name="resultado" value="aprobar">Aprobar</button>
      <button name="resultado" value="rechazar" class="soft">Rechazar</button>
      <button type="button" class="soft" onclick="${CLOSE}">Dejar pendiente</button>
    </form>`,
  );
};
