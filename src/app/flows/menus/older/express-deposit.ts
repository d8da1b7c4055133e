import type { ModalProvider } from '@core/overlays/modal.provider';
import { SHEET } from '@core/overlays/sheet';
import type { MenuTarget } from '../menu-entries';

/** What it costs is accepted first. */
export const expressDeposit = (modals: ModalProvider): MenuTarget => ({
  open: async () => {
    const { TavloExpressComponent: component } = await import('./tavlo-express.component');
    await modals.present({ component, ...SHEET, backdropDismiss: false });
  },
  events: { transaction: 'Tavlo_Express', analytics: 'Select_Tavlo_Express' },
});
