/*
 * Lists which path of a link leads where. An entry either names a page directly or imports a
 * strategy, a class whose resolve does the work when opening a page is not enough. Strategies are
 * imported on demand, so the table itself stays light. All entries ask for withAuth except
 * 'didit', whose strategy picks up a registration, where there may be no session yet.
 */
import type { DeepLinkRoute } from '@core/navigation/deep-link.service';
import { ADDRESSES } from '@core/navigation/pages/account';
import { MAPS } from '@core/navigation/pages/cash';
import { HISTORY, STORE } from '@core/navigation/pages/home';
import { INVITE, QUIB } from '@core/navigation/pages/savings';

/**
 * Shared by 'enviar' and 'solicitar', which differ only in the action they pass in queryParams:
 * 'send' or 'new-request'.
 */
const recipients = () => import('./recipients.strategy').then((file) => file.RecipientsDeepLinkStrategy);

/** Where the links "tavlo://…" lead. */
export const DEEP_LINK_ROUTES: DeepLinkRoute[] = [
  { path: 'mapa', withAuth: true, page: MAPS },
  { path: 'referidos', withAuth: true, page: INVITE },
  { path: 'mi-marrano', withAuth: true, page: QUIB },
  { path: 'historial', withAuth: true, page: HISTORY },
  { path: 'direcciones', withAuth: true, page: ADDRESSES },
  {
    path: 'deposito-quib',
    withAuth: true,
    page: MAPS,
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
    // The function resolves to the class itself and not to an instance, so whoever follows the
    // link has to create it.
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
  { path: 'tienda', withAuth: true, page: STORE },
  { path: 'enviar', withAuth: true, strategy: recipients, queryParams: { action: 'send' } },
  { path: 'solicitar', withAuth: true, strategy: recipients, queryParams: { action: 'new-request' } },
  {
    path: 'banexcoin',
    withAuth: true,
    strategy: () => import('./banexcoin.strategy').then((file) => file.BanexcoinDeepLinkStrategy),
  },
  {
    path: 'pse',
    withAuth: true,
    strategy: () => import('./pse.strategy').then((file) => file.PseDeepLinkStrategy),
  },
  { path: 'didit', strategy: () => import('./didit.strategy').then((file) => file.DiditDeepLinkStrategy) },
];
