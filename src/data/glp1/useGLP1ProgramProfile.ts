import { useMutation, useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';

import { queryClient } from '@/data/backend/queryClient';
import { logger } from '@/lib/instrumentation/logger';

import type { GLP1ProgramProfile } from './GLP1ProgramProfile';
import { getGLP1ProgramProfileQuery, setGLP1ProgramProfileMutation } from './glp1ProgramProfileOperations';

export const GLP1_PROGRAM_PROFILE_QUERY_KEY = ['glp1ProgramProfile'];
const GLP1_PROGRAM_PROFILE_QUERY = {
  queryKey: GLP1_PROGRAM_PROFILE_QUERY_KEY,
  queryFn: getGLP1ProgramProfileQuery,
  staleTime: 5 * 60_000,
};

/** For what rests on it: it waits for the profile, and fails without it. */
export const fetchGLP1ProgramProfile = () => queryClient.fetchQuery(GLP1_PROGRAM_PROFILE_QUERY);

const write = (profile: GLP1ProgramProfile | undefined) =>
  queryClient.setQueryData(GLP1_PROGRAM_PROFILE_QUERY_KEY, profile);
const read = () => queryClient.getQueryData<GLP1ProgramProfile>(GLP1_PROGRAM_PROFILE_QUERY_KEY);

/** Shows the change at once and takes it back when the backend refuses it. */
export const useSetGLP1ProgramProfileMutation = () =>
  useMutation({
    mutationKey: GLP1_PROGRAM_PROFILE_QUERY_KEY,
    mutationFn: setGLP1ProgramProfileMutation,
    async onMutate(changes: Partial<GLP1ProgramProfile>) {
      await queryClient.cancelQueries({ queryKey: GLP1_PROGRAM_PROFILE_QUERY_KEY });
      const previous = read();
      if (previous) write({ ...previous, ...changes });
      return { previous };
    },
    onSuccess: write,
    onError(error, changes, context) {
      const current = read();
      const { previous } = context ?? {};
      if (current && previous) {
        // Another field may have been saved meanwhile: only this change goes back.
        const changed = Object.keys(changes) as (keyof GLP1ProgramProfile)[];
        write({ ...current, ...Object.fromEntries(changed.map((field) => [field, previous[field]])) });
      }
      logger.error('[useGLP1ProgramProfile] Failed to update GLP-1 profile', { error: String(error) });
    },
    // Only the reply may have been lost, and of several changes the first one may be heard of last.
    onSettled() {
      const queryKey = GLP1_PROGRAM_PROFILE_QUERY_KEY;
      if (queryClient.isMutating({ mutationKey: queryKey }) === 1)
        void queryClient.invalidateQueries({ queryKey });
    },
  });

/** What the member has told of her treatment. Each setter saves one field and tells whether that worked. */
export function useGLP1ProgramProfile() {
  const { data, error, isError, isFetching, isLoading, refetch } = useQuery(GLP1_PROGRAM_PROFILE_QUERY);
  const { mutateAsync, isPending: isSaving } = useSetGLP1ProgramProfileMutation();
  return useMemo(() => {
    const setter =
      <Field extends keyof GLP1ProgramProfile>(field: Field) =>
      (value: GLP1ProgramProfile[Field]): Promise<boolean> =>
        mutateAsync({ [field]: value }).then(
          () => true,
          () => false,
        );
    return {
      profile: data,
      error,
      isError,
      isFetching,
      isLoading,
      isSaving,
      refetch,
      setTreatmentState: setter('treatmentState'),
      setMedicationName: setter('medicationName'),
      setMedicationStartDate: setter('medicationStartDate'),
      setDoseAmount: setter('doseAmount'),
    };
  }, [data, error, isError, isFetching, isLoading, isSaving, mutateAsync, refetch]);
}
