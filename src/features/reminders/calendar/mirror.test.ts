import { waitFor } from '@testing-library/react-native';
import { dispatch, getState } from '@/core/app-store';
import { accountChanged, changeAccount } from '@/core/identity/account-change';
import { setAllGardenPlants } from '@/features/my-garden/slice';
import { auth, signInAnonymously, signOut } from '@/platform/identity';
import { calendarEvents, calendars, deleteCalendarEvent } from '@/platform/testing/calendar';
import { phone, resetPhone } from '@/platform/testing/phone';
import { makeStore } from '@/store/make-store';
import type { CareTask } from '../constants';
import type { ReminderWithPeriod } from '../schemas';
import { setCalendarSyncEnabled, setEvents, setReminders } from '../slice';
import { toCalendarEvent } from './care-event';
import {
  deleteAllPlantRemindersFromCalendar,
  deleteCalendarCareEvent,
  mirrorNextAccount,
  mirrorStoredReminders,
  syncReminderToCalendar,
  toggleCalendarSyncOff,
  toggleCalendarSyncOn,
  updateCalendarCareEvent,
} from './mirror';
import './sync-stored-reminders';

const reminder = (plantId: string, reminderType: CareTask = 'watering') =>
  ({
    plantId,
    reminderType,
    createdAt: '2025-03-09T23:30:00Z',
    repeatInterval: { interval: 2, intervalType: 'weeks' },
    repeatTime: { hours: 7, minutes: 5, period: 'PM' },
  }) as ReminderWithPeriod;
const [fern, ivy, mist] = [reminder('fern'), reminder('ivy'), reminder('ivy', 'misting')];

const name = (...plants: [string, string][]) =>
  dispatch(
    setAllGardenPlants(plants.map(([_id, name]) => ({ _id, name, strapiKey: _id, updatedAt: '' })) as never),
  );
const titles = () => [...calendarEvents.values()].map(({ title }) => title).sort();
const mapped = () => getState().reminders.calendarEvents;
const isOn = () => getState().reminders.isCalendarSyncEnabled;

beforeEach(() => {
  resetPhone();
  makeStore();
  name(['fern', ' Fern '], ['ivy', 'Ivy']);
  dispatch(
    setReminders([
      { plantId: 'fern', reminders: [fern] },
      { plantId: 'ivy', reminders: [ivy, mist] },
      { plantId: 'gone', reminders: [reminder('gone')] },
    ]),
  );
});

it('writes an event that calls on the days and at the time of its reminder', async () => {
  await toggleCalendarSyncOn();
  expect([...calendarEvents.values()][0]).toEqual({
    calendarId: 'calendar-1',
    title: 'Fern - Watering',
    notes: 'Created by Verdlet for  Fern  - watering reminder',
    startDate: new Date('2025-03-10T19:05'), // half past midnight in Berlin
    endDate: new Date('2025-03-10T19:15'),
    recurrence: { frequency: 'weekly', interval: 2 },
    alarmOffset: -10,
  });
});

it('has one event for each reminder, whatever happens at once', async () => {
  const passes = [toggleCalendarSyncOn(), mirrorStoredReminders(), toggleCalendarSyncOn()];
  const created = syncReminderToCalendar(ivy);
  const cut = reminder('fern', 'cutting');
  dispatch(
    setReminders([
      { plantId: 'fern', reminders: [fern, cut] },
      { plantId: 'ivy', reminders: [ivy] },
    ]),
  );
  const moved = updateCalendarCareEvent(cut, mist);
  await Promise.all([...passes, created, moved, mirrorStoredReminders()]);
  expect(titles()).toEqual(['Fern - Cutting', 'Fern - Watering', 'Ivy - Watering']);
  expect(calendars.size).toBe(1);

  await Promise.all([deleteCalendarCareEvent(fern), deleteAllPlantRemindersFromCalendar('ivy')]);
  expect(titles()).toEqual(['Fern - Cutting']);
});

it('puts back what was deleted in the calendar, and follows new names', async () => {
  await toggleCalendarSyncOn();
  await deleteCalendarEvent(mapped()?.fern?.watering ?? '');
  name(['fern', 'Fern'], ['ivy', 'Hedera']);
  await mirrorStoredReminders();
  expect(titles()).toEqual(['Fern - Watering', 'Hedera - Misting', 'Hedera - Watering']);
});

it("leaves the user's own events alone that bear the ids of a phone whose backup was restored", async () => {
  const dentist = { ...toCalendarEvent(fern, 'Dentist', ''), calendarId: 'private' };
  for (const id of ['event-7', 'event-8', 'event-9']) calendarEvents.set(id, dentist);
  dispatch(setCalendarSyncEnabled(true));
  const restored = [fern, ivy, reminder('gone', 'misting')];
  restored.forEach((care, index) => void dispatch(setEvents({ ...care, eventId: `event-${index + 7}` })));

  await deleteCalendarCareEvent(fern);
  await mirrorStoredReminders();
  expect(titles()).toEqual([
    ...['Dentist', 'Dentist', 'Dentist'],
    ...['Fern - Watering', 'Ivy - Misting', 'Ivy - Watering'],
  ]);
});

it('takes out the events of reminders that were deleted elsewhere, also when somebody has done so already', async () => {
  await toggleCalendarSyncOn();
  await deleteCalendarEvent(mapped()?.fern?.watering ?? '');
  calendarEvents.set('own', { ...calendarEvents.get(mapped()?.ivy?.watering ?? '')!, title: 'Dentist' });
  dispatch(setReminders([{ plantId: 'ivy', reminders: [mist] }]));
  await mirrorStoredReminders();
  expect(titles()).toEqual(['Dentist', 'Ivy - Misting']);
  expect(Object.keys(mapped() ?? {})).toEqual(['ivy']);
});

it('takes the events of the last user out when another one comes', async () => {
  await toggleCalendarSyncOn();
  dispatch(accountChanged());
  dispatch(setReminders([{ plantId: 'cactus', reminders: [reminder('cactus')] }]));
  name(['cactus', 'Cactus']);
  await mirrorNextAccount();
  expect([titles(), Object.keys(mapped() ?? {})]).toEqual([['Cactus - Watering'], ['cactus']]);
});

it('takes them out as soon as somebody has logged out, though nobody else can sign in yet', async () => {
  await changeAccount(() => signInAnonymously(auth));
  await toggleCalendarSyncOn();
  await changeAccount(() => signOut(auth));
  await waitFor(() => expect([titles(), mapped()]).toEqual([[], {}]));
});

it('takes its events along when it is turned off', async () => {
  await toggleCalendarSyncOn();
  await Promise.all([toggleCalendarSyncOff(), mirrorStoredReminders(), syncReminderToCalendar(fern)]);
  expect([titles(), mapped(), isOn()]).toEqual([[], {}, false]);
});

it('stays off without permission', async () => {
  phone.permissions.calendar = { granted: false, canAskAgain: false };
  expect(await toggleCalendarSyncOn()).toBe(false);
  expect([isOn(), calendars.size]).toEqual([false, 0]);
});
