/*
 * Turns a tapped time, or an entry already known, into a navigation or an alert. A time is first
 * matched to the nearest entry; that entry then has to qualify as a target, by its type or by
 * belonging to a nearby zone. The target's type decides what opens. Both returned functions end in
 * the same step and give true only if something was opened, so a caller can handle the tap itself
 * on false.
 */
import { useCallback } from 'react';

import type { ChartEntry } from '@/data/glucose/ChartEntry';
import { findZoneByTime } from '@/data/glucose/findZoneByTime';
import { getOriginalSleepLogId } from '@/data/sleep/wakeEntry';
import type { UiZone } from '@/data/zones/UiZone';
import { formatDate } from '@/lib/dateHelper/formatDate';
import { MINUTE_MS } from '@/lib/dateHelper/units';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { useNavigateToEntryDetail } from '@/navigation/core/useNavigateToEntryDetail';

import { useGlucoseAnomalyHandler } from './useGlucoseAnomalyHandler';
import { useNavigateToDayReview } from './useNavigateToDayReview';

/**
 * Serves both as the largest distance from tap to entry and as the tolerance when a zone is looked
 * up for an entry. The limit is inclusive: 15 minutes after a meal still hits, 16 does not.
 */
const REACH = 15 * MINUTE_MS;
/**
 * Entries of these types open even if no zone lists them.
 */
const WITHOUT_ZONE = new Set(['SLEEP', 'GLUCOSE_ANOMALY', 'DAY_REVIEW']);

interface Options {
  enabled: boolean;
  zones: readonly UiZone[];
  entries: readonly ChartEntry[];
  displayRange: readonly [start: number, end: number];
}

interface Target {
  id: string;
  type: string;
  startTime: number;
}

/** The item nearest to the time, if it lies within reach. Of two the later one is drawn above the other. */
function findNear(time: number, entries: readonly ChartEntry[]): ChartEntry | undefined {
  const distanceOf = (entry: ChartEntry) => Math.abs(entry.timestamp - time);
  // The earlier candidate stays only if it is strictly nearer, so on equal distance the later
  // entry in the list wins. An empty list gives undefined.
  const near = entries.reduce<ChartEntry | undefined>(
    (nearest, entry) => (nearest && distanceOf(nearest) < distanceOf(entry) ? nearest : entry),
    undefined,
  );
  return near && distanceOf(near) <= REACH ? near : undefined;
}

/** What opens for the item, if anything does. */
function targetOf({ id, timestamp, type }: ChartEntry, zones: readonly UiZone[]): Target | null {
  // Kept as a function so that the zone search runs only for types that need it. The entry must be
  // listed in the zone found; lying within its time range is not enough.
  const isInZone = () => findZoneByTime(zones, timestamp, REACH)?.entries.some((entry) => entry.id === id);
  return WITHOUT_ZONE.has(type) || isInZone()
    ? { id: getOriginalSleepLogId(id), type, startTime: timestamp }
    : null;
}

/** Opens what lies under a tap on a glucose chart, and tells whether there was anything. */
export function useTappableZones({ enabled, zones, entries, displayRange: [start, end] }: Options) {
  const days = [formatDate(start), formatDate(end)] as const;
  const { showGlucoseAnomalyHandlerAlert } = useGlucoseAnomalyHandler(days, 'chart tap');
  const navigateToDayReview = useNavigateToDayReview('chart');
  const navigateToEntryDetail = useNavigateToEntryDetail();

  const navigateToIcon = useCallback(
    (entry: ChartEntry | undefined): boolean => {
      // A disabled chart, a missing entry and an entry that doesn't qualify all end here, before
      // anything is recorded.
      const target = enabled && entry ? targetOf(entry, zones) : null;
      if (!target) return false;
      const { id, startTime, type } = target;
      posthogCapture('Tappable Zones - tapped item', { type: type.toLowerCase() });
      if (type === 'GLUCOSE_ANOMALY') showGlucoseAnomalyHandlerAlert({ id, startTime });
      else if (type === 'DAY_REVIEW') navigateToDayReview(formatDate(startTime));
      else navigateToEntryDetail(id, type);
      return true;
    },
    [enabled, navigateToDayReview, navigateToEntryDetail, showGlucoseAnomalyHandlerAlert, zones],
  );
  // The nearest entry is chosen before it is checked. An insight 4 minutes away therefore hides a
  // meal 5 minutes away, and nothing opens.
  const maybeNavigateToChartItem = useCallback(
    (time: number) => navigateToIcon(findNear(time, entries)),
    [entries, navigateToIcon],
  );
  return { maybeNavigateToChartItem, navigateToIcon };
}
