import type { RefreshSensorDataWithStatusMutation } from '@/data/gql/graphql';
import type { SensorStatus } from '@/data/start-up/useStartupDataStore';

import type { SensorState } from './standardStateGetter';

/** Only what the member asks for makes the backend fetch readings at once. */
export type SensorRefreshTrigger = 'auto' | 'user_app_focus' | 'user_initiated';

export type SensorRefreshResult = NonNullable<
  RefreshSensorDataWithStatusMutation['refreshSensorDataWithStatus']
>;

/** The road by which the member's readings come, the same for every sensor. */
export interface GlucoseSource {
  state: SensorState;
  data: SensorStatus | null;
  /** The time of the newest reading. */
  lastSynced: number | null;
  lastSyncedString: string;
  /** Something is loaded or refreshed. */
  showLoading: boolean;
  hasError: boolean;
  isBiosensor: boolean;
  isG7: boolean;
  /** Starts to link the sensor's account. */
  connect: () => void;
  /** Starts the sensor's set-up. */
  onboard: () => void;
  refresh: (trigger?: SensorRefreshTrigger) => Promise<SensorRefreshResult | null>;
}
