/** What the promise gives, or an error when time is up: the libraries for phones may wait without a limit. */
export function inTime<Value>(promise: Promise<Value>, milliseconds: number): Promise<Value> {
  return new Promise((resolve, reject) => {
    const timeIsUp = () => reject(new Error(`No answer within ${milliseconds / 1000} s`));
    const timer = setTimeout(timeIsUp, milliseconds);
    promise.then(resolve, reject).finally(() => clearTimeout(timer));
  });
}
