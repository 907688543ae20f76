import { analytics, type AnalyticsProperties } from '@/platform/analytics';

/** Records what a member did on which screen. */
export function posthogCapture(
  event: string,
  properties: AnalyticsProperties = {},
  options?: AnalyticsProperties,
): void {
  analytics.capture(event, properties, options);
}
