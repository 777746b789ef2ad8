import type { Middleware } from '@reduxjs/toolkit';

export const queryFailureLogger: Middleware = () => (next) => (action) => next(action);
