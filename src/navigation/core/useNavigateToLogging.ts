/*
 * Turns a request to log something into a navigation to one of three screens, chosen by type. On
 * the way it sends the event, if there is one, and stores the type and the food method when the
 * request starts a new log. Each screen then gets its own selection of params, some under other
 * names than in the request.
 */
import { useCallback } from 'react';

import { posthogCapture } from '@/lib/posthog/posthogCapture';

import {
  setPersistedLastUsedStickyFoodLoggingMethod,
  setPersistedLastUsedStickyLogType,
} from './lastLogging';
import type { LogInputMode } from './logInputModes';
import type { LoggingRoutes } from './routes';
import { getStickyFoodMethodForRoute, getStickyLogTypeForHealthLogType } from './stickyLogging';
import { useInstrumentedNavigation } from './useInstrumentedNavigation';

type FoodParams = NonNullable<LoggingRoutes['LoggingWithMacros']>;
type NonFoodParams = NonNullable<LoggingRoutes['LoggingNonFood']>;

/**
 * `source` is required here even where the route leaves it optional. The picked fields follow the
 * routes' own types, so a change there reaches the callers too.
 */
export interface LoggingRequest
  extends
    Pick<FoodParams, 'existingData' | 'isQuickLog'>,
    Pick<NonFoodParams, 'id' | 'type' | 'title' | 'timestamp' | 'sourceId' | 'screensNumberToPopTo'>,
    Required<Pick<NonFoodParams, 'source'>> {
  foodLogAddItemsMode?: LogInputMode;
  waterVolumeOz?: number;
  /** Recorded first: it tells which button was pressed. */
  event?: {
    name: string;
    properties?: Record<string, unknown>;
    options?: Record<string, unknown>;
  };
  navigationAction?: 'navigate' | 'replace';
}

/** The screen on which a log of that type is made and edited. */
function getLoggingRouteName(type?: string) {
  // Food is asked first. A missing type ends at 'LoggingNonFood', which is then opened with `type`
  // undefined.
  if (getStickyLogTypeForHealthLogType(type) === 'food') return 'LoggingWithMacros';
  return type === 'WATER_INTAKE' ? 'LoggingWater' : 'LoggingNonFood';
}

/** What the member starts today is what the logging button can offer tomorrow. */
function remember({ type, isQuickLog, foodLogAddItemsMode }: LoggingRequest): void {
  const kind = getStickyLogTypeForHealthLogType(type);
  // A type without a kind, such as 'WATER_INTAKE', leaves what was remembered before untouched.
  if (!kind) return;
  setPersistedLastUsedStickyLogType(kind);
  // Other kinds keep the stored food method, so it is still there when food is next offered.
  if (kind === 'food')
    setPersistedLastUsedStickyFoodLoggingMethod(
      getStickyFoodMethodForRoute({ isQuickLog, foodLogAddItemsMode }),
    );
}

/** Opens the logging screen that fits the type: for a new log, or for one to edit or copy. */
export function useNavigateToLogging(): (request: LoggingRequest) => void {
  const navigation = useInstrumentedNavigation();
  return useCallback(
    (request) => {
      const { event, existingData, id, source, timestamp, type } = request;
      if (event) posthogCapture(event.name, event.properties, event.options);
      // Either one means an existing log, and opening that must not change what is offered for a
      // new one.
      if (!existingData && !id) remember(request);

      const go = request.navigationAction === 'replace' ? navigation.replace : navigation.navigate;
      const route = getLoggingRouteName(type);
      if (route === 'LoggingWithMacros') {
        const { isQuickLog, foodLogAddItemsMode: mode } = request;
        // No `id` goes along: an existing food log reaches its screen through `existingData`.
        go(route, { timestamp, source, existingData, isQuickLog, mode });
      } else if (route === 'LoggingWater') {
        go(route, { id, timestamp, volumeOz: request.waterVolumeOz, source });
      } else {
        const { title, sourceId, screensNumberToPopTo } = request;
        go(route, { id, type, title, timestamp, source, sourceId, screensNumberToPopTo });
      }
    },
    [navigation],
  );
}
