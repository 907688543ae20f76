import { maybeSyncRange } from '@/data/sync/maybeSyncRange';

import { zonesDataset } from './zonesDataset';

/** Pulls the zones that a screen shows, unless they are here already. */
export const maybeSyncZones = (from: Date, to: Date) =>
  maybeSyncRange('maybeSyncZones', zonesDataset, from, to);
