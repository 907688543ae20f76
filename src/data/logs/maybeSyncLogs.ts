import { maybeSyncRange } from '@/data/sync/maybeSyncRange';

import { logsDataset } from './logsDataset';

/** Pulls the logs that a screen shows, unless they are here already. */
export const maybeSyncLogs = (from: Date, to: Date) => maybeSyncRange('maybeSyncLogs', logsDataset, from, to);
