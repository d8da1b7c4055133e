import type { CardRecord } from '../../backend/card/card.types';
import { page } from '../page';

/** An empty text for a card that does not exist; without any the page finds out itself. */
export const CARD = page<{
  digitalCard?: CardRecord | '';
  physicCard?: CardRecord | '';
  tab?: 'digital' | 'physical';
}>('visa');
