/*
 * Combines the demographics query, a feature flag and the platform into one answer. It stays false
 * until the query is fetched and names a sex, so unknown counts as no.
 */
import { DevicePlatform } from '@/constants/DevicePlatform';
import { useGetDemographicsQuery } from '@/data/user/useGetDemographicsQuery';
import { useFeatureFlag } from '@/lib/feature-flags/useFeatureFlag';

/** Whether the member's cycle is read and imported, too. */
export function useReproductiveHealthImportIsEnabled(): boolean {
  const { data, isFetched } = useGetDemographicsQuery();
  const isOn = useFeatureFlag('mobile_reproductive_health_imports_release_20251027');
  return isFetched && Boolean(data?.sex) && DevicePlatform.isIOS && Boolean(isOn) && data?.sex !== 'male';
}
