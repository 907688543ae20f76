import { useCallback, useMemo } from 'react';

import type { ChartEntry } from '@/data/glucose/ChartEntry';
import { findZoneByTime } from '@/data/glucose/findZoneByTime';
import { getOriginalSleepLogId } from '@/data/sleep/wakeEntry';
import type { UiZone } from '@/data/zones/UiZone';
import { formatDate } from '@/lib/dateHelper/formatDate';
import { MINUTE_MS } from '@/lib/dateHelper/units';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { hasRoute } from '@/navigation/core/hasRoute';
import { useNavigateToEntryDetail } from '@/navigation/core/useNavigateToEntryDetail';

import { useGlucoseAnomalyHandler } from './useGlucoseAnomalyHandler';
import { useNavigateToDayReview } from './useNavigateToDayReview';

const REACH = 15 * MINUTE_MS;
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

/** The item nearest to the time, if it lies within reach and can be opened. */
function findTarget(time: number, entries: readonly ChartEntry[], zones: readonly UiZone[]): Target | null {
  const distanceOf = (entry: ChartEntry) => Math.abs(entry.timestamp - time);
  const [near] = entries.toSorted((one, other) => distanceOf(one) - distanceOf(other));
  if (!near || distanceOf(near) > REACH) return null;
  const { id, timestamp, type } = near;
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
  const byTime = useMemo(() => entries.toSorted((one, other) => one.timestamp - other.timestamp), [entries]);

  const maybeNavigateToChartItem = useCallback(
    (time: number): boolean => {
      const target = enabled ? findTarget(time, byTime, zones) : null;
      if (!target) return false;
      const { id, startTime, type } = target;
      const isAnomaly = type === 'GLUCOSE_ANOMALY';
      const isDayReview = type === 'DAY_REVIEW';
      if (!isAnomaly && !hasRoute(isDayReview ? 'DayReview' : 'EntryDetail')) return false;
      posthogCapture('Tappable Zones - tapped item', { type: type.toLowerCase() });
      if (isAnomaly) showGlucoseAnomalyHandlerAlert({ id, startTime });
      else if (isDayReview) navigateToDayReview(formatDate(startTime));
      else navigateToEntryDetail(id, type);
      return true;
    },
    [byTime, enabled, navigateToDayReview, navigateToEntryDetail, showGlucoseAnomalyHandlerAlert, zones],
  );
  return { maybeNavigateToChartItem };
}
