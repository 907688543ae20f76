const HEAVY = 3;

/** The average of a day's samples in words. 1 is light, 2 medium, 3 heavy. */
export function displayableMenstrualFlow(average: number): string {
  if (average === 0) return 'None';
  if (average > HEAVY) return 'Unspecified';
  if (average < 1.5) return 'Light';
  return average < 2.5 ? 'Medium' : 'Heavy';
}
