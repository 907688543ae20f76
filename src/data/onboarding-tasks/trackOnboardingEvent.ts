/*
 * Sends an event to PostHog under the name prefix shared by onboarding events.
 */
import { posthogCapture } from '@/lib/posthog/posthogCapture';

export const trackOnboardingEvent = (name: string, properties?: Parameters<typeof posthogCapture>[1]): void =>
  posthogCapture(`Onboarding Tasks - ${name}`, properties);
