import { HealthLogMachineState } from '@/data/gql/enums';
import { syncInBackground } from '@/data/sync/syncInBackground';
import { SECOND_MS } from '@/lib/dateHelper/units';
import { registerMemberData } from '@/lib/memberData';

import { getSentLogsInMachineState } from './logQueries';

/** Most analyses take seconds. One that has not ended by the last look waits for the next usual pull. */
const PAUSES = [5, 10, 20, 40, 80].map((seconds) => seconds * SECOND_MS);

/** How often each log has been looked for. */
const looks = new Map<string, number>();
let next: ReturnType<typeof setTimeout> | undefined;

registerMemberData('analyses', () => {
  clearTimeout(next);
  next = undefined;
  looks.clear();
});

/**
 * Pulls again while the backend analyses a meal. It tells the end of it with a push message, but not every phone hears
 * these, and the day's sums would then be ahead of its meals.
 */
export async function followAnalyses(pull: () => Promise<unknown>): Promise<void> {
  const analyzing = await getSentLogsInMachineState(HealthLogMachineState.Analyzing).fetch();
  if (next || !analyzing.length) return;
  const looksSoFar = ({ id }: { id: string }) => looks.get(id) ?? 0;
  const pause = PAUSES[Math.min(...analyzing.map(looksSoFar))];
  if (!pause) return;
  next = setTimeout(() => {
    next = undefined;
    for (const log of analyzing) looks.set(log.id, looksSoFar(log) + 1);
    syncInBackground('analyzed logs', pull());
  }, pause);
}
