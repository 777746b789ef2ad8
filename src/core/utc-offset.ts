/**
 * How many minutes the phone's clock is ahead of UTC. Not from `Date`, which on phones keeps to the time zone of
 * before a journey until somebody returns to the application, while formatted texts follow the traveller.
 */
export function getUtcOffset(): number {
  const now = new Date();
  const parts = new Intl.DateTimeFormat('en-US', {
    year: 'numeric',
    month: 'numeric',
    day: 'numeric',
    hour: 'numeric',
    minute: 'numeric',
    hourCycle: 'h23',
  }).formatToParts(now);
  const read = (type: string) => Number(parts.find((part) => part.type === type)?.value);
  // Just past midnight Android says 24.
  const hour = read('hour') % 24;
  const clock = Date.UTC(read('year'), read('month') - 1, read('day'), hour, read('minute'));
  // The seconds of the running minute are missing.
  return Math.ceil((clock - now.getTime()) / 60_000);
}
