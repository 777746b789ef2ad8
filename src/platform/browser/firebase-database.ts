import { connectDatabaseEmulator, forceWebSockets, getDatabase } from 'firebase/database';
import { settings } from '../settings';
import { firebaseApp } from './firebase-app';

export {
  type DataSnapshot,
  get,
  limitToFirst,
  onValue,
  orderByKey,
  push,
  query,
  ref,
  update,
} from 'firebase/database';

// Otherwise the first connection would be a script that the page loads.
forceWebSockets();

export const database = getDatabase(firebaseApp);

if (!settings.usesHostedProject) {
  const { hostname, port } = new URL(settings.databaseUrl);
  connectDatabaseEmulator(database, hostname, Number(port || 80));
}
