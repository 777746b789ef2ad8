import { dayjs } from '@/core/dates';

/** Today's messages say the time, older ones the day. */
export const formatMessageDate = (date: string) => dayjs(date).calendar(null, { sameDay: 'h:mm A' });
