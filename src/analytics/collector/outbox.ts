export type CollectorEvent = { eventName: string; user_id: string | null; user_pseudo_id: string | null };

const outbox: CollectorEvent[] = [];

/**
 * The client brings the event catalogue and its validator along, which the first screen should not wait for.
 * Until it has loaded, events keep their order here; should loading fail, the next event tries again.
 */
export async function sendToCollector(event: CollectorEvent) {
  outbox.push(event);
  try {
    const { tallixAnalytic, baseXLoggingParams } = await import('./tallix-analytic');
    for (const waiting of outbox.splice(0)) tallixAnalytic.sendEvent({ ...waiting, ...baseXLoggingParams });
  } catch (error) {
    console.error('Unable to load the collector client', error);
  }
}
