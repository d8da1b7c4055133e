import type { FeedTemplate } from '../feed-templates';

const COLOURS = {
  in: 'text-success',
  out: 'text-danger',
  refused: 'text-danger line-through',
  pending: 'text-warning',
};

const text = (before: string, colour: keyof typeof COLOURS, after = '%date%', amount = '$ %value%') =>
  `${before} <span class="number ${COLOURS[colour]}">${amount}</span> ${after}`;

const picture = (name: string) => `assets/images/${name}`;
const quib = { action: 'page', where: 'quib' } as const;
const popup = { action: 'popup' } as const;
const user = { user: true } as const;
const place = { place: 'place_name' } as const;
const ORIGIN = 'origin_user_phonenumber';
const DESTINATION = 'destination_user_phonenumber';
const ACCOUNT = 'Cuenta bancaria ************* %account_last_digits%';
const QUIZ = picture('comunidades/diagnostico/inicio-diagnostico.png');

type Row = [types: number[], title: string, description?: string, image?: string, more?: FeedTemplate];

/** What can happen in an account, by the numbers that the backend gives it. */
export const HOME: readonly Row[] = [
  [[1], ORIGIN, text('te envió', 'in'), undefined, { ...popup, ...user }],
  [[2], DESTINATION, text('recibió', 'out'), undefined, { ...popup, ...user }],
  [[3], ACCOUNT, text('te envió', 'in'), 'bank_url', popup],
  [[4], DESTINATION, text('rechazó tu solicitud por', 'refused'), undefined, user],
  [[5], ORIGIN, text('te solicitó y rechazaste', 'refused'), undefined, user],
  [[6], 'place_name', text('depositaste', 'in'), picture('feed_deposito_1.svg'), popup],
  [[7], 'place_name', text('depositaste', 'in'), picture('feed_deposito_2.svg'), popup],
  [[8], 'place_name', text('recibiste de cambio', 'in'), picture('feed_cambio_1.svg'), popup],
  [[9], 'Tarjeta de crédito Mastercard', text('abonaste', 'in'), picture('feed_tarjeta_1.svg'), popup],
  [[10], 'place_name', text('recibió un pago por', 'out'), picture('feed_pago_1.svg'), popup],
  [[11], 'bank_name', text('pagaste', 'out'), picture('feed_tarjeta_2.svg'), popup],
  [[12], 'place_name', text('retiraste en efectivo', 'out'), picture('feed_pago_2.svg'), popup],
  [[13], ACCOUNT, text('recibió', 'out'), 'bank_url', popup],
  [
    [14],
    'Nuevos accesorios para tu marrano',
    '¡Estrena tus nuevos accesorios ahora!',
    picture('feed_regalo_1.svg'),
    { action: 'page', where: 'quib-custom' },
  ],
  [[15], 'Nueva misión disponible', 'mission_name', picture('feed_punto_1.svg'), quib],
  [
    [16],
    'mission_name',
    '¡Solo te faltan <b>%mission_percentage_left%%</b> para cumplir tu misión y sumar <b>%mission_prize%pts</b>!',
    undefined,
    { ...quib, porcent: 'mission_percentage_left' },
  ],
  [[17], '¡Felicitaciones, misión cumplida!', 'mission_name', picture('feed_copa_1.svg'), quib],
  [
    [18],
    '¡Felicitaciones! Subiste de nivel',
    'Llegaste a nivel <b>%level_acquired%</b>',
    picture('feed_meta_1.svg'),
    quib,
  ],
  [
    [19],
    'Puntos extra por ser un gran ahorrador',
    'Ganaste <b>%points_gained%Pts</b> puntos por tus ahorros durante la última semana',
    picture('feed_arriba_1.svg'),
    quib,
  ],
  [
    [20],
    'Puntos totales en %month%',
    'Este mes sumaste <b>%points_gained%Pts</b>',
    picture('feed_total_1.svg'),
    quib,
  ],
  [
    [21],
    '¡Te falta poco para subir de nivel!',
    '¡Ánimo! Solo te faltan <b>%points_left%pts</b> para subir de nivel',
    picture('feed_meta_2.svg'),
    { ...quib, dontShowPts: true },
  ],
  [
    [22],
    '¡Si continúas ahorrando <b>$ %average_daily_save%</b> diariamente, cumplirás tu meta "<b>%goal_name%</b>" en %scheduled_goal_accomplishment% días!',
    undefined,
    undefined,
    { action: 'page', where: 'goals', porcent: 'goal_percentage' },
  ],
  [
    [23],
    '¡Felicitaciones, cumpliste tu meta!',
    'goal_name',
    undefined,
    { action: 'page', where: 'goals', max: 100 },
  ],
  [[24], 'Nuevo Quib disponible', 'place_name', picture('maps-QUIB.svg'), { action: 'page', where: 'maps' }],
  [
    [25],
    'Nuevo aliado Tavlo',
    'place_name',
    picture('maps-CORRESPONSAL_QUIB.svg'),
    { action: 'page', where: 'maps' },
  ],
  [[26], 'Redimiste "%prize_name%"', undefined, 'prize_url', quib],
  [
    [27],
    DESTINATION,
    text('recibió cambio por', 'out'),
    undefined,
    { ...popup, ...user, ...place, no_subject: true },
  ],
  [
    [28],
    'place_name',
    text('te envió cambio por', 'in'),
    picture('TavloComer.svg'),
    { ...popup, no_subject: true },
  ],
  [[29], DESTINATION, text('recibió un pago por', 'out'), undefined, { ...popup, ...user, ...place }],
  [[30], ORIGIN, text('te hizo un pago por', 'in'), undefined, { ...popup, ...user, ...place }],
  [[31, 33], 'place_name', text('se realizo un pago por', 'out'), picture('TavloComer.svg'), popup],
  [
    [32, 34],
    '¡Ganaste un premio!',
    text('Te obsequiamos', 'in', 'por %subject%', '$%value%'),
    picture('Referidos_home.svg'),
    { ...popup, no_subject: true },
  ],
  [
    [35],
    'Recarga via PSE',
    text('Se realizo una recarga via PSE por un valor de', 'in', '%date%', '$%value%'),
    picture('pse/LOGO_PSE.png'),
    popup,
  ],
  [
    [36],
    'place_name',
    text('Te dio un premio por', 'in', '%date%', '$%value%'),
    picture('premio_icon.png'),
    popup,
  ],
  [[39], 'place_name', text('Te envío', 'in', '%date%', '$%value%'), 'vault_icon', popup],
  [
    [40],
    'Pago tarjeta VISA débito digital',
    text('pagaste', 'out', 'en %place_name% %date%'),
    picture('visa/feed_digital.png'),
    popup,
  ],
  [
    [37, 41],
    'Pago tarjeta VISA débito física',
    text('pagaste', 'out', 'en %place_name% %date%'),
    picture('visa/feed_physic.png'),
    popup,
  ],
  [
    [38, 42],
    'place_name',
    text('Hiciste una compra en el Marketplace %place_name% por un valor de', 'out'),
    picture('TavloComer.svg'),
    popup,
  ],
  [
    [43],
    'Pago Costo de envío tarjeta VISA Débito Física',
    text('pagaste', 'out', 'a Tavlo %date%'),
    picture('visa/feed_pay_physic.png'),
    popup,
  ],
  [
    [44],
    'Ajuste débito',
    text('pagaste', 'out', 'en %place_name% %date%'),
    picture('visa/feed_physic.png'),
    popup,
  ],
  [
    [45],
    'Ajuste préstamo',
    text('te devolvieron', 'in', 'en %place_name% %date%'),
    picture('visa/feed_physic.png'),
    popup,
  ],
  [
    [46],
    'Ajuste débito',
    text('pagaste', 'out', 'en %place_name% %date%'),
    picture('visa/feed_digital.png'),
    popup,
  ],
  [
    [47],
    'Ajuste préstamo',
    text('te devolvieron', 'in', 'en %place_name% %date%'),
    picture('visa/feed_digital.png'),
    popup,
  ],
  [
    [48],
    'place_name',
    text('Te hizo un abono por un valor de', 'out', 'por disfrutar tu meta de coahorro %date%'),
    picture('abono.svg'),
    popup,
  ],
  [[49], '%survey_name%', 'survey_message', QUIZ],
  [
    [50],
    '%survey_name%',
    'Haz ganado <span class="number">%points_gained%</span> puntos por completar el módulo <b>%module_name%</b>',
    QUIZ,
  ],
  [[51], 'Nota préstamo', text('Te acreditamos', 'in'), picture('remesa/nota_credito.png'), popup],
  [[52], 'Nota débito', text('Te debitamos', 'out'), picture('remesa/nota_debito.png'), popup],
  [[53], 'Recibiste una remesa', text('Por un valor de', 'in'), picture('remesa/remesa.png'), popup],
  [
    [54],
    'Compra de criptoactivo',
    text('en la comunidad %place_name% por', 'out'),
    picture('remesa/compra_crypto.png'),
    popup,
  ],
  [
    [55],
    'Venta de criptoactivo',
    text('en la comunidad %place_name% por', 'in'),
    picture('remesa/venta_crypto.png'),
    popup,
  ],
];

/** Requests for money: of the customer, and to the customer. */
export const NEWS: readonly Row[] = [
  [[1], 'phone_number', text('recibió tu solicitud por', 'pending', '%date%', '$ %amount%'), undefined, user],
  [[2], 'phone_number', text('te solicitó', 'pending', '%date%', '$ %amount%'), undefined, user],
];
