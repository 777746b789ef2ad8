import { Dimensions } from 'react-native';

const WIDEST_PHONE = 430;

const { width, height } = Dimensions.get('window');

/** In a wide window the application is drawn as a phone in its middle (see `shell/page.web.ts`). */
export const windowSize = { width: Math.min(width, WIDEST_PHONE), height };
