/** From 0 to 1. A value above 1 is a percentage. */
export function toFraction(value: number) {
  if (!Number.isFinite(value)) return 0;
  return Math.min(Math.max(value > 1 ? value / 100 : value, 0), 1);
}
