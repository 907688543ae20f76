import {
  setPersistedLastUsedStickyFoodLoggingMethod,
  setPersistedLastUsedStickyLogType,
} from '@/navigation/core/lastLogging';
import { getStickyFoodMethodForRoute } from '@/navigation/core/stickyLogging';

import { setPersistedLastUsedQuickLoggingWithMacrosMode } from './quickLogModes';
import type { QuickLogMode } from './quickLogModes';

/** The next quick log, and the logging button where it repeats the last way, begin with this mode. */
export function rememberQuickLogMode(mode: QuickLogMode): void {
  setPersistedLastUsedQuickLoggingWithMacrosMode(mode);
  setPersistedLastUsedStickyLogType('food');
  setPersistedLastUsedStickyFoodLoggingMethod(
    getStickyFoodMethodForRoute({ isQuickLog: true, foodLogAddItemsMode: mode }),
  );
}
