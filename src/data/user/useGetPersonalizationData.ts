/*
 * Joins the demographics and the height, which come from two separate queries, into one set of
 * params. Both queries wait until the member has completed the onboarding, and without
 * demographics there are no params.
 */
import { useQuery } from '@apollo/client/react';
import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';

import type { GetPersonalizationDataQuery } from '@/data/gql/graphql';

import { GetHeight } from './graphql/GetHeight';
import { GetPersonalizationData } from './graphql/GetPersonalizationData';
import { useCompletedOnboarding } from './useCompletedOnboarding';

type Demographics = NonNullable<GetPersonalizationDataQuery['me']['demographics']>;

/** The height is in inches. */
export type PersonalizationParams = Demographics & { height?: number };

/** The member's answers about themselves, asked for again whenever the screen comes back on view. */
export function useGetPersonalizationData() {
  const isComplete = useCompletedOnboarding();
  // Cached answers show at once while the backend is asked all the same.
  const options = { fetchPolicy: 'cache-and-network', skip: !isComplete } as const;
  const answers = useQuery(GetPersonalizationData, options);
  const height = useQuery(GetHeight, options);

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
        }
      : null;
  // Counts as loading only while there is nothing to show, so asking again does not hide the
  // params on screen.
  const isLoading = isComplete && !params && (answers.loading || height.loading);
  // A height that failed with no earlier data holds back the answers too, as they would otherwise
  // look like those of a member without a height. While it is merely loading, they are given with
  // the height undefined.
  return {
    params: height.data || !height.error ? params : null,
    loading: isLoading,
    error: answers.error ?? height.error,
    // A failure here reaches the caller, unlike one of the refetch on focus.
    refetch: () => Promise.all([refetchAnswers(), refetchHeight()]),
  };
}
