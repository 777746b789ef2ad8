/** Keeps keyboard and screen reader from what is covered: `inert` is the browser's word for it, the other the phone's. */
export const outOfReach = (isCovered: boolean) => ({
  inert: isCovered,
  importantForAccessibility: isCovered ? ('no-hide-descendants' as const) : ('auto' as const),
});
