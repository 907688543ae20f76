/*
 * Checks which volumes can be read from a log's payload or title, and their conversion to fluid
 * ounces.
 */
import { sampleEntry } from '@test/sampleEntry';

import { getTotalWaterVolumeInFluidOunces, getWaterEntryVolumeInFluidOunces } from './waterVolumes';

// Millilitres count 0.034 each, so 500 give 17. A payload volume of 0 is unusable, and the title's
// 250 mL give 8.5.
test.each([
  [{ payload: { volume: 500, unit: 'ML' } }, 17],
  [{ payload: { volume: 8 } }, 8],
  [{ payload: { volume: 8, unit: null } }, 8],
  [{ payload: { volume: 8, unit: 'cups' } }, undefined],
  [{ payload: { volume: -8, unit: 'oz' } }, undefined],
  [{ title: 'Water - 12.5 fl oz' }, 12.5],
  [{ title: '250 mL', payload: { volume: 0 } }, 8.5],
  [{ title: '8 floz' }, undefined],
])('reads the water of %j', (log, volume) =>
  expect(getWaterEntryVolumeInFluidOunces(sampleEntry(log))).toBe(volume),
);

test('adds up what can be read', () => {
  const logs = [{ payload: { volume: 8, unit: 'fl_oz' } }, { payload: { volume: 250, unit: 'mL' } }, {}];
  // 8 and 250 × 0.034 = 8.5 make 16.5; the log without a volume adds nothing.
  expect(getTotalWaterVolumeInFluidOunces(logs.map(sampleEntry))).toBe(16.5);
});
