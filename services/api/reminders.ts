import { type Call, jsonRecord, type RouteTable } from '../http';
import type { ApiContext } from './context';
import { CARE_TYPES, type CareType, newId, type Reminder } from './user-records';

const DAY = 24 * 60 * 60 * 1000;

export const reminderRoutes: RouteTable<ApiContext> = {
  'GET /my-garden/reminder': (_call, _, context) => {
    const { reminders } = context.record;
    const plantIds = [...new Set(reminders.map(({ plantId }) => plantId))];
    return context.ok(
      plantIds.map((plantId) => ({
        plantId,
        reminders: reminders
          .filter((reminder) => reminder.plantId === plantId)
          .map((reminder) => describe(reminder, context)),
      })),
    );
  },

  'GET /my-garden/reminder/:plantId/summary': (_call, { plantId }, context) => {
    const { record, world } = context;
    const plant = context.find(record.plants, ({ _id }) => _id === plantId);
    const counts = Object.fromEntries(
      CARE_TYPES.map((type) => [
        type,
        record.careDone.filter((done) => done.plantId === plantId && done.careType === type).length,
      ]),
    );
    const daysWithYou = Math.max(1, Math.ceil((world.now() - Date.parse(plant.createdAt)) / DAY));
    return context.ok({ counts, daysWithYou });
  },

  'POST /my-garden/reminder': (call, _, context) => {
    const time = context.time;
    const content = readReminder(call, context);
    const { record, world } = context;
    const isTwin = (known: Reminder) =>
      known.plantId === content.plantId && known.reminderType === content.reminderType;
    const reminder: Reminder = { _id: newId(), ...content, createdAt: time, updatedAt: time };
    // A plant has one reminder of each kind: a second one takes the place of the first.
    record.reminders = [...record.reminders.filter((known) => !isTwin(known)), reminder];
    world.records.save();
    return context.ok(describe(reminder, context));
  },

  'POST /my-garden/reminder/complete': (call, _, context) => {
    const { plantId, reminderType } = jsonRecord(call);
    const { record, time, world } = context;
    const reminder = context.find(
      record.reminders,
      (known) => known.plantId === plantId && known.reminderType === reminderType,
    );
    reminder.lastCompletedAt = time;
    record.careDone.push({ plantId: reminder.plantId, careType: reminder.reminderType, at: time });
    world.records.save();
    return { body: { success: true, time } };
  },

  'PUT /my-garden/reminder/:id': (call, { id }, context) => {
    const { record, time, world } = context;
    const reminder = context.find(record.reminders, ({ _id }) => _id === id);
    Object.assign(reminder, readReminder(call, context), { updatedAt: time });
    world.records.save();
    return context.ok(describe(reminder, context));
  },

  'DELETE /my-garden/reminder/:id': (_call, { id }, context) => {
    const { record, world } = context;
    const reminder = context.find(record.reminders, ({ _id }) => _id === id);
    record.reminders = record.reminders.filter((known) => known !== reminder);
    world.records.save();
    return context.ok(describe(reminder, context));
  },
};

function readReminder(call: Call, context: ApiContext) {
  const { plantId, reminderType, repeatInterval, repeatTime, autoRemindersEnabled, lastCompletedAt } =
    jsonRecord(call);
  const plant = context.find(context.record.plants, ({ _id }) => _id === plantId);
  const { interval, intervalType } = (repeatInterval ?? {}) as Partial<Reminder['repeatInterval']>;
  const { hours, minutes } = (repeatTime ?? {}) as Partial<Reminder['repeatTime']>;
  const isSound =
    CARE_TYPES.includes(reminderType as CareType) &&
    isBetween(interval, 1, 1000) &&
    ['days', 'weeks', 'months'].includes(intervalType ?? '') &&
    isBetween(hours, 0, 23) &&
    isBetween(minutes, 0, 59);
  if (!isSound) throw context.refusal(400, 'invalid_reminder');
  return {
    plantId: plant._id,
    reminderType: reminderType as CareType,
    repeatInterval: { interval, intervalType } as Reminder['repeatInterval'],
    repeatTime: { hours, minutes } as Reminder['repeatTime'],
    autoRemindersEnabled: autoRemindersEnabled === true,
    ...(typeof lastCompletedAt === 'string' && { lastCompletedAt }),
  };
}

function isBetween(value: unknown, least: number, most: number): boolean {
  return Number.isInteger(value) && Number(value) >= least && Number(value) <= most;
}

/** How long a completion counts is for the application to say, which knows the user's days. */
function describe(reminder: Reminder, { user }: ApiContext) {
  return { ...reminder, id: reminder._id, userId: user.uid, status: 1 };
}
