import type { TapEvents } from '@core/device/tracker';
import { type Page, to } from '@core/navigation/page';
import { RECEIVING_DATA } from '@core/navigation/pages/bank';
import { MAPS, POINT_CODE } from '@core/navigation/pages/cash';
import { COMMUNITIES, CRYPTO } from '@core/navigation/pages/communities';
import { STORE } from '@core/navigation/pages/home';
import { GOALS, QUIB } from '@core/navigation/pages/savings';
import type { Openers } from '../openers';

export interface MenuEvents extends TapEvents {
  /** The `Type` of the event "Select transactions". */
  transaction?: string;
}

/** A tap leads to a page, or through one of the openers. */
export type MenuTarget = { events: MenuEvents } & (
  { page: Page; given?: object; isRoot?: boolean } | { open: (openers: Openers) => Promise<void> }
);

export type MenuEntry = MenuTarget & {
  id?: string;
  title: string;
  description: string;
  icon: string;
  /** The sheet stays while the backend is asked, and for who turns back: the next page takes it away. */
  asksFirst?: true;
};

const ICONS = 'assets/icon/dashboard/menu-bottom';

export const TAKE_MONEY_OUT: readonly MenuEntry[] = [
  {
    id: 'TakeOutMoneyDivSendMoney',
    title: 'Enviar',
    description: 'A otra cuenta tavlo',
    icon: `${ICONS}/enviar.svg`,
    open: (openers) => openers.openRecipientList('send'),
    events: { transaction: 'Sent', analytics: 'Select_Sent_P2P' },
  },
  {
    id: 'TakeOutMoneyDivTransactions',
    title: 'Transferencia',
    description: 'A cuenta de otro banco',
    icon: `${ICONS}/transferencia.svg`,
    open: (openers) => openers.openBankTransfer(),
    events: { social: 'Bank Transfer', transaction: 'Transfer', analytics: 'Select_Transfer' },
  },
  {
    id: 'TakeOutMoneyDivPay',
    title: 'Pagar',
    description: 'En un comercio aliado',
    icon: `${ICONS}/comprar.svg`,
    ...to(POINT_CODE, { reference: 'retipago' }),
    events: { transaction: 'Pay_commercial', analytics: 'Select_Pay_Commercial' },
  },
  {
    id: 'TakeOutMoneyDivWithdrawal',
    title: 'Retirar',
    description: 'En un corresponsal tavlo',
    icon: `${ICONS}/Retirar_Icon.svg`,
    open: (openers) => openers.openWithdrawal(),
    asksFirst: true,
    events: { transaction: 'Withdraw', analytics: 'Select_Withdrawal_Corresponsal' },
  },
];

export const PUT_MONEY_IN: readonly MenuEntry[] = [
  {
    title: 'Solicitar',
    description: 'A otra cuenta tavlo',
    icon: `${ICONS}/solicitar.svg`,
    open: (openers) => openers.openRecipientList('new-request'),
    events: { transaction: 'Solicit_P2P', analytics: 'Select_Solicit_P2P' },
  },
  {
    title: 'Recargar',
    description: 'Por PSE',
    icon: `${ICONS}/logo-pse@2x.png`,
    open: (openers) => openers.openTopUps(),
    asksFirst: true,
    events: { transaction: 'PSE', analytics: 'Select_Deposit_PSE' },
  },
  {
    title: 'Transferencias',
    description: 'Desde otro banco',
    icon: `${ICONS}/sacar-comprar.svg`,
    page: RECEIVING_DATA,
    events: { transaction: 'Solicit_ACH', analytics: 'Select_Solicit_ACH' },
  },
  {
    title: 'Depositar',
    description: 'En corresponsal',
    icon: `${ICONS}/depositar.svg`,
    ...to(MAPS, {
      QUIB: false,
      CORRESPONSAL_QUIB: true,
      COMERCIO_ALIADO: false,
      ALIADO_PERSONA_NATURAL: false,
    }),
    isRoot: true,
    events: { transaction: 'Deposit_Correspondant_info', analytics: 'Select_Deposit_Correspondant_Info' },
  },
  {
    title: 'Depositar',
    description: 'En un Quib',
    icon: `${ICONS}/depositar.svg`,
    ...to(MAPS, {
      QUIB: true,
      CORRESPONSAL_QUIB: false,
      COMERCIO_ALIADO: false,
      ALIADO_PERSONA_NATURAL: false,
      QUIB_VISA: true,
    }),
    isRoot: true,
    events: { transaction: 'Deposit_Quib_map', analytics: 'Select_Deposit_Quib_Map' },
  },
];

export const MAIN_MENU: readonly MenuEntry[] = [
  {
    id: 'MenuDivQuib',
    title: 'Mi marrano',
    description:
      'A medida que ahorras y cumples misiones, tu experiencia en Tavlo cambia. Acumula puntos, redime premios y dale un toque personal a tu marrano.',
    icon: `${ICONS}/Quibsombra.svg`,
    page: QUIB,
    isRoot: true,
    events: { analytics: 'Select_My_Quib_Menu' },
  },
  {
    id: 'MenuDivVisa',
    title: 'Tarjeta Visa',
    description:
      'Maneja tu tarjeta de débito Tavlo Visa para que puedas disfrutar tus ahorros en comercios físicos o virtuales.',
    icon: `${ICONS}/tarjetas_menu.svg`,
    open: (openers) => openers.openCardHome(() => openers.offerCard()),
    events: { analytics: 'Select_Card_Menu' },
  },
  {
    id: 'MenuDivTienda',
    title: 'Tienda',
    description:
      'Descubre todos los servicios  que te ofrece Tienda Tavlo (seguros, pago de facturas, recargas móviles, compra suscripciones).',
    icon: 'assets/images/bazar/bazar_logo.svg',
    page: STORE,
    events: {
      analytics: 'Select_Store_Menu',
      engagement: 'Select Store Menu',
      social: 'Select_Store_Menu',
    },
  },
  {
    id: 'MenuDivRemesa',
    title: 'Remesas',
    description: 'Recibe dinero del exterior directamente a tu cuenta Tavlo de manera fácil y rápida.',
    icon: 'assets/icon/remittances/remittances-menu-icon.svg',
    open: (openers) => openers.openRemittances(),
    events: { social: 'Select remittances', analytics: 'Select_remittances' },
  },
  {
    id: 'MenuDivCommunity',
    title: 'Comunidades',
    description:
      'Separa una parte de tus ahorros en una de las comunidades de nuestros aliados para acceder a beneficios exclusivos.',
    icon: 'assets/icon/dashboard/slide-options/Metas-ico-home.svg',
    page: COMMUNITIES,
    isRoot: true,
    events: { analytics: 'Select_Communites_Menu' },
  },
  {
    id: 'MenuDivGoals',
    title: 'Metas',
    description:
      'Crea metas para darle un propósito a tu ahorro. El dinero que dediques a cada meta queda separado de tu saldo y protegido de gastos diarios.',
    icon: 'assets/icon/dashboard/slide-options/icono_meta.svg',
    page: GOALS,
    events: { analytics: 'Select_Goal_Menu' },
  },
  {
    id: 'MenuDivChests',
    title: 'Cofres',
    description:
      'Separa tu dinero para darle diferentes fines en tus cofres y así organizar mucho mejor tus finanzas.',
    icon: 'assets/icon/dashboard/slide-options/Cofres icono.svg',
    open: (openers) => openers.openChests(),
    events: { analytics: 'Select_Coffers_Menu' },
  },
  {
    id: 'MenuDivLoans',
    title: 'Préstamos',
    description:
      'Simula y solicita un préstamo de libre inversión con nuestro aliado Zudu, totalmente digital y con desembolso inmediato.',
    icon: 'assets/icon/dashboard/slide-options/Prestamos.svg',
    open: (openers) => openers.openLoans(),
    events: { analytics: 'Select_Zudu', engagement: 'Select Zudu' },
  },
  {
    id: 'MenuDivCrypto',
    title: 'Mundo Cripto',
    description: 'Descubre el mundo Cripto y aumenta tus ahorros',
    icon: 'assets/icon/dashboard/slide-options/Cripto.svg',
    page: CRYPTO,
    isRoot: true,
    events: {},
  },
];
