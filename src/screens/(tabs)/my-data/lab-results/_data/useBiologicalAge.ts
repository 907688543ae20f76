import { useGetBiologicalAge } from '@/data/labs/useGetBiologicalAge';
import { useGetDemographicsQuery } from '@/data/user/useGetDemographicsQuery';

/** Known once the member has told date of birth and sex. */
export function useBiologicalAge() {
  const { data, refetch } = useGetDemographicsQuery();
  const isKnowable = !!data?.dob && (data.sex === 'male' || data.sex === 'female');
  const age = useGetBiologicalAge(isKnowable);
  return {
    data: isKnowable ? age.data : null,
    refetch: () => Promise.all([refetch(), ...(isKnowable ? [age.refetch()] : [])]),
  };
}
