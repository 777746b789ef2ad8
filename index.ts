import { config } from 'zod';
import { rememberOpenedAddress } from './src/shell/start-up/opened-address';

// Compiling a schema takes longer than the few answers it will check.
config({ jitless: true });

rememberOpenedAddress();
// The router reads the address while it loads, so it must load afterwards.
require('expo-router/entry');
