interface Metadata {
  id?: string;
  /** ISO 8601. */
  lastModifiedTime?: string;
}
interface Moment {
  time: string;
  metadata?: Metadata;
}
interface Interval {
  startTime: string;
  endTime: string;
  metadata?: Metadata;
}

/** Records as Health Connect gives them. Times are ISO 8601 texts. */
export interface HealthConnectRecords {
  BloodGlucose: Moment & { level: { inMilligramsPerDeciliter: number } };
  ExerciseSession: Interval & { exerciseType: number; title?: string };
  Height: Moment & { height: { inInches: number } };
  Hydration: Interval & { volume: { inFluidOuncesUs: number } };
  SleepSession: Interval & {
    title?: string;
    stages?: { startTime: string; endTime: string; stage: number }[];
  };
  Weight: Moment & { weight: { inPounds: number } };
}

interface Totals {
  /** The apps whose records were counted. */
  dataOrigins: string[];
}

/** What Health Connect works out over a range. Without records a total is 0 or missing. */
export interface HealthConnectTotals {
  ActiveCaloriesBurned: Totals & { ACTIVE_CALORIES_TOTAL?: { inKilocalories: number } };
  BasalMetabolicRate: Totals & { BASAL_CALORIES_TOTAL?: { inKilocalories: number } };
  HeartRate: Totals & { BPM_AVG?: number; BPM_MAX?: number; BPM_MIN?: number };
  Hydration: Totals & { VOLUME_TOTAL?: { inFluidOuncesUs: number } };
  Steps: Totals & { COUNT_TOTAL?: number };
  Weight: Totals & { WEIGHT_AVG?: { inPounds: number } };
}

export type RecordType = keyof HealthConnectRecords;
export type TotalsType = keyof HealthConnectTotals;

export interface HealthPermissionEntry {
  accessType: 'read';
  /** The last one opens what is older than 30 days. */
  recordType: RecordType | TotalsType | 'ReadHealthDataHistory';
}

export interface TimeRangeFilter {
  operator: 'between';
  startTime: string;
  endTime: string;
}

export interface Bucket<Type extends TotalsType> {
  startTime: string;
  endTime: string;
  result: HealthConnectTotals[Type];
}

export interface HealthConnectClient {
  /** Whether the phone has Health Connect. */
  initialize: () => Promise<boolean>;
  /** Gives what is granted. Fails with "Service not available" while the Health Connect app is missing. */
  requestPermission: (permissions: HealthPermissionEntry[]) => Promise<HealthPermissionEntry[]>;
  getGrantedPermissions: () => Promise<HealthPermissionEntry[]>;
  openHealthConnectSettings: () => void;
  /** One page, oldest first. */
  readRecords: <Type extends RecordType>(
    recordType: Type,
    options: { timeRangeFilter: TimeRangeFilter; pageToken?: string },
  ) => Promise<{ records: HealthConnectRecords[Type][]; pageToken?: string }>;
  aggregateRecord: <Type extends TotalsType>(request: {
    recordType: Type;
    timeRangeFilter: TimeRangeFilter;
  }) => Promise<HealthConnectTotals[Type]>;
  /** Slices without records may be missing. */
  aggregateGroupByDuration: <Type extends TotalsType>(request: {
    recordType: Type;
    timeRangeFilter: TimeRangeFilter;
    timeRangeSlicer: { duration: 'MINUTES'; length: number };
  }) => Promise<Bucket<Type>[]>;
}
