import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { useNavigateToGlucoseResponse } from './useNavigateToGlucoseResponse';

/** Opens the zone in depth, from its score or the card around it. */
export function useOpenGlucoseResponse(zoneId: string) {
  const navigateToGlucoseResponse = useNavigateToGlucoseResponse();
  return () => {
    navigateToGlucoseResponse(zoneId);
    posthogCapture('Meal Review - Go to Glucose Response Button Pressed');
  };
}
