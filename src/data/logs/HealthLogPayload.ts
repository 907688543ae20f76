type Optional<T> = { [K in keyof T]?: T[K] | null };

export type SleepMetadata = Optional<{
  /** Minutes asleep, without the time awake in bed. */
  asleepDuration: number;
  externalIds: string[];
  fellAsleepAt: number;
  lastModifiedTime: number;
  sleepType: string;
  sources: string[];
  wokeUpAt: number;
}>;

/** What the phone's health store measured during the log. */
export type MetricStats = Optional<{
  heartRate: Optional<{ discreteAverage: number; discreteMin: number; discreteMax: number }>;
  steps: Optional<{ cumulativeSum: number }>;
}>;

type CycleSign<T> = Optional<{ value: T; description: string; source: string; firstDayOfCycle: unknown }>;

/** What a log tells beyond its title, note and times. Each kind of log fills its own fields; the backend sends null for the others. */
export type HealthLogPayload = Optional<{
  isStrenuous: boolean;
  /** Names the glyph of an exercise; the backend finds it by the title. */
  icon: string;
  isImportedFromHealthApp: boolean;
  userEditedTitle: boolean;
  /** When the member wrote the log, as an ISO text. */
  userCreatedISOTime: string;
  sleepMetadata: SleepMetadata;
  volume: number;
  unit: string;
  /** "tidera" for water that was logged in the app. */
  source: string;
  metricStats: MetricStats;
  dayOfCycle: number;
  phase: string;
  averageCycleLength: number;
  menstrualFlow: CycleSign<unknown>;
  bbt: CycleSign<number>;
}>;
