import { homePage } from '../page';

/** Which kinds of points the map shows at the start; all when nothing is said. */
export const MAPS = homePage<{
  QUIB?: boolean;
  QUIB_VISA?: boolean;
  CORRESPONSAL_QUIB?: boolean;
  COMERCIO_ALIADO?: boolean;
  ALIADO_PERSONA_NATURAL?: boolean;
}>('maps');
export const WITHDRAWAL = homePage<{ reference: 'withdrawals' }>('retiro');
export const WITHDRAWAL_AMOUNT = homePage('retiro/ingreso-retiro');
export const WITHDRAWAL_CODE = homePage('retiro/codigo-retiro');
/** Where a withdrawal is paid out. */
export const CORRESPONDENTS = homePage('retiro/corresponsales');
/** Where the code of a point is typed. */
export const POINT_CODE = homePage<{
  reference: 'withdrawals' | 'pay' | 'retipago';
  correspondentId?: number;
}>('money-response-transaction');
