import { createSlice, type PayloadAction } from '@reduxjs/toolkit';
import { accountChanged } from '@/core/identity/account-change';
import type { CareTask } from './constants';
import type { PlantRemindersWithPeriod, RepeatInterval, RepeatTimeWithPeriod } from './schemas';

type TaskPlant = { id: string; name: string; imageUrl: string };

/** Days as "YYYY-MM-DD". */
type VacationRange = { startDate: string | null; endDate: string | null };

type RemindersState = {
  /** What the reminder sheet is filling in. */
  currentReminderData: {
    reminderType: CareTask | null;
    repeatInterval: RepeatInterval | null;
    repeatTime: RepeatTimeWithPeriod | null;
  };
  selectedPlantForTask: TaskPlant | null;
  reminders: PlantRemindersWithPeriod[];
  /** Until this account's reminders have been read, an empty list says nothing. */
  areRemindersRead: boolean;
  isVacationWelcomeStepShown: boolean;
  isVacationModeEnabled: boolean;
  selectedDateRangeForVacationMode: VacationRange | null;
  isCalendarSyncEnabled: boolean;
  /** The device calendar's event for each garden plant and care. A state stored before it existed lacks it. */
  calendarEvents?: Record<string, Partial<Record<CareTask, string>>>;
};

type CareOfPlant = { plantId: string; reminderType: CareTask };

const emptyDraft = {
  currentReminderData: { reminderType: null, repeatInterval: null, repeatTime: null },
  selectedPlantForTask: null,
};

const initialState: RemindersState = {
  ...emptyDraft,
  reminders: [],
  areRemindersRead: false,
  isVacationWelcomeStepShown: false,
  isVacationModeEnabled: false,
  selectedDateRangeForVacationMode: null,
  isCalendarSyncEnabled: false,
  calendarEvents: {},
};

const remindersSlice = createSlice({
  name: 'reminders',
  initialState,
  reducers: {
    setReminderTaskPlant(
      state,
      { payload }: PayloadAction<{ [Field in keyof TaskPlant]?: TaskPlant[Field] | null }>,
    ) {
      const { id, name, imageUrl } = payload;
      state.selectedPlantForTask = { id: id ?? '', name: name ?? '', imageUrl: imageUrl ?? '' };
    },
    setReminderType(state, { payload }: PayloadAction<CareTask>) {
      state.currentReminderData.reminderType = payload;
    },
    setReminderRepeatInterval(state, { payload }: PayloadAction<RepeatInterval>) {
      state.currentReminderData.repeatInterval = payload;
    },
    setReminderRepeatTime(state, { payload }: PayloadAction<RepeatTimeWithPeriod>) {
      state.currentReminderData.repeatTime = payload;
    },
    resetReminders: (state) => ({ ...state, ...emptyDraft }),
    resetCurrentReminderData: (state) => ({ ...state, ...emptyDraft }),
    setReminders(state, { payload }: PayloadAction<PlantRemindersWithPeriod[]>) {
      state.reminders = payload;
      state.areRemindersRead = true;
    },
    setIsVacationModeEnabled(state, { payload }: PayloadAction<boolean>) {
      state.isVacationModeEnabled = payload;
    },
    setSelectedDateRangeForVacationMode(state, { payload }: PayloadAction<VacationRange | null>) {
      state.selectedDateRangeForVacationMode = payload;
    },
    setIsVacationWelcomeStepShown(state, { payload }: PayloadAction<boolean>) {
      state.isVacationWelcomeStepShown = payload;
    },
    setCalendarSyncEnabled(state, { payload }: PayloadAction<boolean>) {
      state.isCalendarSyncEnabled = payload;
    },
    setEvents(state, { payload }: PayloadAction<CareOfPlant & { eventId: string }>) {
      state.calendarEvents ??= {};
      state.calendarEvents[payload.plantId] ??= {};
      state.calendarEvents[payload.plantId]![payload.reminderType] = payload.eventId;
    },
    removeEvents(state, { payload }: PayloadAction<CareOfPlant>) {
      state.calendarEvents ??= {};
      const events = state.calendarEvents[payload.plantId];
      if (!events) return;
      delete events[payload.reminderType];
      if (Object.keys(events).length === 0) delete state.calendarEvents[payload.plantId];
    },
    removeAllPlantEvents(state, { payload }: PayloadAction<string>) {
      state.calendarEvents ??= {};
      delete state.calendarEvents[payload];
    },
    clearCalendarEvents(state) {
      state.calendarEvents = {};
    },
  },
  extraReducers: (builder) =>
    builder.addCase(accountChanged, (state) => ({
      ...initialState,
      isVacationWelcomeStepShown: state.isVacationWelcomeStepShown,
      isCalendarSyncEnabled: state.isCalendarSyncEnabled,
      // The former account's events still stand in the device's calendar, and are deleted by these ids.
      calendarEvents: state.calendarEvents,
    })),
  selectors: {
    selectReminders: (state) => state,
    selectIsCalendarSyncEnabled: (state) => state.isCalendarSyncEnabled,
  },
});

export const {
  setReminderTaskPlant,
  setReminderType,
  setReminderRepeatInterval,
  setReminderRepeatTime,
  resetReminders,
  resetCurrentReminderData,
  setReminders,
  setIsVacationModeEnabled,
  setSelectedDateRangeForVacationMode,
  setIsVacationWelcomeStepShown,
  setCalendarSyncEnabled,
  setEvents,
  removeEvents,
  removeAllPlantEvents,
  clearCalendarEvents,
} = remindersSlice.actions;
export const { selectReminders, selectIsCalendarSyncEnabled } = remindersSlice.selectors;
export const remindersReducer = remindersSlice.reducer;
