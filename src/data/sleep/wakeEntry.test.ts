/*
 * Checks the way from a night to the entry for its end and back again. The wake entry has an id
 * and time of its own, and carries the bedtime that the way back needs.
 */
import { sampleEntry } from '@test/sampleEntry';

import {
  createWakeLogFromOriginalSleepEntry,
  getSleepLogWithCorrectIdAndTimestamps,
  isWakeLog,
} from './wakeEntry';

const wentToBedAt = new Date('2025-11-03T23:00').getTime();
/**
 * One second short of eight hours: 479 minutes and 59 seconds are cut to 479, where rounding would
 * give 480.
 */
const outOfBedAt = new Date('2025-11-04T06:59:59').getTime();
const night = sampleEntry({ id: 'night', type: 'SLEEP', timestamp: wentToBedAt, endTimestamp: outOfBedAt });

test('gives a night an entry for its end, which leads back to it', () => {
  const wake = createWakeLogFromOriginalSleepEntry(night);
  expect(wake).toMatchObject({
    id: 'night-WAKE',
    timestamp: outOfBedAt,
    payload: { wentToBedAt, outOfBedAt, fellAsleepAt: null, wokeUpAt: null, totalMinutesAsleep: 479 },
  });
  expect([night, wake!].map(isWakeLog)).toEqual([false, true]);
  expect(getSleepLogWithCorrectIdAndTimestamps(wake!)).toMatchObject({ id: 'night', timestamp: wentToBedAt });
  expect(getSleepLogWithCorrectIdAndTimestamps(night)).toEqual(night);
});

// A missing end, a zero and an end equal to bedtime all count as a night without a length.
test.each([null, 0, wentToBedAt])('has no waking for a night that ends at %s', (endTimestamp) =>
  expect(createWakeLogFromOriginalSleepEntry({ ...night, endTimestamp })).toBeNull(),
);
