import { homePage } from '../page';

export const LOANS = homePage('credit-list');
