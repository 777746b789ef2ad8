/*
 * Holds the configuration in force, from the first moment a complete one. The built-in texts take
 * the same way through parsing and schema as delivered ones, but with parse, which throws, instead
 * of safeParse.
 */
import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { firebaseDefaultConfig } from './defaults';
import { parseConfigTexts } from './parse-config-texts';
import { type RemoteConfig, RemoteConfigSchema } from './schema';

const defaults = parseConfigTexts(firebaseDefaultConfig);

const remoteConfigSlice = createSlice({
  name: 'remoteConfig',
  initialState: { values: RemoteConfigSchema.parse(defaults) },
  reducers: {
    // Replaces the whole set and merges nothing, so the payload must be validated already.
    setRemoteConfig(state, { payload }: PayloadAction<RemoteConfig>) {
      state.values = payload;
    },
  },
  selectors: { selectRemoteConfig: (state) => state },
});

export const { setRemoteConfig } = remoteConfigSlice.actions;
export const { selectRemoteConfig } = remoteConfigSlice.selectors;
export const remoteConfigReducer = remoteConfigSlice.reducer;
