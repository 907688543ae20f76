import type { LookupDirection } from '@/data/gql/enums';
import type { SyncControlFlag } from '@/data/syncControl/SyncControlFlags';

import type { SyncResult } from './SyncResult';

/** A dataset that is pulled in windows of days, back to the member's start and on to tomorrow. */
export interface WindowedDataset {
  name: string;
  /** Pulls one window into the local table. */
  syncPerBatch(direction: LookupDirection, fromDate: Date, toDate: Date): Promise<SyncResult>;
  /** The most windows that one walk pulls. */
  maxBatchIterations: number;
  /** A window has one day more. */
  daysToSync: number;
  syncControlFlagFrom: SyncControlFlag;
  syncControlFlagTo: SyncControlFlag;
  /** Records that the backend does not know yet do not count. */
  mostRecentRecordByUpdatedAt(): Promise<object | null>;
  /** Where to stop going back, in milliseconds, if not at the member's start. */
  syncBackwardsUntil?: number;
}
