import { MINUTE_MS } from './calendar';

/** One cycle of a night. It ends with a moment awake. */
const CYCLE: [type: string, minutes: number][] = [
  ['CORE', 25],
  ['DEEP', 30],
  ['CORE', 15],
  ['REM', 20],
  ['AWAKE', 4],
];

/** The stages from falling asleep to waking up. */
export function sleepStages(fellAsleepAt: number, wokeUpAt: number) {
  const stages: { type: string; start: number; end: number }[] = [];
  for (let start = fellAsleepAt; start < wokeUpAt;) {
    const [type, minutes] = CYCLE[stages.length % CYCLE.length] ?? ['CORE', 20];
    const end = Math.min(start + minutes * MINUTE_MS, wokeUpAt);
    stages.push({ type, start, end });
    start = end;
  }
  return stages;
}

export const minutesAsleep = (fellAsleepAt: number, wokeUpAt: number) =>
  sleepStages(fellAsleepAt, wokeUpAt)
    .filter(({ type }) => type !== 'AWAKE')
    .reduce((sum, { start, end }) => sum + (end - start) / MINUTE_MS, 0);
