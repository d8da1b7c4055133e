import type { DeepLinkRoute } from '@core/navigation/deep-link.service';

const recipients = () => import('./recipients.strategy').then((file) => file.RecipientsDeepLinkStrategy);

/** Where the links "tavlo://…" lead. */
export const DEEP_LINK_ROUTES: DeepLinkRoute[] = [
  { path: 'mapa', withAuth: true, pageUrl: 'dashboard-menu/home/maps' },
  { path: 'referidos', withAuth: true, pageUrl: 'dashboard-menu/home/shared-social' },
  { path: 'mi-marrano', withAuth: true, pageUrl: 'dashboard-menu/home/quib' },
  { path: 'historial', withAuth: true, pageUrl: 'dashboard-menu/home/mi-historial' },
  { path: 'direcciones', withAuth: true, pageUrl: 'dashboard-menu/home/list-direction' },
  {
    path: 'deposito-quib',
    withAuth: true,
    pageUrl: 'dashboard-menu/home/maps',
    queryParams: {
      QUIB: 'true',
      QUIB_VISA: 'true',
      CORRESPONSAL_QUIB: 'false',
      COMERCIO_ALIADO: 'false',
      ALIADO_PERSONA_NATURAL: 'false',
    },
  },
  {
    path: 'metas',
    withAuth: true,
    strategy: () => import('./goals.strategy').then((file) => file.GoalsDeepLinkStrategy),
  },
  {
    path: 'remesas',
    withAuth: true,
    strategy: () => import('./remittances.strategy').then((file) => file.RemittancesDeepLinkStrategy),
  },
  {
    path: 'visa',
    withAuth: true,
    strategy: () => import('./visa.strategy').then((file) => file.VisaDeepLinkStrategy),
  },
  { path: 'tienda', withAuth: true, pageUrl: 'dashboard/bazar' },
  { path: 'enviar', withAuth: true, strategy: recipients, queryParams: { action: 'send' } },
  { path: 'solicitar', withAuth: true, strategy: recipients, queryParams: { action: 'new-request' } },
  { path: 'banexcoin', withAuth: true, pageUrl: 'dashboard/bazar' },
  {
    path: 'pse',
    withAuth: true,
    strategy: () => import('./pse.strategy').then((file) => file.PseDeepLinkStrategy),
  },
  { path: 'didit', strategy: () => import('./didit.strategy').then((file) => file.DiditDeepLinkStrategy) },
];
