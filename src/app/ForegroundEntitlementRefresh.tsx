import { isToday } from 'date-fns/isToday';
import { useEffect } from 'react';

import { AI_ASSISTANT_CONNECTIONS_QUERY_KEY } from '@/data/assistant/useAiAssistantConnections';
import { queryClient } from '@/data/backend/queryClient';
import { refetchChallengeData } from '@/data/challenges/refetchChallengeData';
import { GLP1_ADHERENCE_SUMMARY_QUERY_KEY } from '@/data/glp1/useGLP1AdherenceSummary';
import { GLP1_TODAY_SUMMARY_QUERY_KEY } from '@/data/glp1/useGLP1TodaySummary';
import { goalKeys } from '@/data/goals/goalKeys';
import { onSumsChanged } from '@/data/logs/changedDays';
import { ONBOARDING_TASKS_QUERY_KEY } from '@/data/onboarding-tasks/refetchOnboardingTasks';
import { invalidateProgramCaches } from '@/data/programs/invalidateProgramCaches';
import { BASELINE_STATUS_QUERY_KEY } from '@/data/programs/useBaselineStatus';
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

const MADE_OF_LOGS = [
  goalKeys.all,
  BASELINE_STATUS_QUERY_KEY,
  GLP1_TODAY_SUMMARY_QUERY_KEY,
  GLP1_ADHERENCE_SUMMARY_QUERY_KEY,
];

/** At once where a screen shows it, else at the next need. A request under way may be from before the change. */
function refetchWhatIsMadeOfLogs(): void {
  for (const queryKey of MADE_OF_LOGS) void queryClient.invalidateQueries({ queryKey });
  void refetchChallengeData();
}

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
  useEffect(() => onSumsChanged(refetchWhatIsMadeOfLogs), []);
  return null;
}
