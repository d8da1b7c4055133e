import { readFileSync } from 'node:fs';
import { ordinaryRegistrationPage } from '../areas/account/upgrade.ts';
import { bankPage } from '../areas/bank/bank-page.ts';
import { remittancePage } from '../areas/bank/remittance-page.ts';
import { holidaysOf } from '../areas/breb/holidays.ts';
import { mapService } from '../areas/cash/map/map-service.ts';
import { COMMUNITIES } from '../areas/communities/catalogue.ts';
import { cryptoPage } from '../areas/communities/crypto.ts';
import { DIAGNOSIS_PICTURES } from '../areas/communities/diagnosis.ts';
import { communityLogo } from '../areas/communities/logo.ts';
import { orderPage } from '../areas/communities/order-page.ts';
import { LANDING_PICTURES } from '../areas/home/store.ts';
import { identityPage } from '../areas/registration/identity.ts';
import { GOAL_CATEGORIES } from '../areas/savings/goal-categories.ts';
import { quibPicture } from '../areas/savings/quib-pictures.ts';
import { refuse } from '../operations.ts';
import type { Sandbox } from '../sandbox.ts';
import { botCheck } from './bot-check.ts';
import { controlPage } from './control.ts';
import { html, type Page } from './html.ts';

const article =
  (title: string, text: string): Page =>
  () =>
    html(title, `<p>${text}</p>`);

/** A picture that the backend keeps. */
function picture(name: string): Page {
  const drawing = readFileSync(new URL(`../../artwork/${name}.svg`, import.meta.url), 'utf8');
  return () => new Response(drawing, { headers: { 'content-type': 'image/svg+xml' } });
}

/** By their address below "/outside/". */
const pages: Record<string, Page> = {
  ayuda: article('Ayuda', 'Escríbenos a soporte@tavlo.example y te respondemos el mismo día.'),
  'politica-de-datos': article(
    'Política de tratamiento de datos personales',
    'Usamos tus datos para abrir y cuidar tu cuenta. Puedes pedir que los corrijamos o los borremos.',
  ),
  referidos: article(
    'Términos del programa de referidos',
    'Ganas por cada amigo que se registra con tu código y hace su primer depósito.',
  ),
  terminos: article('Términos y condiciones', 'Estas son las reglas de uso de tu cuenta Tavlo.'),
  contrato: article(
    'Contrato de depósito de bajo monto',
    'Tavlo guarda tu dinero y te lo entrega cuando lo pidas.',
  ),
  'reglamento-tarjeta': article(
    'Reglamento de la tarjeta débito Tavlo',
    'Estas son las reglas de uso de tu tarjeta débito.',
  ),
  tarifas: article('Tarifas', 'Aquí ves lo que cuesta cada servicio.'),
  'educacion-financiera': article('Educación financiera', 'No compartas el PIN ni los datos de tu tarjeta.'),
  sitio: article('Tavlo', 'Ahorro con propósito.'),
  'sitio/personas/terminos-y-condiciones/': article(
    'Términos y condiciones de Bre-B',
    'Estas son las reglas para recibir y enviar dinero con llaves.',
  ),
  'sitio/personas/politica-de-uso-y-proteccion-de-datos/': article(
    'Aviso de privacidad',
    'Compartimos tus llaves con las demás entidades para que te encuentren.',
  ),
  prestamista: article(
    'Zudu',
    'Así solicitas tu préstamo en papel: descarga el formulario y envíalo firmado.',
  ),
  correo: (query) => html('Correo nuevo', `<p>Para: ${query.get('para')}</p>`),
  tienda: article('Tavlo en la tienda de aplicaciones', 'Hay una versión nueva de Tavlo.'),
  identidad: identityPage,
  banco: bankPage,
  remesas: remittancePage,
  mercado: orderPage,
  'registro-ordinario': ordinaryRegistrationPage,

  cripto: cryptoPage,

  aliado: () =>
    html(
      'Página del aliado',
      `<p>Aquí terminas tu registro con el aliado.</p>
      <form onsubmit="parent.postMessage({ detail: { finished: true } }, '*'); return false"><button>Terminar</button></form>`,
    ),

  'bot-check.js': botCheck,
  /** Tells a phone its public address. */
  ip: () => Response.json({ ip: '190.24.10.20' }),
  'gateway/transfer/v1/bankList': () =>
    Response.json([
      { code: '1007', name: 'BANCO ANDINO' },
      { code: '1051', name: 'BANCO CORDILLERA' },
    ]),

  ...Object.fromEntries(
    Array.from({ length: 20 }, (_, index) => 2020 + index).map((year) => [
      `festivos/api/v3/PublicHolidays/${year}/CO`,
      () => Response.json(holidaysOf(year)),
    ]),
  ),
  ...Object.fromEntries(LANDING_PICTURES.map((name) => [`tienda/${name}.svg`, picture(name)])),
  ...Object.fromEntries(GOAL_CATEGORIES.map((one) => [`metas/${one.picture}.svg`, picture(one.picture)])),

  ...Object.fromEntries(DIAGNOSIS_PICTURES.map((name) => [`diagnostico/${name}.svg`, picture(name)])),
  ...Object.fromEntries(COMMUNITIES.map((one) => [`comunidades/${one.id}.svg`, communityLogo(one)])),

  control: controlPage,
};

export function outsidePage(pathname: string, query: URLSearchParams, sandbox: Sandbox): Response {
  const address = pathname.replace('/outside/', '');
  if (address.startsWith('mapa/')) return mapService(address);
  const answer = pages[address]?.(query, sandbox) ?? quibPicture(address, sandbox.world.customers);
  if (answer) return answer;
  sandbox.faults.push(`${pathname} is unknown to the sandbox`);
  return refuse(404, 'NOT_FOUND', `${pathname} no existe`);
}
