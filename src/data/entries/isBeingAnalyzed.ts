import { HealthLogMachineState } from '@/data/gql/enums';
import { isOfflineRecord } from '@/data/logs/offlineRecords';

import type { UiEntry } from './UiEntry';

/** Whether AI looks at a meal right now. One that has not reached the backend yet still waits for that. */
export const isBeingAnalyzed = ({ id, machineState }: Pick<UiEntry, 'id' | 'machineState'>): boolean =>
  machineState === HealthLogMachineState.Analyzing && !isOfflineRecord(id);
