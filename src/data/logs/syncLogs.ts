import { handleSyncResultPromises } from '@/data/sync/handleSyncResultPromises';
import { resetControlFlagsIfTableIsEmpty } from '@/data/sync/resetControlFlagsIfTableIsEmpty';
import { syncDataBackwards } from '@/data/sync/syncDataBackwards';
import { syncDataForwards } from '@/data/sync/syncDataForwards';
import { deleteTemporaryZones } from '@/data/zones/temporaryZones';
import { zonesDataset } from '@/data/zones/zonesDataset';

import { logsDataset } from './logsDataset';

/** Pulls what is new in logs and zones and, unless it runs forwards only, the next windows of the past. */
export const syncLogs = (forwardsOnly = true) =>
  handleSyncResultPromises('logs_zones', [
    () => resetControlFlagsIfTableIsEmpty(logsDataset),
    () => resetControlFlagsIfTableIsEmpty(zonesDataset),
    () => syncDataForwards(logsDataset),
    () => syncDataForwards(zonesDataset),
    deleteTemporaryZones,
    ...(forwardsOnly ? [] : [() => syncDataBackwards(logsDataset), () => syncDataBackwards(zonesDataset)]),
  ]);
