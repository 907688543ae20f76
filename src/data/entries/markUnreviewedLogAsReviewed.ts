import { UpdatedHealthLogMachineState } from '@/data/gql/enums';
import { updateHealthLogMachineStateMutation } from '@/data/logs/graphql/UpdateHealthLogMachineState';
import { syncDaysAfterWrite, syncDaysUnlessRefused } from '@/data/sync-starts/syncDaysAfterWrite';
import { logger } from '@/lib/instrumentation/logger';
import { showNotice } from '@/lib/notices';

/** The member has seen what the AI made of a meal. It never fails; a meal that is not marked can be approved again. */
export async function markUnreviewedLogAsReviewed({
  logId,
  logTimestamp,
  showToastOnFailure = false,
}: {
  logId: string;
  logTimestamp: number;
  showToastOnFailure?: boolean;
}): Promise<void> {
  try {
    const input = { healthLogId: logId, machineState: UpdatedHealthLogMachineState.Complete };
    await updateHealthLogMachineStateMutation(input);
    syncDaysAfterWrite([logTimestamp], 0);
  } catch (error) {
    syncDaysUnlessRefused(error, [logTimestamp], 0);
    logger.error('[markUnreviewedLogAsReviewed] Error marking log as reviewed', { error });
    if (!showToastOnFailure) return;
    showNotice({
      type: 'error',
      text1: 'Could not mark as reviewed',
      text2: 'There was an issue marking this log as reviewed. Please try again later.',
    });
  }
}
