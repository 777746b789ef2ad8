import { z } from 'zod';
import { ResponseEnvelope } from '@/core/schemas';
import { CareTask, HourPeriod, RepeatIntervalOptions } from './constants';

export const ReminderType = z.enum(CareTask);

export const RepeatIntervalScheme = z.object({
  interval: z.number(),
  intervalType: z.enum(RepeatIntervalOptions),
});

/** The 24-hour form, which the server speaks. */
export const RepeatTimeScheme = z.object({ hours: z.number(), minutes: z.number() });

/** The 12-hour form, which the device stores and shows. */
export const UpdatedRepeatTimeScheme = RepeatTimeScheme.extend({ period: z.enum(HourPeriod) });

export const ReminderScheme = z.object({
  _id: z.string().optional(),
  id: z.string().optional(),
  userId: z.string(),
  /** The garden plant's record, not the catalogue's. */
  plantId: z.string(),
  reminderType: ReminderType,
  repeatInterval: RepeatIntervalScheme,
  repeatTime: RepeatTimeScheme,
  autoRemindersEnabled: z.boolean(),
  status: z.number(),
  notificationId: z.string().optional(),
  text: z.string().optional(),
  lastCompletedAt: z.string().optional(),
  completedCount: z.number().optional(),
  createdAt: z.string().optional(),
  updatedAt: z.string().optional(),
  version: z.string().optional(),
});

export const ReminderWithPeriodScheme = ReminderScheme.extend({ repeatTime: UpdatedRepeatTimeScheme });

export const PlantRemindersScheme = z.object({ plantId: z.string(), reminders: z.array(ReminderScheme) });

export const PlantRemindersWithPeriodScheme = z.object({
  plantId: z.string(),
  reminders: z.array(ReminderWithPeriodScheme),
});

const count = z.number().optional();

/** How often each care was done. No record: that would refuse a kind of care that only newer versions know. */
export const ReminderSummaryCountsScheme = z.object({
  watering: count,
  misting: count,
  fertilizing: count,
  rotating: count,
  cutting: count,
  caring: count,
} satisfies Record<CareTask, typeof count>);

export const ReminderSummaryDataScheme = z.object({
  counts: ReminderSummaryCountsScheme,
  daysWithYou: z.number(),
});

export const GetReminderResponseScheme = ResponseEnvelope(z.array(PlantRemindersScheme));
export const UpdatedGetReminderResponseScheme = ResponseEnvelope(z.array(PlantRemindersWithPeriodScheme));
export const ReminderResponseScheme = ResponseEnvelope(ReminderScheme);
export const GetReminderSummaryResponseScheme = ResponseEnvelope(ReminderSummaryDataScheme);
export const CompleteReminderResponseScheme = z.object({ success: z.boolean(), time: z.string() });

export const CreateReminderRequestScheme = z.object({
  plantId: z.string(),
  reminderType: ReminderType,
  repeatInterval: RepeatIntervalScheme,
  repeatTime: RepeatTimeScheme,
  autoRemindersEnabled: z.boolean(),
  lastCompletedAt: z.string().optional(),
});
export const UpdateReminderRequestScheme = CreateReminderRequestScheme.extend({ reminderId: z.string() });
export const CompleteReminderRequestScheme = z.object({ plantId: z.string(), reminderType: ReminderType });

export type RepeatInterval = z.infer<typeof RepeatIntervalScheme>;
export type RepeatTime = z.infer<typeof RepeatTimeScheme>;
export type RepeatTimeWithPeriod = z.infer<typeof UpdatedRepeatTimeScheme>;
export type Reminder = z.infer<typeof ReminderScheme>;
export type ReminderWithPeriod = z.infer<typeof ReminderWithPeriodScheme>;
export type PlantRemindersWithPeriod = z.infer<typeof PlantRemindersWithPeriodScheme>;
export type CreateReminderRequest = z.infer<typeof CreateReminderRequestScheme>;
export type UpdateReminderRequest = z.infer<typeof UpdateReminderRequestScheme>;
export type CompleteReminderRequest = z.infer<typeof CompleteReminderRequestScheme>;
