import { createSlice, type PayloadAction } from '@reduxjs/toolkit';

/** What is known of the failed call that switched maintenance mode on. */
export type MaintenanceError = {
  networkType?: string;
  isBackground?: string;
  isSchemaError?: string;
  currentPathname?: string;
  errorMessage?: string;
  isConnectionExpensive?: string;
  xUserId?: string;
  status?: number | string;
  data?: unknown;
  originalStatus?: string;
  rtkEndpoint?: string;
  endpoint?: string;
  requestMethod?: string;
  responseStatus?: string;
};

type MaintenanceState = {
  isInMaintenance: boolean;
  error: MaintenanceError | null;
  /** The page beneath didn't ask, or still holds what the user wanted to change, such as a text just typed. */
  keepsPage: boolean;
  /** When the failed call began, in milliseconds. */
  calledAt?: number;
  /** Whether the user has been told of an outage since the start. */
  wasTold: boolean;
};

const initialState: MaintenanceState = {
  isInMaintenance: false,
  error: null,
  keepsPage: false,
  wasTold: false,
};

export const maintenanceSlice = createSlice({
  name: 'maintenance',
  initialState,
  reducers: {
    setMaintenanceMode: (
      { wasTold },
      {
        payload: { isInMaintenance, error = null, keepsPage = false, calledAt },
      }: PayloadAction<Partial<Omit<MaintenanceState, 'wasTold'>> & { isInMaintenance: boolean }>,
    ) => ({ isInMaintenance, error, keepsPage, calledAt, wasTold: wasTold || isInMaintenance }),
  },
  selectors: { selectMaintenance: (state) => state },
});

export const { setMaintenanceMode } = maintenanceSlice.actions;
export const { selectMaintenance } = maintenanceSlice.selectors;
export const maintenanceReducer = maintenanceSlice.reducer;
