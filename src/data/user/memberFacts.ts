/*
 * Derives yes-or-no facts from the member that useMe offers; while no member is known, each of
 * them is false.
 */
import { useMe } from './useMe';

export const useIsUKMember = (): boolean => useMe().me?.stripeLocale === 'gb';

export const useIsEligibleForMetabolicPanel = (): boolean => Boolean(useMe().me?.eligibleForMetabolicPanel);

export const useHasMultipleSensorConfigsAvailable = (): boolean =>
  (useMe().me?.allSupportedSensorConfigs?.length ?? 0) > 1;
