/*
 * Checks that at moment 3 the later list's 58 replaces 55, and that the readings of 0 and NaN both
 * disappear.
 */
import { mergeSleepReportHeartRateMetrics } from './mergeSleepReportHeartRateMetrics';

const at = (time: number, value: number) => ({ time, value });

test('the health store knows a moment better than the app, and what is no heart rate is left out', () => {
  const stored = [at(1, 50), at(3, 55), at(4, 0)];
  const ofPhone = [at(2, 52), at(3, 58), at(5, Number.NaN)];
  expect(mergeSleepReportHeartRateMetrics(stored, ofPhone)).toEqual([at(1, 50), at(2, 52), at(3, 58)]);
});
