import type { CheckInResponse } from '@/data/check-ins/CheckInResponse';
import type { UiEntry } from '@/data/entries/UiEntry';
import type { UiAnomaly } from '@/data/glucose/useAnomaliesInRange';
import type { IgnoredGlucoseRange } from '@/data/ignoredGlucose/IgnoredGlucoseRange';
import type { UserFeed } from '@/data/insights/UserFeed';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { isAnyFoodLogType } from '@/data/logs/logTypes';
import type { SleepDataParams } from '@/data/sleep/SleepDataParams';
import type { UiZone } from '@/data/zones/UiZone';

import type { GLP1ProgramTodayItem, MindfulGroupItem, TimelineItem } from './TimelineItem';

// The records of a timeline have no tag in common: a field that only one kind has tells it. Some pass two tests,
// so ask for an ignored range before an anomaly, and for both and a check-in before a log.

type Item = object | null | undefined;

const read = (item: Item, field: string): unknown => item && Reflect.get(item, field);
const has = (item: Item, field: string): boolean => (read(item, field) ?? null) !== null;

export const isZoneTimelineItem = (item: Item): item is UiZone => has(item, 'range');

/** Takes the whole row: a log that stands by itself carries its zone. */
export const isZoneEntryTimelineItem = (row: TimelineItem): row is TimelineItem<UiEntry> & { zone: UiZone } =>
  !!row.zone;

export const isFoodLogWithFoodItemsTimelineItem = (item: Item): item is FoodLogWithFoodItems =>
  has(item, 'items');

export const isIgnoredGlucoseItem = (item: Item): item is IgnoredGlucoseRange => !!item && 'endTime' in item;

export const isAnomalyTimelineItem = (item: Item): item is UiAnomaly => has(item, 'startTime');

export const isInsightTimelineItem = (item: Item): item is UserFeed => has(item, 'activeAt');

export const isSleepTimelineItem = (item: Item): item is SleepDataParams => has(item, 'wentToBedAt');

export const isCheckInTimelineItem = (item: Item): item is CheckInResponse =>
  has(item, 'questionText') && has(item, 'answer');

export const isMindfulSessionGroupTimelineItem = (item: Item): item is MindfulGroupItem =>
  read(item, 'groupType') === 'MINDFUL_TIME';

export const isGLP1ProgramTodayTimelineItem = (item: Item): item is GLP1ProgramTodayItem =>
  read(item, 'kind') === 'glp1_program_today';

export function isNonFoodEntryTimelineItem(item: Item): item is UiEntry {
  const type = read(item, 'type');
  return typeof type === 'string' && !isAnyFoodLogType(type);
}
