import type { HealthLogPayload } from '@/data/logs/HealthLogPayload';

/** What the second entry of a night, at its end, tells of the night. It lives in memory only. */
interface WakeDetails {
  isWake: true;
  wentToBedAt: number;
  outOfBedAt: number;
  fellAsleepAt: number | null;
  wokeUpAt: number | null;
  totalMinutesAsleep: number;
}

/** A log as every screen reads it. */
export interface UiEntry {
  /** Begins with "temp-" until the backend has given the log its id. */
  id: string;
  state: string;
  timestamp: number;
  endTimestamp: number | null;
  type: string;
  machineState: string;
  /** An untitled meal is named after its time of day; other untitled logs have none. */
  title?: string;
  note?: string;
  imageKey: string | null;
  payload?: HealthLogPayload & Partial<WakeDetails>;
  isExcludedFromZone: boolean;
  isExcludedFromGlucoseStats: boolean;
  /** What the member wrote for the AI to analyse. */
  aiDetectionMealDescription: string | null;
  updatedAt?: Date;
}
