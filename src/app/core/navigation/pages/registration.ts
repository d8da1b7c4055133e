import { page } from '../page';

/** E-mail address and age range; `edit` changes only the address, and leads back to the summary. */
export const EMAIL_FORM = page<{ edit?: boolean }>('register/email-form');
/** The registration of who holds a public office ends here. */
export const PEP_PERSON = page('register/pep-person');
/** Whether somebody holds one. */
export const PEP_QUESTIONS = page('register/questions-pep');
