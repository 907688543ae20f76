import { useMutation, useQuery } from '@tanstack/react-query';
import { useMemo } from 'react';

import { queryClient } from '@/data/backend/queryClient';
import { writeOrFind } from '@/data/backend/writeOrFind';
import { isAsSent } from '@/data/foodItems/isAsSent';
import { logger } from '@/lib/instrumentation/logger';
import { inTurn } from '@/lib/inTurn';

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

/** None waits behind the one that ends now, whose answer would show what has been changed since. */
const isLastChange = () => queryClient.isMutating({ mutationKey: GLP1_PROGRAM_PROFILE_QUERY_KEY }) === 1;

/** Shows the change at once and takes it back when the backend refuses it. */
export const useSetGLP1ProgramProfileMutation = () =>
  useMutation({
    mutationKey: GLP1_PROGRAM_PROFILE_QUERY_KEY,
    mutationFn: (changes: Partial<GLP1ProgramProfile>) =>
      inTurn(GLP1_PROGRAM_PROFILE_QUERY_KEY.join(), () =>
        writeOrFind(
          () => setGLP1ProgramProfileMutation(changes),
          async () => {
            const stored = await getGLP1ProgramProfileQuery();
            return isAsSent(stored, changes) ? stored : null;
          },
        ),
      ),
    async onMutate(changes: Partial<GLP1ProgramProfile>) {
      await queryClient.cancelQueries({ queryKey: GLP1_PROGRAM_PROFILE_QUERY_KEY });
      const previous = read();
      if (previous) write({ ...previous, ...changes });
      return { previous };
    },
    onSuccess(stored) {
      if (isLastChange()) write(stored);
    },
    onError(error, changes, context) {
      const current = read();
      const { previous } = context ?? {};
      if (current && previous) {
        // Another field may have been saved meanwhile, or this one changed again: only this change goes back.
        const changed = (Object.keys(changes) as (keyof GLP1ProgramProfile)[]).filter(
          (field) => current[field] === changes[field],
        );
        write({ ...current, ...Object.fromEntries(changed.map((field) => [field, previous[field]])) });
      }
      logger.error('[useGLP1ProgramProfile] Failed to update GLP-1 profile', { error: String(error) });
    },
    // Only the reply may have been lost, and of several changes the first one may be heard of last.
    onSettled() {
      if (isLastChange()) void queryClient.invalidateQueries({ queryKey: GLP1_PROGRAM_PROFILE_QUERY_KEY });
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
