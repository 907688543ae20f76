import { AI_ASSISTANT_CONNECTIONS_QUERY_KEY } from '@/data/assistant/useAiAssistantConnections';
import { queryClient } from '@/data/backend/queryClient';
import { refetchOnboardingTasks } from '@/data/onboarding-tasks/refetchOnboardingTasks';
import { invalidateProgramCaches } from '@/data/programs/invalidateProgramCaches';
import { useSession } from '@/data/session/useSession';
import { useRefetchMe } from '@/data/user/useRefetchMe';
import { useDoOnAppForegrounded } from '@/lib/hooks/useDoOnAppForegrounded';

/** What the member may use can have changed elsewhere while they were away. */
export function ForegroundEntitlementRefresh() {
  const refetchMe = useRefetchMe();
  useDoOnAppForegrounded(() => {
    void refetchMe();
    if (!useSession.getState().loggedIn) return;
    void queryClient.invalidateQueries({ queryKey: AI_ASSISTANT_CONNECTIONS_QUERY_KEY });
    void refetchOnboardingTasks();
    invalidateProgramCaches();
  });
  return null;
}
