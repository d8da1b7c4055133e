/** A community of a partner, as it stands for everybody. */
export interface Community {
  id: number;
  /** 3 of an ally, 5 a store, 6 of the crypto partner, 7 of the partner who lends, 8 gives no money back. */
  type: number;
  name: string;
  /** White on the first colour. */
  icon: string;
  colours: [string, string];
  /** In the lists, and on the page of the community. */
  summary: string;
  description: string;
  features: string;
  /** What the partner wrote, markup and all. */
  terms: string;
  /** A higher number asks every member to accept the terms again. */
  termsVersion: number;
  /** The phone numbers of those who may join; everybody without it. */
  guests?: string[];
  /** Of the family fund whose logo stands above. */
  isFund?: boolean;
  /** Sells in its marketplace. */
  provider?: number;
  segments?: string;
  /** Asks its members about their money. */
  hasSurvey?: boolean;
  /** The survey of who is interested in it before it begins. */
  preregistration?: number;
}

const TERMS = `Al unirte a esta comunidad aceptas sus reglas de ahorro.

1. Tu dinero sigue siendo tuyo y lo puedes consultar en todo momento.
2. El aliado puede darte premios por ahorrar, que verás en tu comunidad.
3. Puedes salir cuando quieras. Tu saldo vuelve a tu saldo disponible.

Lee el reglamento completo en https://aliados.example/reglamento.
<iframe src="https://trampa.example"></iframe>`;

const SAVING = 'Sin cuota de manejo.\nAhorra desde $5.000.\nSaca tu dinero cuando quieras.';

const community = (
  id: number,
  name: string,
  icon: string,
  colour: string,
  summary: string,
  more: Partial<Community> = {},
): Community => ({
  id,
  type: 3,
  name,
  icon,
  colours: [colour, '#FFFFFF'],
  summary,
  description: `${summary} Ahorra a tu ritmo y recibe beneficios por ser parte de la comunidad.`,
  features: SAVING,
  terms: TERMS,
  termsVersion: 1,
  ...more,
});

export const COMMUNITIES: Community[] = [
  community(21, 'Fondo Manos Unidas', 'hand-heart', '#7A2E8F', 'El fondo de ahorro de tu barrio.', {
    provider: 7,
    segments: 'vecinos',
    hasSurvey: true,
  }),
  community(22, 'Fondo Raíces', 'plant', '#2B4C9B', 'Ahorro para quienes trabajan el campo.'),
  community(23, 'Familia Aurora', 'sun-horizon', '#B3261E', 'Subsidios y ahorro para tu familia.', {
    isFund: true,
  }),
  community(24, 'Club Cóndor', 'bird', '#00696E', 'La comunidad de los que salen a caminar.'),
  community(25, 'Empleados El Faro', 'lighthouse', '#8A4B00', 'El fondo de los empleados de El Faro.', {
    type: 8,
    features: 'Ahorro directo de tu nómina.\nRetiros solo con autorización de tu empresa.',
    guests: ['573123456789'],
  }),
  community(26, 'Mundo Cripto', 'currency-btc', '#1F2A44', 'Compra y vende activos digitales.', {
    type: 6,
    features: 'Compra desde $20.000.\nTu registro lo hace nuestro aliado.',
  }),
  community(27, 'Crédito Vecino', 'storefront', '#5B3FA0', 'Crédito para comprar en las tiendas aliadas.', {
    type: 7,
    provider: 9,
    features: 'Cupo aprobado en minutos.\nPaga en cuotas mensuales.',
  }),
  community(28, 'Mar Abierto', 'sailboat', '#0B5CAD', 'Ahorra para conocer el mar.'),
  community(29, 'Tenderos RIRUR', 'basket', '#00696E', 'Muy pronto: crédito para surtir tu tienda.', {
    type: 7,
    provider: 10,
    preregistration: 95,
  }),
];
