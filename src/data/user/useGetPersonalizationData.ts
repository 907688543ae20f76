import { useQuery } from '@apollo/client/react';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useMemo } from 'react';

import { getMostRecentDayStatsWithWeightQuery } from '@/data/dayStats/dayStatsQueries';
import type { GetPersonalizationDataQuery } from '@/data/gql/graphql';
import { useDataFetchState } from '@/data/useDataFetchState';

import { GetHeight } from './graphql/GetHeight';
import { GetPersonalizationData } from './graphql/GetPersonalizationData';
import { useCompletedOnboarding } from './useCompletedOnboarding';

type Demographics = NonNullable<GetPersonalizationDataQuery['me']['demographics']>;

/** Inches and pounds. */
export type PersonalizationParams = Demographics & { height?: number; weight?: number };

/** The member's answers about themselves, asked for again whenever the screen comes back on view. */
export function useGetPersonalizationData() {
  const isComplete = useCompletedOnboarding();
  const options = { fetchPolicy: 'cache-and-network', skip: !isComplete } as const;
  const answers = useQuery(GetPersonalizationData, options);
  const height = useQuery(GetHeight, options);
  const newest = useDataFetchState(
    useMemo(() => getMostRecentDayStatsWithWeightQuery().observe(), []),
    'useGetPersonalizationData: ',
  );

  const { refetch: refetchAnswers } = answers;
  const { refetch: refetchHeight } = height;
  useFocusEffect(
    useCallback(() => {
      // What was shown before stays when the backend cannot be reached.
      if (isComplete) Promise.all([refetchAnswers(), refetchHeight()]).catch(() => {});
    }, [isComplete, refetchAnswers, refetchHeight]),
  );

  const demographics = answers.data?.me.demographics;
  const params: PersonalizationParams | null =
    isComplete && demographics
      ? {
          ...demographics,
          height: height.data?.getHeight?.value?.value ?? undefined,
          weight: newest.value?.[0]?.weightAvg ?? undefined,
        }
      : null;
  const isLoading = isComplete && !params && (answers.loading || height.loading || newest.isLoading);
  return {
    params: height.data || !height.error ? params : null,
    loading: isLoading,
    error: answers.error ?? height.error,
    refetch: () => Promise.all([refetchAnswers(), refetchHeight()]),
  };
}
