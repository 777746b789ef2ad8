/** A phone has no Tab key, and its screen reader could not press a day that is no stop for one. */
export const stripKeys = {};
export const dayKeys = (_isStop: boolean) => ({});
