import { homePage } from '../page';

export const HISTORY = homePage('mi-historial');
/** Requests for money that wait for an answer. */
export const INBOX = homePage('modal-notifications');
export const STORE = homePage('bazar');
