import { getCurrentScreenName } from './currentScreen';
import { posthog } from './posthog';

type Properties = Record<string, unknown>;

/** Records what a member did on which screen. */
export function posthogCapture(event: string, properties: Properties = {}, options?: Properties): void {
  posthog.capture(event, { $screen_name: getCurrentScreenName(), ...properties }, options);
}
