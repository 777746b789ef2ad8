/** The kinds of care, in the order in which a plant's pages offer them. Other lists use `careInOrder`. */
export const CareTask = {
  WATERING: 'watering',
  MISTING: 'misting',
  FERTILIZING: 'fertilizing',
  ROTATING: 'rotating',
  CUTTING: 'cutting',
  CARING: 'caring',
} as const;
export type CareTask = (typeof CareTask)[keyof typeof CareTask];

/** The care that has a list entry of its own; "caring" is whatever else a plant may need. */
export type ListedCare = Exclude<CareTask, 'caring'>;

/** Care in the order of one screen. It doesn't compile while a kind is missing. */
export const careInOrder = <const Order extends readonly ListedCare[]>(
  order: ListedCare extends Order[number] ? Order : `${Exclude<ListedCare, Order[number]>} is missing`,
) => order as Order;

export const RepeatIntervalOptions = { DAYS: 'days', WEEKS: 'weeks', MONTHS: 'months' } as const;
export type RepeatIntervalOptions = (typeof RepeatIntervalOptions)[keyof typeof RepeatIntervalOptions];

export const HourPeriod = { AM: 'AM', PM: 'PM' } as const;
export type HourPeriod = (typeof HourPeriod)[keyof typeof HourPeriod];
