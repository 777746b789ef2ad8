import type { UnknownAction } from '@reduxjs/toolkit';
import type { AppStore, RootState } from '@/store/make-store';

let appStore: AppStore;

/** Called once, by the store itself: the layers below it reach it here without importing it. */
export function setAppStore(store: AppStore) {
  appStore = store;
}

export const getState = (): RootState => appStore.getState();
export const dispatch = ((action: UnknownAction) => appStore.dispatch(action)) as AppStore['dispatch'];
export const subscribe: AppStore['subscribe'] = (listener) => appStore.subscribe(listener);
export type { RootState };
export type AppDispatch = AppStore['dispatch'];
