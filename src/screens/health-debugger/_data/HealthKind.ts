/** One record as the list shows it. */
export interface HealthRow {
  date: string;
  date2?: string;
  value: string;
}

interface RawData<Raw> {
  /** Names the kind in the exported file. */
  dataType: string;
  /** The records between two moments as the health store has them. */
  rawDataFn: (from: Date, to: Date) => Promise<readonly Raw[]>;
  countFn?: (records: readonly Raw[]) => number;
}

/** One kind of health data, and how the app reads it. */
export interface HealthKind<Item = unknown, Raw = unknown> {
  /** Whether its permissions have been requested. */
  permissionsFn: () => Promise<boolean>;
  /** What its reader finds in the days before now. */
  dataFn: () => Promise<readonly Item[]>;
  formatFn: (item: Item) => HealthRow;
  /** Where Apple Health shows it. */
  place: string;
  raw?: RawData<Raw>;
}
