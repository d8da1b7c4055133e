import { isMinorsCard } from '@core/backend/account/account.types';
import type { CriptoPrecondition } from '@core/backend/partners/cripto-banexcoin.service';

export interface Obstacle {
  message: string;
  message1?: string;
  textBtn: string;
  /** The button leads to an ordinary account. */
  canGrow?: boolean;
}

const MINOR: Obstacle = {
  message: 'Para ser parte de Banexcoin debes ser mayor de edad',
  textBtn: 'ENTENDIDO',
};
const LOW_AMOUNT: Obstacle = {
  message: 'Para ser parte de Banexcoin debes superar tus límites',
  message1:
    'Tu cuenta es un Depósito de Bajo Monto y para ser parte de Banexcoin debes pasar tu cuenta a otro nivel. ',
  textBtn: 'SUPERAR MIS LÍMITES',
  canGrow: true,
};
const VALIDATING: Obstacle = {
  message: 'Aún estamos validando tu solicitud',
  message1:
    'Pronto te estaremos comunicando el resultado, en cuanto sea aprobado podrás continuar el proceso para ingresar a Banexcoin.',
  textBtn: 'ENTENDIDO',
};

/** By the state of the way to an ordinary account, which the partner asks for. */
const OBSTACLES: Record<number, Obstacle | undefined> = { 0: LOW_AMOUNT, 2: VALIDATING, 3: LOW_AMOUNT };

/** Why the customer may not enrol yet. */
export const obstacleOf = ({
  document_type_id,
  ordinary_register_status_id,
}: CriptoPrecondition): Obstacle | undefined =>
  isMinorsCard(document_type_id) ? MINOR : OBSTACLES[ordinary_register_status_id];
