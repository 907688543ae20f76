import type { SupportedTargetMetricType } from '../types';

/** A time during which one target held. */
export interface HabitPeriod {
  metricType: SupportedTargetMetricType;
  targetValue: number;
  /** 1 to 3 have a ring. */
  priority: number;
  startDate: string;
  /** The day after its last one; none while it is in force. */
  endDate?: string;
}
