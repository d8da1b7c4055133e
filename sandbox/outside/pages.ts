import { readFileSync } from 'node:fs';
import { move, purseOf, record } from '../ledger.ts';
import { refuse } from '../operations.ts';
import type { Sandbox } from '../sandbox.ts';
import type { IdentitySession } from '../world.ts';
import { controlPage } from './control.ts';
import { html, plain, script } from './html.ts';

type Page = (query: URLSearchParams, sandbox: Sandbox) => Response;

const article =
  (title: string, text: string): Page =>
  () =>
    html(title, `<p>${text}</p>`);

const QUIB = readFileSync(new URL('../../artwork/quib-front.svg', import.meta.url), 'utf8');

const CLOSE = 'parent.device?.pages.at(-1)?.close()';

/** By their address below "/outside/". */
const pages: Record<string, Page> = {
  ayuda: article('Ayuda', 'Escríbenos a soporte@tavlo.example y te respondemos el mismo día.'),
  'politica-de-datos': article(
    'Política de tratamiento de datos personales',
    'Usamos tus datos para abrir y cuidar tu cuenta. Puedes pedir que los corrijamos o los borremos.',
  ),
  terminos: article('Términos y condiciones', 'Estas son las reglas de uso de tu cuenta Tavlo.'),
  contrato: article(
    'Contrato de depósito de bajo monto',
    'Tavlo guarda tu dinero y te lo entrega cuando lo pidas.',
  ),
  sitio: article('Tavlo', 'Ahorro con propósito.'),
  tienda: article('Tavlo en la tienda de aplicaciones', 'Hay una versión nueva de Tavlo.'),
  identidad: identityPage,
  banco: bankPage,

  aliado: () =>
    html(
      'Página del aliado',
      `<p>Aquí terminas tu registro con el aliado.</p>
      <form onsubmit="parent.postMessage({ detail: { finished: true } }, '*'); return false"><button>Terminar</button></form>`,
    ),

  /** Tells a phone its public address. */
  ip: () => Response.json({ ip: '190.24.10.20' }),
  'gateway/transfer/v1/bankList': () =>
    Response.json([
      { code: '1007', name: 'BANCO ANDINO' },
      { code: '1051', name: 'BANCO CORDILLERA' },
    ]),

  /** The customer's piggy, drawn by the backend. */
  'quib.svg': () => new Response(QUIB, { headers: { 'content-type': 'image/svg+xml' } }),

  control: controlPage,
};

export function outsidePage(pathname: string, query: URLSearchParams, sandbox: Sandbox): Response {
  const page = pages[pathname.replace('/outside/', '')];
  return page?.(query, sandbox) ?? refuse(404, 'NOT_FOUND', `${pathname} no existe`);
}

const ADULT = { birth: '1995-04-12', issued: '2013-05-02' };
const MINOR = { birth: '2011-03-08', issued: '2018-04-10' };

/** The identity provider: reads a document and sends the customer back by a link. */
function identityPage(query: URLSearchParams, { world }: Sandbox): Response {
  const session = world.identitySessions.find(({ serial_id }) => serial_id === query.get('serial_id'));
  if (!session) return html('Verificación de identidad', '<p>Esta verificación no existe.</p>');

  const { serial_id, status, ...person } = Object.fromEntries(query);
  if (status) {
    session.status = status as IdentitySession['status'];
    if (status === 'APPROVED') session.person = person;
  }
  if (!['NOT_STARTED', 'IN_PROGRESS'].includes(session.status)) {
    const link = JSON.stringify(`${session.domain}serial_id=${serial_id}`);
    return html(
      'Verificación de identidad',
      `<p>Volviendo a Tavlo…</p>${script(`parent.device.open(${link})`)}`,
    );
  }

  session.status = 'IN_PROGRESS';
  const { birth, issued } = session.document_type === 'CC' ? ADULT : MINOR;
  const field = (name: string, label: string, value: string) =>
    `<label>${label}<input name="${name}" value="${plain(value)}"></label>`;
  return html(
    'Verificación de identidad',
    `<form>
      <input type="hidden" name="serial_id" value="${plain(serial_id)}">
      ${field('first_name', 'Nombres', 'VALENTINA')}
      ${field('last_name', 'Apellidos', 'RUIZ MORA')}
      ${field('document_number', 'Documento', `11${session.phonenumber.slice(-8)}`)}
      ${field('date_of_birth', 'Fecha de nacimiento', birth)}
      ${field('date_of_issue', 'Fecha de expedición', issued)}
      ${field('gender', 'Sexo (M o F)', 'F')}
      <button name="status" value="APPROVED">Aprobar</button>
      <button name="status" value="IN_REVIEW" class="soft">Dejar en revisión</button>
      <button name="status" value="DECLINED" class="soft">Rechazar</button>
      <button type="button" class="soft" onclick="${CLOSE}">Salir sin terminar</button>
    </form>`,
  );
}

/** The bank of a top-up: the money arrives when the customer approves it there. */
function bankPage(query: URLSearchParams, { world }: Sandbox): Response {
  const id = query.get('recarga');
  const customer = world.customers.find(({ topUps }) => topUps.some((topUp) => topUp.id === id));
  const topUp = customer?.topUps.find((one) => one.id === id);
  if (!customer || !topUp) return html('Banco Andino', '<p>Este pago no existe.</p>');

  const outcome = query.get('resultado');
  if (topUp.state === 'pending' && outcome) {
    topUp.state = outcome === 'aprobar' ? 'approved' : 'rejected';
    if (topUp.state === 'approved') {
      move(topUp.amount, { to: purseOf(customer, topUp.vault) });
      record(world, customer, {
        operation: 31,
        sign: '+',
        amount: topUp.amount,
        title: 'Depósito PSE APP',
        party: 'Banco Andino',
        vault: topUp.vault,
      });
    }
  }
  if (topUp.state !== 'pending')
    return html(
      'Banco Andino',
      `<p>Pago ${topUp.state === 'approved' ? 'aprobado' : 'rechazado'}.</p>
      <form onsubmit="parent.postMessage({ detail: { finished: true } }, '*'); return false"><button>Volver al comercio</button></form>`,
    );
  return html(
    'Banco Andino',
    `<p>Vas a pagar <strong>$${topUp.amount.toLocaleString('es-CO')}</strong> a Tavlo.</p>
    <form>
      <input type="hidden" name="recarga" value="${plain(id)}">
      <button name="resultado" value="aprobar">Aprobar</button>
      <button name="resultado" value="rechazar" class="soft">Rechazar</button>
      <button type="button" class="soft" onclick="${CLOSE}">Dejar pendiente</button>
    </form>`,
  );
}
