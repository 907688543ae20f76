import { analytics, type AnalyticsProperties } from '@/platform/analytics';

import { getCurrentScreenName } from './currentScreen';

/** Records what a member did on which screen. */
export function posthogCapture(
  event: string,
  properties: AnalyticsProperties = {},
  options?: AnalyticsProperties,
): void {
  analytics.capture(event, { $screen_name: getCurrentScreenName(), ...properties }, options);
}
