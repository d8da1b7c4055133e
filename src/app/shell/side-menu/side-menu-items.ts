import type { Page } from '@core/navigation/page';
import { ADDRESSES, EMAILS, LIMITS, PROFILE, SECURITY } from '@core/navigation/pages/account';
import { TOP_UP_FAVOURITES } from '@core/navigation/pages/bank';
import { INVITE } from '@core/navigation/pages/savings';
import emails from '@phosphor-icons/core/regular/envelope-simple.svg' with { loader: 'text' };
import limits from '@phosphor-icons/core/regular/gauge.svg' with { loader: 'text' };
import invite from '@phosphor-icons/core/regular/gift.svg' with { loader: 'text' };
import permissions from '@phosphor-icons/core/regular/hand-palm.svg' with { loader: 'text' };
import support from '@phosphor-icons/core/regular/headset.svg' with { loader: 'text' };
import addresses from '@phosphor-icons/core/regular/map-pin-line.svg' with { loader: 'text' };
import security from '@phosphor-icons/core/regular/shield-check.svg' with { loader: 'text' };
import favorites from '@phosphor-icons/core/regular/star.svg' with { loader: 'text' };
import account from '@phosphor-icons/core/regular/user-circle.svg' with { loader: 'text' };

export interface SideMenuItem {
  idHtml: string;
  title: string;
  icon: string;
  /** What analytics calls a tap. */
  event?: string;
  page?: Page;
  /** What the menu opens in place of a page. */
  open?: 'openHelp' | 'openPermissions';
  isNew?: boolean;
}

export const SIDE_MENU: readonly SideMenuItem[] = [
  {
    idHtml: 'ModalSettingsDivSupport',
    title: 'Soporte',
    icon: support,
    event: 'Select_Support',
    open: 'openHelp',
  },
  {
    idHtml: 'ModalSettingsDivAccount',
    title: 'Tu cuenta',
    icon: account,
    event: 'Select_My_Account',
    page: PROFILE,
  },
  {
    idHtml: 'ModalSettingsDivAddresses',
    title: 'Direcciones',
    icon: addresses,
    event: 'Select_Addresses',
    page: ADDRESSES,
  },
  {
    idHtml: 'ModalSettingsDivEmails',
    title: 'Correos electrónicos',
    icon: emails,
    event: 'Select_Email',
    page: EMAILS,
  },
  {
    idHtml: 'ModalSettingsDivFavorites',
    title: 'Favoritos PSE',
    icon: favorites,
    event: 'Select_favorites',
    page: TOP_UP_FAVOURITES,
    isNew: true,
  },
  {
    idHtml: 'ModalSettingsDivSecurity',
    title: 'Seguridad',
    icon: security,
    event: 'Select_Security',
    page: SECURITY,
  },
  {
    idHtml: 'ModalSettingsDivLimits',
    title: 'Límites de tu cuenta',
    icon: limits,
    event: 'Select_Limits',
    page: LIMITS,
  },
  {
    idHtml: 'ModalSettingsDivInviteFriends',
    title: 'Invitar amigos',
    icon: invite,
    page: INVITE,
  },
  {
    idHtml: 'ModalSettingsDivPermissions',
    title: 'Permisos',
    icon: permissions,
    event: 'Select_Permissions',
    open: 'openPermissions',
  },
];
