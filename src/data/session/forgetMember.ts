import { clearQueryCache } from '@/data/backend/queryClient';
import { disownPushToken } from '@/data/notifications/pushToken';
import { keepUnsentEntries } from '@/data/offline-data/unsentEntries';
import { Storage } from '@/lib/auth/Storage';
import { resetMemberData } from '@/lib/memberData';
import { posthog } from '@/lib/posthog/posthog';
import { AppStorage } from '@/lib/storage/AppStorage';
import { asyncStorage } from '@/platform/asyncStorage';
import { dropMemberFiles, dropWebData } from '@/platform/memberFiles';

import { emptyDatabase } from './databaseOwner';
import { useSession } from './useSession';

interface Options {
  /** Entries that were not sent wait on the phone for the member's next sign-in. */
  keepsUnsent: boolean;
  onError: (error: unknown) => void;
}

/**
 * Removes all that a member has on this phone. A step that fails keeps none of the others from it.
 *
 * The tokens go first, so that nothing comes in any more. The session ends after all that is stored: when the app is
 * closed meanwhile, its next start finds a member without tokens and begins again. What is in memory comes last,
 * because some of it begins with what is stored.
 */
export async function forgetMember({ keepsUnsent, onError }: Options): Promise<void> {
  const steps = [
    Storage.forget,
    disownPushToken,
    () => emptyDatabase(keepsUnsent ? keepUnsentEntries : undefined),
    clearQueryCache,
    posthog.reset,
    dropMemberFiles,
    dropWebData,
    asyncStorage.clear,
    AppStorage.clearDb,
    useSession.getState().deleteSession,
    resetMemberData,
  ];
  for (const step of steps) {
    try {
      await step();
    } catch (error) {
      onError(error);
    }
  }
}
