const CONSUMED_UNIT = 100_000;

/** The backend sends the calories of a day as one number: those eaten before the last five digits, those burned in them. */
export const decodeEnergyBalance = (value: number): { energyConsumed: number; energyBurned: number } => ({
  energyConsumed: Math.floor(value / CONSUMED_UNIT),
  energyBurned: value % CONSUMED_UNIT,
});
