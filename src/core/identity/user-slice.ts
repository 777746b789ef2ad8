import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** Somebody who used the application under one account before they signed in to another. */
type FormerAccount = { formerUid: string; uid: string };

type UserState = {
  /** Derived from the device; the server knows the installation by it. */
  userId: string | null;
  isUserAnonymous: boolean;
  /** Where the account was opened, as the server last reported it. */
  platform: string | null;
  /** Accounts whose plants the server has yet to move to the present one. */
  formerAccounts: FormerAccount[];
};

const initialState: UserState = { userId: null, isUserAnonymous: true, platform: null, formerAccounts: [] };

const userSlice = createSlice({
  name: 'user',
  initialState,
  reducers: {
    setUserId(state, { payload }: PayloadAction<string | null>) {
      state.userId = payload;
    },
    setIsUserAnonymous(state, { payload }: PayloadAction<boolean>) {
      state.isUserAnonymous = payload;
    },
    setPlatform(state, { payload }: PayloadAction<string | null>) {
      state.platform = payload;
    },
    addFormerAccount(state, { payload }: PayloadAction<FormerAccount>) {
      state.formerAccounts.push(payload);
    },
    removeFormerAccount(state, { payload: formerUid }: PayloadAction<string>) {
      state.formerAccounts = state.formerAccounts.filter((account) => account.formerUid !== formerUid);
    },
  },
  selectors: {
    selectUserId: (state) => state.userId,
    selectIsUserAnonymous: (state) => state.isUserAnonymous,
    selectPlatform: (state) => state.platform,
  },
});

export const { setUserId, setIsUserAnonymous, setPlatform, addFormerAccount, removeFormerAccount } =
  userSlice.actions;
export const { selectUserId, selectIsUserAnonymous, selectPlatform } = userSlice.selectors;
export const userReducer = userSlice.reducer;

/** Accounts opened in the web shop carry the name of its payment provider. */
export const isWebPlatform = (platform: string | null) => platform === 'stripe' || platform === 'primer';
