/*
 * Decides which prompt about labs to show. The visit history, the flags of what was seen and the
 * days of usage go into getLabsPrompt. If that yields 'results_are_in', the progress query for the
 * prompt's visit is switched on, and the prompt is held back until that query has settled.
 */
import { useQuery } from '@apollo/client/react';
import { useEffect, useMemo } from 'react';

import { useMemberUsage } from '@/data/user/useMemberUsage';
import { useUserValue } from '@/data/user/useUserValue';
import { sendErrorReport } from '@/lib/instrumentation/sendErrorReport';

import { GetPhlebotomyVisitHistory } from './graphql/GetPhlebotomyVisitHistory';
import { getLabsPrompt, type LabsModalDisplayFlags } from './labsPrompt';
import { useGetLabResultsProgress } from './useGetLabResultsProgress';

const NOTHING_SEEN: LabsModalDisplayFlags = {
  discovery_modal_seen: false,
  results_are_in_seen: {},
  time_for_another_test_seen: {},
};

export const useLabsModalDisplayFlags = () =>
  useUserValue<LabsModalDisplayFlags>('labs_modal_display', NOTHING_SEEN);

function useGetPhlebotomyVisitHistory() {
  const { data, error, loading } = useQuery(GetPhlebotomyVisitHistory, { fetchPolicy: 'cache-and-network' });
  useEffect(() => {
    if (error) sendErrorReport(error, 'useGetPhlebotomyVisitHistory');
  }, [error]);
  // Memoised so that the list keeps its identity between renders, since the prompt's memo depends
  // on it.
  const visits = useMemo(() => data?.phlebotomyVisitHistory?.filter((visit) => visit !== null) ?? [], [data]);
  // An error counts as a failure only when there is no data beside it.
  return { visits, isLoading: loading, hasFailed: !!error && !data };
}

/** What to tell the member about labs now. New results wait until it is known how many of them are there. */
export function useLabsModal() {
  const { visits, isLoading, hasFailed } = useGetPhlebotomyVisitHistory();
  const { daysFromFirstDayOfUsage } = useMemberUsage();
  const [flags] = useLabsModalDisplayFlags();
  // With the history unknown, visits is an empty list, which would look like a member who never
  // had a visit; no prompt is worked out then.
  const isUnknown = isLoading || hasFailed;
  const prompt = useMemo(
    () => (isUnknown ? null : getLabsPrompt({ visits, flags, daysFromFirstDayOfUsage })),
    [isUnknown, visits, flags, daysFromFirstDayOfUsage],
  );
  const needsProgress = prompt?.type === 'results_are_in';
  const progress = useGetLabResultsProgress(prompt?.visitId, { enabled: needsProgress, requireFresh: true });
  // An answer kept from an earlier mount does not count, nor does one that is being refetched. An
  // error settles it too: the prompt then shows with resultsProgress null instead of waiting for
  // good.
  const isSettled =
    progress.isFetchedAfterMount && !progress.isFetching && (progress.isSuccess || progress.isError);
  return {
    prompt: needsProgress && !isSettled ? null : prompt,
    resultsProgress: needsProgress && progress.isSuccess ? progress.data : null,
  };
}
