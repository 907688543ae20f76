import type { PersistedWaterVolume } from '@/data/water/waterVolumes';
import type { LogSource } from '@/navigation/core/LogSource';

/** One log as a screen hands it over to be saved. */
export interface LogSaveValues {
  /** Of the log to change; without one a new log is made. */
  id?: string | null;
  type: string;
  title?: string | null;
  /** Only for the record of what members use: a saved log has its title as note too. */
  note?: string | null;
  timestamp: number;
  endTimestamp?: number | null;
  imageKey?: string | null;
  /** The member has left the photo as it was. Its upload may have given it another key since the form was opened. */
  keepsPhoto?: boolean;
  isStrenuous?: boolean | null;
  isExcludedFromZone?: boolean | null;
  isExcludedFromGlucoseStats?: boolean | null;
  source?: LogSource;
  /** The glucose anomaly from which the log was started. */
  sourceId?: string | null;
  waterVolumeOz?: number | null;
  waterVolume?: PersistedWaterVolume | null;
  /**
   * For editors of the time: only start and end change. All else stays as it is stored, whatever stands here;
   * an untitled meal keeps being named after its time of day.
   */
  isTimeChange?: boolean;
}
