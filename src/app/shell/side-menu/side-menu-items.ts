import support from '@phosphor-icons/core/regular/headset.svg' with { loader: 'text' };
import account from '@phosphor-icons/core/regular/user-circle.svg' with { loader: 'text' };
import addresses from '@phosphor-icons/core/regular/map-pin-line.svg' with { loader: 'text' };
import emails from '@phosphor-icons/core/regular/envelope-simple.svg' with { loader: 'text' };
import favorites from '@phosphor-icons/core/regular/star.svg' with { loader: 'text' };
import security from '@phosphor-icons/core/regular/shield-check.svg' with { loader: 'text' };
import limits from '@phosphor-icons/core/regular/gauge.svg' with { loader: 'text' };
import invite from '@phosphor-icons/core/regular/gift.svg' with { loader: 'text' };
import permissions from '@phosphor-icons/core/regular/hand-palm.svg' with { loader: 'text' };

export interface SideMenuItem {
  idHtml: string;
  title: string;
  icon: string;
  /** What analytics calls a tap. */
  event?: string;
  page?: string;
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
    page: 'dashboard-menu/home/my-account',
  },
  {
    idHtml: 'ModalSettingsDivAddresses',
    title: 'Direcciones',
    icon: addresses,
    event: 'Select_Addresses',
    page: 'dashboard-menu/home/list-direction',
  },
  {
    idHtml: 'ModalSettingsDivEmails',
    title: 'Correos electrónicos',
    icon: emails,
    event: 'Select_Email',
    page: 'dashboard-menu/home/list-email',
  },
  {
    idHtml: 'ModalSettingsDivFavorites',
    title: 'Favoritos PSE',
    icon: favorites,
    event: 'Select_favorites',
    page: 'dashboard-menu/home/my-money/pse/favorites-pse',
    isNew: true,
  },
  {
    idHtml: 'ModalSettingsDivSecurity',
    title: 'Seguridad',
    icon: security,
    event: 'Select_Security',
    page: 'dashboard-menu/home/security-and-auth',
  },
  {
    idHtml: 'ModalSettingsDivLimits',
    title: 'Límites de tu cuenta',
    icon: limits,
    event: 'Select_Limits',
    page: 'dashboard-menu/home/limits',
  },
  {
    idHtml: 'ModalSettingsDivInviteFriends',
    title: 'Invitar amigos',
    icon: invite,
    page: 'dashboard-menu/home/shared-social',
  },
  {
    idHtml: 'ModalSettingsDivPermissions',
    title: 'Permisos',
    icon: permissions,
    event: 'Select_Permissions',
    open: 'openPermissions',
  },
];
