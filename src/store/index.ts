import { persistStore } from 'redux-persist';
import { onAppStateChange } from '@/platform/app-state';
import { makeStore } from './make-store';

export const store = makeStore();

/** Loads the stored state at once, and writes every later change. */
export const persistor = persistStore(store);

// Writing waits for timers, which stand still in the background, where the application may also be ended.
onAppStateChange((state) => {
  if (state !== 'active') persistor.flush();
});
