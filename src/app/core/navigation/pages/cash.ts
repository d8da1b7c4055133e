import type { PointType } from '../../backend/money/map.types';
import { homePage } from '../page';

/** Which types of points the map shows at the start; all when nothing is said. */
export type MapTypes = Partial<Record<keyof typeof PointType, boolean>>;
export const MAPS = homePage<
  MapTypes & {
    /** Name no type: the map does not read them. */
    COMERCIO_ALIADO?: boolean;
    fromVisaModalRequest?: boolean;
  }
>('maps');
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
