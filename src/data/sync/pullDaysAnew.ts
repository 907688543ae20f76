import { max } from 'date-fns/max';
import { min } from 'date-fns/min';

import { forgetSyncedDays, type SyncedDaysDataset } from '@/data/syncControl/syncedDays';
import { formatDate } from '@/lib/dateHelper/formatDate';

import { pulls } from './pulls';

/** What the backend works out from readings changes with them. */
const DATASETS = {
  glucose: ['glucose', 'glucose_states', 'anomalies'],
  steps: ['steps'],
} satisfies Record<string, SyncedDaysDataset[]>;

/**
 * For whoever has brought readings of these times to the backend. Their days may have been pulled before, and nobody
 * would ask for them again.
 */
export async function pullDaysAnew(kind: keyof typeof DATASETS, times: (Date | number)[]): Promise<void> {
  if (!times.length) return;
  const days = [formatDate(min(times)), formatDate(max(times))] as const;
  for (const dataset of DATASETS[kind]) await forgetSyncedDays(dataset, days);
  for (const dataset of DATASETS[kind]) void pulls.invalidateQueries({ queryKey: [dataset] });
}
