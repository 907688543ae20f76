import type { SensorStatus } from '@/data/start-up/useStartupDataStore';

export type SensorState = 'notConnected' | 'inactive' | 'active';

/** In which state the member's sensor account is. */
export function standardStateGetter(status: SensorStatus | null | undefined): SensorState {
  if (!status?.isConnected) return 'notConnected';
  return status.mostRecentValue && status.active !== false ? 'active' : 'inactive';
}
