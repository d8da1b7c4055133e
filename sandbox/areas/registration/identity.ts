import { randomUUID } from 'node:crypto';
import { type Call, type Operations, refuse } from '../../operations.ts';
import { CLOSE, html, type Page, plain, script } from '../../outside/html.ts';
import { need } from '../../personal-data.ts';
import type { IdentitySession } from './state.ts';

export const identityOperations: Operations = {
  'POST kycbiometric/session/create': ({ body }: Call<IdentitySession>, world) => {
    need(body, 'email', 'phonenumber');
    const { process_id, domain, document_type, email, phonenumber } = body;
    if (!['CC', 'TI'].includes(document_type) || domain !== 'tavlo://didit?')
      throw refuse(409, 'INVALID_DATA', 'Verificación|No podemos comenzarla.');
    const serial_id = randomUUID();
    world.identitySessions.push({
      serial_id,
      process_id,
      status: 'NOT_STARTED',
      domain,
      document_type,
      email,
      phonenumber,
    });
    return { serial_id, url: `/outside/identidad?serial_id=${serial_id}` };
  },

  'POST kycbiometric/session/get': (
    { body }: Call<{ serial_id?: string; phonenumber?: string }>,
    { identitySessions },
  ) => {
    const session = identitySessions.findLast(({ serial_id, phonenumber }) =>
      body.serial_id ? serial_id === body.serial_id : phonenumber === body.phonenumber,
    );
    if (!session) throw refuse(404, 'NOT_FOUND', 'Verificación|No hay una verificación.');
    const { person, ...known } = session;
    return { ...known, ...person };
  },
};

const ADULT = { birth: '1995-04-12', issued: '2013-05-02' };
const MINOR = { birth: '2011-03-08', issued: '2018-04-10' };

/** The identity provider: reads a document and sends the customer back by a link. */
export const identityPage: Page = (query, { world }) => {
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
      `<p>Volviendo a Tavlo…</p>${script(`parent.device.pages.at(-1).follow(${link})`)}`,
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
};
