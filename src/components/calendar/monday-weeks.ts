import dayjs from 'dayjs';
import updateLocale from 'dayjs/plugin/updateLocale';

// For the whole application, and from its start: a week must not change its first day once a calendar has been seen.
dayjs.extend(updateLocale);
dayjs.updateLocale('en', { weekStart: 1 });
