/*
 * Joins the demographics and age queries, turning the second on once the first holds what it
 * needs.
 */
import { useGetBiologicalAge } from '@/data/labs/useGetBiologicalAge';
import { useGetDemographicsQuery } from '@/data/user/useGetDemographicsQuery';

/** Known once the member has told date of birth and sex. */
export function useBiologicalAge() {
  const { data, refetch } = useGetDemographicsQuery();
  const isKnowable = !!data?.dob && (data.sex === 'male' || data.sex === 'female');
  const age = useGetBiologicalAge(isKnowable);
  // Falls back to an empty object, so a missing answer ends as null ages, not as an age of 0.
  const { biologicalAge = null, chronologicalAge = 0 } = (isKnowable && age.data) || {};
  return {
    ages: biologicalAge === null ? null : { biologicalAge, chronologicalAge },
    refetch: () => Promise.all([refetch(), ...(isKnowable ? [age.refetch()] : [])]),
  };
}
