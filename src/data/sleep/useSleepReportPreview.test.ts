/*
 * Builds the card and the full report of the same night and expects one score from both, with and
 * without a measured time asleep.
 */
import { sampleEntry } from '@test/sampleEntry';

import { buildSleepReportSummary } from './buildSleepReportSummary';
import { getSleepDataFromEntry } from './SleepDataParams';
import { buildSleepReportPreview } from './useSleepReportPreview';

const timestamp = new Date('2025-11-03T23:00').getTime();
/**
 * From 23:00 to 07:00 makes 480 minutes, hence "8 hr in bed". The measured 400 minutes take
 * precedence and read "6 hr 40 min asleep".
 */
const endTimestamp = new Date('2025-11-04T07:00').getTime();

test.each([
  ['a night that was measured', { asleepDuration: 400 }, '6 hr 40 min asleep'],
  ['a night of which only the time in bed is known', undefined, '8 hr in bed'],
])('%s has the same score on its card as in its report', (_, sleepMetadata, durationText) => {
  const night = sampleEntry({ type: 'SLEEP', timestamp, endTimestamp, payload: { sleepMetadata } });
  const preview = buildSleepReportPreview(getSleepDataFromEntry(night)!);
  const report = buildSleepReportSummary({ timestamp, endTimestamp, sleepMetadata });
  expect(preview.report.score).toEqual(report.score);
  expect(preview.durationText).toBe(durationText);
});
