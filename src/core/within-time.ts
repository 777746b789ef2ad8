/** What the promise gives, or nothing when it fails or takes too long. */
export function withinTime<Value>(promise: Promise<Value>, milliseconds: number) {
  return new Promise<Value | undefined>((resolve) => {
    const timer = setTimeout(() => resolve(undefined), milliseconds);
    promise.then(resolve, () => resolve(undefined)).finally(() => clearTimeout(timer));
  });
}
