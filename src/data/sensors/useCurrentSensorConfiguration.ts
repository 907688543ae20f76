import { useMe } from '@/data/user/useMe';

import type { SensorConfiguration } from './matchOnConfigs';

/** Null without a member and for one without a sensor. */
export const useCurrentSensorConfiguration = (): SensorConfiguration | null =>
  useMe().me?.sensorConfig ?? null;

/** The sensor of the last kit that the member has ordered, null without one. */
export const useLastSensorConfigOrdered = (): SensorConfiguration | null =>
  useMe().me?.lastSensorConfigOrdered ?? null;
