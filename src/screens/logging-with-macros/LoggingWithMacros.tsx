/*
 * Picks the quick or the item-by-item screen by the route's `isQuickLog` and records each view for
 * analytics.
 */
import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';

import { posthogCaptureMacroTrackingEvent } from '@/data/foodItems/mealAnalytics';
import type { RouteOf } from '@/navigation/core/routes';

import { QuickLoggingWithMacros } from './_quick/QuickLoggingWithMacros';
import { DetailedLoggingWithMacros } from './DetailedLoggingWithMacros';

/** Logs, edits and copies meals. */
export function LoggingWithMacros() {
  const { source, isQuickLog, mode, existingData } = useRoute<RouteOf<'LoggingWithMacros'>>().params ?? {};
  // Reduced to a flag, so that swapping one saved meal for another is not recorded as a new view.
  const isEditing = !!existingData;
  useEffect(
    () => posthogCaptureMacroTrackingEvent('Logging Screen Viewed', { source, isQuickLog, mode, isEditing }),
    [source, isQuickLog, mode, isEditing],
  );
  return isQuickLog ? <QuickLoggingWithMacros /> : <DetailedLoggingWithMacros />;
}
