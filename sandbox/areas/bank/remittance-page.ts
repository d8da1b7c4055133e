import { nameOf } from '../../ledger.ts';
import { html, type Page, plain } from '../../outside/html.ts';
import { remittanceData } from './state.ts';

/** Where the remittance partner registers a customer; it opens in the phone's own browser. */
export const remittancePage: Page = (query, { world }) => {
  const customer = world.customers.find(({ id }) => id === query.get('cliente'));
  if (!customer) return html('Remesas', '<p>Este registro no existe.</p>');
  if (query.has('listo'))
    customer.remittances = remittanceData({
      name: nameOf(customer),
      dni: customer.document.number,
      cell_phone: customer.phone,
    });
  return html(
    'Remesas',
    customer.remittances
      ? '<p>Ya puedes recibir dinero del exterior. Vuelve a Tavlo.</p>'
      : `<p>${plain(nameOf(customer))}, confirma tu registro.</p>
        <form><input type="hidden" name="cliente" value="${customer.id}"><button name="listo">Confirmar</button></form>`,
  );
};
