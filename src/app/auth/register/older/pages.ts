import { page } from '@core/navigation/page';

export const DOCUMENT_SCAN = page('register/read-document');
export const DOCUMENT_FORM = page('register/register-form');
export const OLDER_SUMMARY = page('register/verify-data');
export const SECURITY = page('register/register-security');
