import { persistStore } from 'redux-persist';
import { getAppState, onAppStateChange } from '@/platform/app-state';
import { makeStore } from './make-store';

export const store = makeStore();

/** Loads the stored state at once, and writes every later change. */
export const persistor = persistStore(store);

let isWriting = false;

/** Writing waits for timers, which stand still in the background, where the application may also be ended. */
function writeInBackground() {
  // Writing dispatches an action by itself, of which the store tells this function, too.
  if (isWriting || getAppState() !== 'background') return;
  isWriting = true;
  persistor.flush();
  isWriting = false;
}

onAppStateChange(writeInBackground);
store.subscribe(writeInBackground);
