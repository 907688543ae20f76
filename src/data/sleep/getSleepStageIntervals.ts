const STAGES = {
  AWAKE: 'awake',
  REM: 'rem',
  CORE: 'core',
  DEEP: 'deep',
  ASLEEP: 'asleep',
  INBED: 'inBed',
} as const;

export interface SleepStageInterval<Time = number> {
  type: (typeof STAGES)[keyof typeof STAGES] | 'unknown';
  start: Time;
  end: Time;
}

const isKnown = (type: string): type is keyof typeof STAGES => Object.hasOwn(STAGES, type);

/** The backend's sleep stages in the app's words. A night without stages gives no list at all. */
export function getSleepStageIntervals<Time>(
  stages?: readonly { type: string; start: Time; end: Time }[] | null,
): SleepStageInterval<Time>[] | undefined {
  if (!stages?.length) return undefined;
  return stages.map(({ type, start, end }) => ({
    type: isKnown(type) ? STAGES[type] : 'unknown',
    start,
    end,
  }));
}
