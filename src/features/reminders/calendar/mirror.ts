import { dispatch, getState } from '@/core/app-store';
import {
  createCalendarEvent,
  deleteCalendarEvent,
  getCalendarEvent,
  getCalendarPermission,
  updateCalendarEvent,
} from '@/platform/calendar';
import type { CareTask } from '../constants';
import { isSameCall } from '../reminder-list';
import {
  clearCalendarEvents,
  removeAllPlantEvents,
  removeEvents,
  selectIsCalendarSyncEnabled,
  setCalendarSyncEnabled,
  setEvents,
} from '../slice';
import { initializeCalendar } from './app-calendar';
import { type CareReminder, getEventNotes, getEventTitle, toCalendarEvent } from './care-event';

type CareOfPlant = { plantId: string; reminderType: CareTask };

let lastJob: Promise<unknown> = Promise.resolve();

/**
 * Calendar work runs one job after the other, and each looks at the store only when its turn comes. Side by side, two
 * jobs that miss the same event would both create it.
 */
function inTurn<Result>(job: () => Promise<Result>): Promise<Result> {
  const result = lastJob.then(job);
  lastJob = result.catch(() => {});
  return result;
}

const whileOn = (job: () => Promise<void>) =>
  inTurn(async () => {
    if (selectIsCalendarSyncEnabled(getState())) await job();
  });

const isPermitted = async () => (await getCalendarPermission()).granted;

/**
 * One pass: every stored reminder gets its event, others lose theirs, and events take over changed plant names. Those
 * of `rescheduled` care are made anew. What the calendar says of their times doesn't count: users move events there.
 */
export const mirrorStoredReminders = (rescheduled: CareOfPlant[] = []) =>
  whileOn(async () => {
    if (!(await isPermitted())) return;
    for (const care of rescheduled) await deleteMirroredEvent(care);
    await mirrorAll();
  });

/** A plant that has just been created may be known only to the caller by its name. */
export const syncReminderToCalendar = (reminder: CareReminder, plantName?: string) =>
  whileOn(async () => {
    if (await isPermitted()) await mirrorReminder(await initializeCalendar(), reminder, plantName);
  });

/** After an edit, which may have moved the reminder to another plant or another care, or have been a mere tick. */
export const updateCalendarCareEvent = (
  reminder: CareReminder,
  previous: CareReminder = reminder,
  plantName?: string,
) =>
  whileOn(async () => {
    try {
      if (!isSameCall(previous, reminder)) {
        await deleteMirroredEvent(previous);
        await deleteMirroredEvent(reminder);
      }
      await mirrorReminder(await initializeCalendar(), reminder, plantName);
    } catch (error) {
      console.error('Error updating care event', error);
    }
  });

export const deleteCalendarCareEvent = (care: CareOfPlant) => whileOn(() => deleteMirroredEvent(care));

export const deleteAllPlantRemindersFromCalendar = (plantId: string) =>
  whileOn(async () => {
    const events = Object.values(getEvents()[plantId] ?? {});
    dispatch(removeAllPlantEvents(plantId));
    await deleteEvents(events);
  });

/** Turns the mirror on. False when the device does not permit it or a calendar cannot be had. */
export const toggleCalendarSyncOn = () =>
  inTurn(async () => {
    if (!(await isPermitted())) return false;
    await mirrorAll();
    dispatch(setCalendarSyncEnabled(true));
    return true;
  }).catch(() => false);

/** Turns the mirror off and takes its events out of the calendar. */
export const toggleCalendarSyncOff = () =>
  inTurn(async () => {
    await deleteMirroredEvents();
    dispatch(setCalendarSyncEnabled(false));
    return true;
  }).catch(() => false);

/** The next user's reminders take the place of the last one's, also when they are there already. */
export async function mirrorNextAccount() {
  await inTurn(deleteMirroredEvents);
  await mirrorStoredReminders();
}

async function deleteMirroredEvents() {
  const events = Object.values(getEvents()).flatMap((ofPlant) => Object.values(ofPlant));
  dispatch(clearCalendarEvents());
  await deleteEvents(events);
}

/** What cannot be deleted stays in the calendar and is no longer ours. */
const deleteEvents = (ids: string[]) => Promise.allSettled(ids.map(deleteCalendarEvent));

const getEvents = () => getState().reminders.calendarEvents ?? {};

async function mirrorAll() {
  const calendarId = await initializeCalendar();
  await deleteForsakenEvents();
  for (const { reminders } of getState().reminders.reminders) {
    for (const reminder of reminders) await mirrorReminder(calendarId, reminder);
  }
}

/** A reminder that was deleted on another phone would ring on in this one's calendar. */
async function deleteForsakenEvents() {
  const reminders = getState().reminders.reminders.flatMap((plant) => plant.reminders);
  for (const [plantId, events] of Object.entries(getEvents())) {
    for (const reminderType of Object.keys(events) as CareTask[]) {
      const isKept = reminders.some((kept) => kept.plantId === plantId && kept.reminderType === reminderType);
      if (!isKept) await deleteMirroredEvent({ plantId, reminderType });
    }
  }
}

async function mirrorReminder(calendarId: string, reminder: CareReminder, givenName?: string) {
  const { plantId, reminderType } = reminder;
  const plant = getState().myGarden.allGardenPlants.find(({ _id }) => _id === plantId);
  const plantName = plant?.name ?? givenName ?? '';
  const title = getEventTitle(plantName, reminderType);
  if (await hasValidCalendarEventMapping(reminder, title, plantName)) return;
  if (!title) return;
  try {
    const eventId = await createCalendarEvent(calendarId, toCalendarEvent(reminder, title, plantName));
    dispatch(setEvents({ plantId, reminderType, eventId }));
  } catch {
    // The next pass tries again.
  }
}

/** Whether the reminder's event is still in the calendar; it takes the plant's present name on the way. */
async function hasValidCalendarEventMapping(
  { plantId, reminderType }: CareOfPlant,
  title: string | null,
  plantName: string,
) {
  const id = getEvents()[plantId]?.[reminderType];
  if (!id) return false;
  const event = await getCalendarEvent(id).catch(() => null);
  if (!event) {
    dispatch(removeEvents({ plantId, reminderType }));
    return false;
  }
  if (title && event.title !== title) {
    const notes = getEventNotes(plantName, reminderType);
    await updateCalendarEvent(id, { title, notes }).catch(() => {});
  }
  return true;
}

async function deleteMirroredEvent({ plantId, reminderType }: CareOfPlant) {
  const eventId = getEvents()[plantId]?.[reminderType];
  if (!eventId) return;
  dispatch(removeEvents({ plantId, reminderType }));
  try {
    await deleteCalendarEvent(eventId);
  } catch (error) {
    dispatch(setEvents({ plantId, reminderType, eventId }));
    console.error('Error deleting reminder from calendar, mapping restored', error);
  }
}
