import type { Locale } from '../locale';
import { phone } from './phone';

export type { Locale };

export const getLocale = (): Locale => phone.locale;

export function setPageLanguage(_languageCode: string) {}
