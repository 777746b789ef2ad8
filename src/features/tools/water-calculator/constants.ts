/**
 * Fixed values of the water calculator: its error codes, and the units and ranges of its inputs.
 * `as const` keeps the strings as literal types, so that a mistyped code or unit fails to compile.
 */
export const WaterCalculatorErrorCodes = {
  NO_CREDIT_DATA: 'no_credit_data',
  NO_WATER_CALCULATION_CREDIT_DATA: 'no_water_calculation_credit_data',
  NOT_ENOUGH_WATER_CALCULATION_CREDIT: 'not_enough_water_calculation_credit',
  NO_WATER_CALCULATION_DATA: 'no_water_calculation_data',
  CALCULATION_ERROR: 'calculation_error',
} as const;

export const FluidScale = { OZ: 'oz', ML: 'ml' } as const;
/**
 * Shares its name with the object above and comes out as 'oz' | 'ml', so one import serves as both
 * type and value.
 */
export type FluidScale = (typeof FluidScale)[keyof typeof FluidScale];

export const humidityRange = { min: 0, max: 100 };

export const temperatureUnits = [
  { id: 0, label: '°C', range: { min: -4, max: 40 } },
  { id: 1, label: '°F', range: { min: -4, max: 104 } },
];

/** The pot's diameter. */
export const measurementUnits = [
  { id: 0, label: 'CM', range: { min: 5, max: 50 } },
  { id: 1, label: 'IN', range: { min: 2, max: 19.7 } },
];

export const fluidScaleUnits = [
  { id: 0, label: 'ML', unit: FluidScale.ML },
  { id: 1, label: 'OZ', unit: FluidScale.OZ },
];
