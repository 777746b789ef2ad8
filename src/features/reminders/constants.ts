/** The kinds of care, in the order in which they are listed everywhere. */
export const CareTask = {
  WATERING: 'watering',
  MISTING: 'misting',
  FERTILIZING: 'fertilizing',
  ROTATING: 'rotating',
  CUTTING: 'cutting',
  CARING: 'caring',
} as const;
export type CareTask = (typeof CareTask)[keyof typeof CareTask];

export const RepeatIntervalOptions = { DAYS: 'days', WEEKS: 'weeks', MONTHS: 'months' } as const;
export type RepeatIntervalOptions = (typeof RepeatIntervalOptions)[keyof typeof RepeatIntervalOptions];

export const HourPeriod = { AM: 'AM', PM: 'PM' } as const;
export type HourPeriod = (typeof HourPeriod)[keyof typeof HourPeriod];
