import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** The credentials of a web link, from its decoding until the automatic sign-in. Never stored. */
export type UnifiedDeepLinkData = {
  authId: string | null;
  email: string | null;
  password: string | null;
  referrer: string | null;
  linkSource: string | null;
};

export const emptyDeepLinkData: UnifiedDeepLinkData = {
  authId: null,
  email: null,
  password: null,
  referrer: null,
  linkSource: null,
};

export type WebToAppState = {
  isCustomInstallEventSent: boolean;
  unifiedDeepLinkData: UnifiedDeepLinkData;
};

const initialState: WebToAppState = {
  isCustomInstallEventSent: false,
  unifiedDeepLinkData: emptyDeepLinkData,
};

const webToAppSlice = createSlice({
  name: 'webToApp',
  initialState,
  reducers: {
    setIsCustomInstallEventSent(state, { payload }: PayloadAction<boolean>) {
      state.isCustomInstallEventSent = payload;
    },
    setUnifiedDeepLinkData(state, { payload }: PayloadAction<UnifiedDeepLinkData>) {
      state.unifiedDeepLinkData = payload;
    },
  },
  selectors: {
    selectIsCustomInstallEventSent: (state) => state.isCustomInstallEventSent,
    selectUnifiedDeepLinkData: (state) => state.unifiedDeepLinkData,
  },
});

export const { setIsCustomInstallEventSent, setUnifiedDeepLinkData } = webToAppSlice.actions;
export const { selectIsCustomInstallEventSent, selectUnifiedDeepLinkData } = webToAppSlice.selectors;
export const webToAppReducer = webToAppSlice.reducer;
