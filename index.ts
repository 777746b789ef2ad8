import { rememberOpenedAddress } from './src/shell/start-up/opened-address';

rememberOpenedAddress();
// The router reads the address while it loads, so it must load afterwards.
require('expo-router/entry');
