import dayjs from 'dayjs';
import calendar from 'dayjs/plugin/calendar';

dayjs.extend(calendar);

/** Today's messages say the time, older ones the day. */
export const formatMessageDate = (date: string) => dayjs(date).calendar(null, { sameDay: 'h:mm A' });
