/*
 * Reports created and changed meals to PostHog. Built meals and quick logs are described with the
 * same properties, so that their events can be compared; a new meal goes out as several events, a
 * changed one as a single event.
 */
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import type { LogSource } from '@/navigation/core/LogSource';

type Properties = Record<string, unknown>;

export const posthogCaptureMacroTrackingEvent = (
  name: string,
  properties?: Properties,
  options?: Properties,
): void => posthogCapture(`Macro Tracking - ${name}`, properties, options);

const describeMeal = (
  source: string,
  meal: { hasPicture: boolean; hasText: boolean; isQuickLog: boolean },
) => ({
  ...meal,
  source,
  type: 'FOOD_WITH_MACROS',
});

/**
 * A title is trimmed first, so one of spaces alone gives hasText false. A meal built from foods is
 * reported without a picture.
 */
const describeBuiltMeal = (input: { title?: string | null }, source: LogSource) =>
  describeMeal(source, { hasPicture: false, hasText: !!input.title?.trim(), isQuickLog: false });

/**
 * The first event goes out without properties; the three in the loop share the same ones.
 */
function captureNewMeal(properties: Properties): void {
  posthogCapture('added log via macro tracking');
  for (const event of ['Food Log with Macros Created', 'Food Log Created', 'Log Created'])
    posthogCapture(event, properties);
}

export const analyticsForAddLogEvent = (input: { title?: string | null }, source: LogSource): void =>
  captureNewMeal(describeBuiltMeal(input, source));

export const analyticsForEditLogEvent = (input: { title?: string | null }, source: LogSource): void =>
  posthogCapture('Log Updated', describeBuiltMeal(input, source));

export const analyticsForAddQuickLogEvent = (
  request: { description?: string | null; image?: unknown },
  source: string,
): void =>
  captureNewMeal(
    describeMeal(source, { hasPicture: !!request.image, hasText: !!request.description, isQuickLog: true }),
  );
