import { posthog } from './posthog';

/** Their parameters tell what was looked at, and nothing of the member. */
const WITH_PARAMETERS = [
  'LearnContent',
  'WebModal',
  'HabitProgressDetails',
  'HabitConfigurationLive',
  'HabitConfigurationDraft',
  'TrendDetails',
];

/** Records that the member has come to a screen. */
export function trackPostHogScreenView(routeName: string, params?: object): void {
  const properties = WITH_PARAMETERS.includes(routeName) ? params : undefined;
  posthog.capture('$screen', { ...properties, $screen_name: routeName });
}
