/** How long a text takes to write itself out: `duration` milliseconds for every `durationByChar` characters. */
export const writingTime = (text: string, duration = 750, durationByChar = 25) =>
  Math.max(Math.floor(text.length / durationByChar), 1) * duration;
