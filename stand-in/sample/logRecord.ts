import type { BackendFoodItem, HealthLog, HealthLogType } from '../types';

/** A log as the backend keeps it, together with a meal's foods. */
export interface LogRecord extends HealthLog {
  createdAt: number;
  /** When the log got its present time. Of two logs, the one that was there first makes the zone. */
  placedAt: number;
  foods: BackendFoodItem[];
  /** What AI will have found in a described or photographed meal. */
  analysis?: { doneAt: number; title: string; foods: BackendFoodItem[] };
}

type Essentials = Pick<LogRecord, 'pubId' | 'userId' | 'type' | 'timestamp' | 'createdAt'>;

export const createLogRecord = (log: Essentials & Partial<LogRecord>): LogRecord => ({
  id: log.pubId,
  state: 'active',
  machineState: 'COMPLETE',
  isExcludedFromZone: false,
  isExcludedFromGlucoseStats: false,
  clientTime: log.createdAt,
  updatedAt: log.createdAt,
  placedAt: log.createdAt,
  foods: [],
  ...log,
});

const MEALS: HealthLogType[] = ['FOOD', 'FOOD_WITH_MACROS'];
export const isMeal = ({ type }: { type: HealthLogType }) => MEALS.includes(type);

/** The sum of one nutrient over the foods of these logs. */
export const sumOf = (nutrient: string, logs: Pick<LogRecord, 'foods'>[]) =>
  logs.flatMap(({ foods }) => foods).reduce((sum, { macros }) => sum + (macros?.[nutrient] ?? 0), 0);

/** A described or photographed meal is empty until its analysis is done. */
export function analysed(log: LogRecord, now: number): LogRecord {
  const { analysis, ...rest } = log;
  if (!analysis || now < analysis.doneAt) return log;
  const { doneAt, title, foods } = analysis;
  const updatedAt = Math.max(log.updatedAt, doneAt);
  return { ...rest, title: log.title || title, foods, machineState: 'UNREVIEWED', updatedAt };
}
