/** By HealthKit's values for a day of bleeding. */
const FLOWS = ['None', 'Unspecified', 'Light', 'Medium', 'Heavy'];

export const displayableMenstrualFlowValueIOS = (value: number): string => FLOWS[value] ?? 'Unknown';
