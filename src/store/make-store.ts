import { configureStore } from '@reduxjs/toolkit';
import { createMigrate, persistReducer } from 'redux-persist';
import { api } from '@/core/api';
import { setAppStore } from '@/core/app-store';
import { queryFailureLogger } from '@/core/maintenance/query-failure-logger';
import { devTools } from './dev-tools';
import { migrations } from './migrations';
import { combinedReducer, type RootState } from './root-reducer';
import { storage } from './storage';
import { transforms } from './transforms';

export const rootReducer = persistReducer<RootState>(
  {
    key: 'root',
    version: Math.max(...Object.keys(migrations).map(Number)),
    storage,
    // A slow start must wait for the stored state: begun from the empty one, it would overwrite it.
    timeout: 0,
    whitelist: [
      'search',
      'tutorial',
      'settings',
      'remoteConfig',
      'analytics',
      'user',
      'home',
      'identification',
      'myGarden',
      'reminders',
      'gardenTips',
      'weeklyQuiz',
      'review',
      'webToApp',
    ],
    transforms,
    // biome-ignore lint/suspicious/noExplicitAny: the library's own type knows nothing of older states
    migrate: createMigrate(migrations as any),
  },
  combinedReducer,
);

/** The application has one store for life; a test makes itself a fresh one. */
export function makeStore() {
  const store = configureStore({
    reducer: rootReducer,
    devTools,
    middleware: (getDefaultMiddleware) =>
      // The checks walk the whole state at every action, which a full garden makes slow.
      getDefaultMiddleware({ serializableCheck: false, immutableCheck: false }).concat(
        api.middleware,
        queryFailureLogger,
      ),
    // By default some changes are told with the next frame, and in the background there is none.
    enhancers: (getDefaultEnhancers) => getDefaultEnhancers({ autoBatch: { type: 'tick' } }),
  });
  setAppStore(store);
  return store;
}

export type AppStore = ReturnType<typeof makeStore>;
export type { RootState };
