import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** The latest ID token of the signed-in user, and the user it was issued for. */
type AuthState = { token: string | null; userId: string | null };

const initialState: AuthState = { token: null, userId: null };

const authSlice = createSlice({
  name: 'auth',
  initialState,
  reducers: {
    setAuthToken: (_, { payload }: PayloadAction<{ token: string; userId: string }>) => payload,
    clearAuthToken: () => initialState,
  },
  selectors: {
    selectAuthToken: (state) => state.token,
    selectAuthTokenUserId: (state) => state.userId,
  },
});

export const { setAuthToken, clearAuthToken } = authSlice.actions;
export const { selectAuthToken, selectAuthTokenUserId } = authSlice.selectors;
export const authReducer = authSlice.reducer;
