import { dayjs } from '@/core/dates';

/** Today's messages say the time, older ones the day. */
export const formatMessageDate = (date: string, now = new Date()) =>
  dayjs(date).calendar(now, { sameDay: 'h:mm A' });
