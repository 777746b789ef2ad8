import { delay } from './delay';

/** Fetches a part of the application, and tries again first when it fails: a poor line loses a file now and then. */
export async function patiently<Part>(fetchPart: () => Promise<Part>): Promise<Part> {
  for (const pause of [500, 2000]) {
    try {
      return await fetchPart();
    } catch {
      await delay(pause);
    }
  }
  return fetchPart();
}

/** Fetches a part that has no place of its own to say that it is missing: tries for as long as it takes. */
export async function persistently<Part>(fetchPart: () => Promise<Part>): Promise<Part> {
  for (;;) {
    try {
      return await patiently(fetchPart);
    } catch {
      await delay(5000);
    }
  }
}
