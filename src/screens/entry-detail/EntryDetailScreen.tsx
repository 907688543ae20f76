import { useRoute } from '@react-navigation/native';
import { useEffect } from 'react';

import { useLeaveDeletedLog } from '@/components/entries/useLeaveDeletedLog';
import { useLeaveWithoutId } from '@/components/entries/useLeaveWithoutId';
import type { UiEntry } from '@/data/entries/UiEntry';
import { useLinkedEntry } from '@/data/entries/useLinkedEntry';
import { useFoodLogsOnceLoaded } from '@/data/logs/hooks/useFoodLogsOnceLoaded';
import { isAnyFoodLogType } from '@/data/logs/logTypes';
import { useZoneForEntry } from '@/data/zones/useZoneForEntry';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import type { RouteOf } from '@/navigation/core/routes';

import { EntryDetailContent } from './_components/EntryDetailContent';
import { EntryDetailNotFound } from './_components/EntryDetailNotFound';
import { EntryDetailSkeleton } from './_components/EntryDetailSkeleton';
import { MealReviewV2 } from './_meal-review/MealReviewV2';

const INVALID = { type: 'error', text1: 'Error: invalid entry', delay: 500 } as const;
/**
 * One shared array, so the food logs hook sees the same input on each render without a zone.
 */
const NO_ENTRIES: UiEntry[] = [];

/** One log of the member: a meal with what it did to glucose, or any other log. */
export function EntryDetailScreen() {
  const { params } = useRoute<RouteOf<'EntryDetail'>>();
  useLeaveWithoutId(params?.id, 'EntryDetailScreen: id is null', INVALID);
  // The split keeps the container's hooks from running without an id. An empty id counts as
  // missing.
  return params?.id ? <EntryDetailContainer id={params.id} /> : null;
}

function EntryDetailContainer({ id }: { id: string }) {
  const { error, isLoading, onTryAgain, value: entry } = useLinkedEntry(id);
  const zone = useZoneForEntry(entry?.timestamp ?? 0);
  const foodLogs = useFoodLogsOnceLoaded(zone.value?.entries ?? NO_ENTRIES);

  useEffect(() => {
    if (entry) posthogCapture(`EntryDetail - ${entry.type}`, { zoneless: true });
  }, [entry]);
  useLeaveDeletedLog(entry);

  if (!entry) {
    // Loading matters only while there is no entry, so a reload does not replace a log already on
    // screen.
    if (isLoading) return <EntryDetailSkeleton />;
    return <EntryDetailNotFound error={error ?? zone.error} onTryAgain={onTryAgain} />;
  }
  // Other logs are shown even if their zone is still undefined; only meals wait for it.
  if (!isAnyFoodLogType(entry.type)) return <EntryDetailContent entry={entry} zone={zone.value} />;
  // A meal that was just logged gets its zone a moment later.
  if (!zone.value) return <EntryDetailSkeleton />;
  return <MealReviewV2 entry={entry} loadedFoodLogs={foodLogs} zone={zone.value} />;
}
