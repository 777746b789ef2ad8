/** Analytics refuses texts of more than 100 characters. */
export const truncateAnalyticsValue = <Value>(value: Value) =>
  typeof value === 'string' ? value.slice(0, 100) : value;

export const removeFalsyObjectValues = <Values extends object>(values: Values) =>
  Object.fromEntries(Object.entries(values).filter(([, value]) => value)) as Partial<Values>;
