import { Dimensions } from 'react-native';

const WIDEST_PHONE = 430;
const SLIMMEST_PHONE = 360;

const { width, height } = Dimensions.get('window');

// As slim as a phone of the window's height: what is in a sheet grows with the width, and would be cut off.
const phoneWidth = Math.round(Math.min(Math.max((height * 393) / 852, SLIMMEST_PHONE), WIDEST_PHONE));

/** In a wide window the application is drawn as a phone in its middle (see `shell/page.web.ts`). */
export const windowSize = { width: width > WIDEST_PHONE ? phoneWidth : width, height };
