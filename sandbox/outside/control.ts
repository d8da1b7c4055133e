import { answerTopUp } from '../areas/bank/top-ups.ts';
import { endTransfers } from '../areas/breb/transfers.ts';
import { askAtPoint } from '../areas/cash/point-codes.ts';
import type { PointRequest } from '../areas/cash/state.ts';
import { payOut } from '../areas/cash/withdrawal-codes.ts';
import type { Lender } from '../areas/loans/state.ts';
import { refuse } from '../operations.ts';
import type { Mishap, Sandbox } from '../sandbox.ts';
import { html, plain } from './html.ts';

const rows = (lines: unknown[][]) =>
  `<table>${lines.map((cells) => `<tr>${cells.map((cell) => `<td>${plain(cell)}</td>`).join('')}</tr>`).join('')}</table>`;

const MISHAPS: Record<string, (query: URLSearchParams) => Mishap> = {
  rechazada: (query) => ({
    answer: refuse(Number(query.get('status')), query.get('code') ?? '', query.get('message') ?? ''),
  }),
  lenta: () => ({ delay: 8000 }),
  'perdida antes': () => ({ lost: 'before' }),
  'perdida después': () => ({ lost: 'after' }),
};

const ACTIONS: Record<string, (query: URLSearchParams, sandbox: Sandbox) => void> = {
  reiniciar: (_query, sandbox) => sandbox.reset(),
  adelantar: (query, sandbox) => sandbox.pass(Number(query.get('minutos'))),
  'entregar efectivo': (_query, { world }) => world.customers.forEach((me) => payOut(me, world)),
  'terminar transferencias': (_query, { world }) => endTransfers(world),
  'aprobar recargas': (_query, { world }) =>
    world.customers.forEach((me) => me.topUps.forEach((one) => answerTopUp(world, me, one, 'approved'))),
  'pedir en un punto': (query, { world }) => {
    const kind = (query.get('para') ?? 'withdrawal') as PointRequest['kind'];
    askAtPoint(world, { kind, point: 'Tienda Doña Rosa', amount: Number(query.get('valor')) });
  },
  'estudiar préstamos': (query, { world }) =>
    world.customers.forEach(({ lender }) => {
      lender.prefilter = Number(query.get('respuesta')) as Lender['prefilter'];
    }),
  'próxima respuesta': (query, sandbox) =>
    sandbox.next(query.get('path') ?? '', MISHAPS[query.get('suerte') ?? '']?.(query) ?? {}),
};

/** For a developer of `npm start`: what the simulated world knows, and a hand on it. */
export function controlPage(query: URLSearchParams, sandbox: Sandbox): Response {
  const action = ACTIONS[query.get('accion') ?? ''];
  if (action) {
    action(query, sandbox);
    // Reloading the page must not repeat it.
    return new Response(null, { status: 303, headers: { location: '/outside/control' } });
  }

  const { world, calls } = sandbox;
  const time = (moment: number) =>
    new Date(moment).toLocaleTimeString('es-CO', { timeZone: 'America/Bogota' });
  return html(
    'Mundo simulado',
    `<p>Son las ${time(world.now())}</p>
    <form><button name="accion" value="reiniciar" class="soft">Reiniciar todo</button></form>
    <form>
      <label>Minutos<input name="minutos" type="number" value="15"></label>
      <button name="accion" value="adelantar" class="soft">Adelantar el reloj</button>
    </form>

    <h2>Próxima respuesta</h2>
    <form>
      <label>Ruta<input name="path" value="money/send" list="paths"></label>
      <datalist id="paths">${[...new Set(calls.map(({ path }) => path))].map((path) => `<option>${plain(path)}`).join('')}</datalist>
      <label>Será<select name="suerte">${Object.keys(MISHAPS)
        .map((name) => `<option>${name}`)
        .join('')}</select></label>
      <label>Estado del rechazo<input name="status" type="number" value="409"></label>
      <label>Código<input name="code" value="EXCEED_TOPS"></label>
      <label>Mensaje<input name="message" value="Hay un problema|Intenta más tarde."></label>
      <button name="accion" value="próxima respuesta" class="soft">Preparar</button>
    </form>

    <h2>Clientes</h2>
    ${rows(world.customers.map(({ phone, pin, names, balance, lockedUntil, imei }) => [phone, `PIN ${pin}`, names, balance, lockedUntil > world.now() ? 'bloqueado' : imei]))}

    <h2>Recargas desde un banco</h2>
    <form><button name="accion" value="aprobar recargas" class="soft">Aprobar las pendientes</button></form>

    <h2>Préstamos</h2>
    <form>
      <label>Respuesta del primer estudio<select name="respuesta">
        <option value="4">Sigue con el formulario
        <option value="0">Sin estudio
        <option value="1">No cumple todavía
        <option value="2">En estudio
        <option value="3">Rechazado
      </select></label>
      <button name="accion" value="estudiar préstamos" class="soft">Responder así</button>
    </form>

    <h2>Efectivo</h2>
    <form><button name="accion" value="entregar efectivo" class="soft">Entregar el efectivo de los códigos vivos</button></form>
    <form>
      <label>Para<select name="para">
        <option value="withdrawal">un retiro<option value="merchant">un comercio<option value="payment">un pago
      </select></label>
      <label>Valor<input name="valor" type="number" value="50000"></label>
      <button name="accion" value="pedir en un punto" class="soft">Pedir en un punto</button>
    </form>
    ${rows(Object.entries(world.pointRequests).map(([code, { kind, amount, sequence }]) => [code, kind, amount, sequence ? 'pagado' : '']))}

    <h2>Bre-B</h2>
    <form><button name="accion" value="terminar transferencias" class="soft">Terminar las transferencias en proceso</button></form>

    <h2>Códigos enviados</h2>
    ${rows(world.codes.toReversed().map(({ date, phone, purpose, code }) => [time(date), phone, purpose, code]))}

    <h2>Llamadas</h2>
    ${rows(calls.toReversed().map(({ path, body }) => [path, JSON.stringify(body)]))}`,
  );
}
