import type { HealthLogPayload } from '@/data/logs/HealthLogPayload';
import { ALL_SUPPORTED_HEALTH_LOG_TYPES } from '@/data/logs/logTypes';
import type { LogWriteProps } from '@/data/logs/LogWriteProps';
import type { PersistedWaterVolume } from '@/data/water/waterVolumes';
import { logger } from '@/lib/instrumentation/logger';

import type { LogSaveValues } from './LogSaveValues';

export function validateLogTypeForBackend(type: string): void {
  if (ALL_SUPPORTED_HEALTH_LOG_TYPES.includes(type)) return;
  const problem = `Invalid log type before sending to the backend: ${type}`;
  logger.error(`[validateLogTypeForBackend] ${problem}`);
  throw new Error(problem);
}

/** The kinds of log that last from a start to an end. */
const hasEnd = (type: string) => ['EXERCISE', 'SLEEP', 'LIFESTYLE'].includes(type);

/** The times of a log. One that is a moment loses the end that it had as another kind. */
export const timesOf = ({ endTimestamp = null, timestamp, type }: LogSaveValues) => ({
  timestamp,
  endTimestamp: hasEnd(type) ? endTimestamp : null,
});

/** Checks what a screen has of a log and puts it into the form in which logs are stored and sent. */
export function formatValuesForBackend(values: LogSaveValues): LogWriteProps {
  const { source, sourceId, title, type } = values;
  validateLogTypeForBackend(type);
  const isFromAnomaly = source === 'chart_anomaly' || source === 'timeline_anomaly';
  return {
    id: values.id ?? undefined,
    type,
    note: title,
    title,
    ...timesOf(values),
    imageKey: values.imageKey,
    isExcludedFromZone: values.isExcludedFromZone ?? false,
    isExcludedFromGlucoseStats: values.isExcludedFromGlucoseStats ?? false,
    payload: payloadOf(values),
    ...(isFromAnomaly && sourceId && { connectedFeatureId: sourceId }),
  };
}

function payloadOf({ isStrenuous, type, ...values }: LogSaveValues): HealthLogPayload {
  if (type === 'SLEEP') return {};
  const userCreatedISOTime = new Date().toISOString();
  if (type === 'EXERCISE') return { userCreatedISOTime, isStrenuous };
  if (type === 'WATER_INTAKE') return { userCreatedISOTime, ...waterOf(values), source: 'tidera' };
  return { userCreatedISOTime };
}

function waterOf({
  waterVolume,
  waterVolumeOz,
}: Pick<LogSaveValues, 'waterVolume' | 'waterVolumeOz'>): PersistedWaterVolume {
  const { unit, volume } = waterVolume ?? { unit: 'fl_oz' as const, volume: waterVolumeOz ?? 0 };
  if (Number.isFinite(volume) && volume > 0) return { volume, unit };
  throw new Error('Water intake volume is required and must be greater than zero');
}
