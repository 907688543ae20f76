/*
 * Captures an event in PostHog under a name that starts with "Challenges - ".
 */
import { posthogCapture } from '@/lib/posthog/posthogCapture';

export const trackChallengeEvent = (name: string, properties?: Record<string, unknown>): void =>
  posthogCapture(`Challenges - ${name}`, properties);
