const OPENING_TIME = 5000;
const pause = () => new Promise((resolve) => setTimeout(resolve, 50));

/** Looks again and again until the camera is open; whoever is quicker with the shutter waits for it. */
export async function waitForCamera<T>(look: () => T | null | undefined | false): Promise<T> {
  const latest = Date.now() + OPENING_TIME;
  for (;;) {
    const found = look();
    if (found) return found;
    if (Date.now() >= latest) throw new Error('The camera does not open');
    await pause();
  }
}
