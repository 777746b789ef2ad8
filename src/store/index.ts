import { persistStore } from 'redux-persist';
import { makeStore } from './make-store';

export const store = makeStore();

/** Loads the stored state at once, and writes every later change. */
export const persistor = persistStore(store);
