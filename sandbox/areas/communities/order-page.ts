import { html, type Page, plain, script } from '../../outside/html.ts';
import { dayIn } from '../../time.ts';

/** Deals end with the day, when it is the next one already in other parts of the world. */
const inAWeek = () => Date.parse(`${dayIn(7)}T23:59:00-05:00`) / 1000;

const PRODUCTS = [
  { productId: 501, productName: 'Licuadora', price: 120_000 },
  { productId: 502, productName: 'Morral escolar', price: 90_000, type: 'percent', discount: 15 },
  { productId: 503, productName: 'Curso de inglés', price: 500_000, type: 'coahorro', discount: 20 },
];

/** Where members order: it tells the application through the port that it gets from there. */
export const orderPage: Page = (query, { world }) => {
  const member = world.customers.find(({ id }) => id === query.get('uid'));
  const shop = world.communities.find(({ provider }) => String(provider) === query.get('provider'));
  if (!shop || !member?.vaults.some(({ id }) => id === shop.id))
    return html('Marketplace', '<p>Este enlace ya no sirve.</p>');
  const orders = PRODUCTS.map(({ type, discount, ...product }) => ({
    ...product,
    deal: type ? { type, discount, expiration: inAWeek() } : null,
    data: JSON.stringify({ pickupPlace: { id: 90 }, items: [product.productId] }),
  }));
  return html(
    'Marketplace',
    `<p>Productos para la comunidad ${plain(shop.name)}.</p>
    <form onsubmit="return false">
      ${orders.map(({ productName }, at) => `<button onclick="order(${at})">${productName}</button>`).join('\n')}
    </form>
    ${script(`
      const orders = ${JSON.stringify(orders)};
      let port;
      addEventListener('message', ({ ports }) => (port = ports[0] ?? port));
      const order = (at) => port.postMessage(JSON.stringify(orders[at]));
    `)}`,
  );
};
