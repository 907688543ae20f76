import type { UiDayStat } from '@/data/dayStats/UiDayStat';
import { parseDate } from '@/lib/dateHelper/formatDate';

/** The statistics of a day without glucose, changed as the test needs them. */
export const sampleDayStat = (day: string, fields: Partial<UiDayStat> = {}): UiDayStat => ({
  clientDate: parseDate(day).getTime(),
  clientDateStr: day,
  hoursOfData: 0,
  dayScore: null,
  glucoseAvg: null,
  glucoseMin: null,
  glucoseCvPercent: null,
  percentTimeInTarget: null,
  computationTrigger: '',
  dayScoreVersion: '',
  spikeCount: null,
  spikeDuration: null,
  exerciseDurationMinutes: null,
  glucoseStd: null,
  mealScoreAvg: null,
  recoveryDuration: null,
  sleepDurationMinutes: null,
  stepsSum: null,
  wakingGlucoseAvg: null,
  weightAvg: null,
  createdAt: new Date(0),
  updatedAt: new Date(0),
  ...fields,
});
