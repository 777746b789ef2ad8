// The date library is set up here and nowhere else: a plugin or a first day of the week must not depend on which
// screen was opened first.
// biome-ignore lint/plugin/wrapped-libraries: the one place that may.
import dayjs from 'dayjs';
import calendar from 'dayjs/plugin/calendar';
import isoWeek from 'dayjs/plugin/isoWeek';
import relativeTime from 'dayjs/plugin/relativeTime';
import updateLocale from 'dayjs/plugin/updateLocale';

dayjs.extend(calendar);
dayjs.extend(isoWeek);
dayjs.extend(relativeTime);
dayjs.extend(updateLocale);
dayjs.updateLocale('en', { weekStart: 1 });

export type Dayjs = dayjs.Dayjs;
export { dayjs };
