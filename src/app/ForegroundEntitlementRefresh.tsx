import { isToday } from 'date-fns/isToday';

import { AI_ASSISTANT_CONNECTIONS_QUERY_KEY } from '@/data/assistant/useAiAssistantConnections';
import { queryClient } from '@/data/backend/queryClient';
import { refetchChallengeData } from '@/data/challenges/refetchChallengeData';
import { ONBOARDING_TASKS_QUERY_KEY } from '@/data/onboarding-tasks/refetchOnboardingTasks';
import { invalidateProgramCaches } from '@/data/programs/invalidateProgramCaches';
import { useSession } from '@/data/session/useSession';
import { useRefetchMe } from '@/data/user/useRefetchMe';
import { useDoOnAppForegrounded } from '@/lib/hooks/useDoOnAppForegrounded';

/** Screens that ask for the same at this return have their requests joined, not broken off and repeated. */
const JOIN = { cancelRefetch: false };

/** On a new day, whatever has stayed on view tells of an old one. */
const refetchWhatIsOfAnotherDay = () =>
  void queryClient.refetchQueries(
    {
      type: 'active',
      stale: true,
      predicate: ({ state }) => state.dataUpdatedAt > 0 && !isToday(state.dataUpdatedAt),
    },
    JOIN,
  );

/** What the member may use, and what they have done, can have changed elsewhere while they were away. */
export function ForegroundEntitlementRefresh() {
  const refetchMe = useRefetchMe();
  useDoOnAppForegrounded(() => {
    void refetchMe();
    if (!useSession.getState().loggedIn) return;
    void queryClient.invalidateQueries({ queryKey: AI_ASSISTANT_CONNECTIONS_QUERY_KEY }, JOIN);
    void queryClient.invalidateQueries({ queryKey: ONBOARDING_TASKS_QUERY_KEY }, JOIN);
    void refetchChallengeData(JOIN);
    invalidateProgramCaches(JOIN);
    refetchWhatIsOfAnotherDay();
  });
  return null;
}
