/*
 * Chooses the card for one row of the vertical timeline by trying a chain of type guards, of which
 * the first match wins. Zones and the logs inside them pass through Zone and ZoneLog, which pair a
 * food log with its meal by id, while other logs go through OtherLog by their type. The remaining
 * kinds lead straight to a card. An item that no guard accepts is logged as a warning and draws
 * nothing, so a new kind needs a branch here before it can show.
 */
import { memo } from 'react';

import { MealCard } from '@/components/zones/MealCard';
import { ZoneCardComponent } from '@/components/zones/ZoneCardComponent';
import type { UiEntry } from '@/data/entries/UiEntry';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { isAnyFoodLogType } from '@/data/logs/logTypes';
import { isDayReviewTimelineItem } from '@/data/timeline/dayReviewTimelineItem';
import type { TimelineItem, TimelineItemKind } from '@/data/timeline/TimelineItem';
import {
  isAnomalyTimelineItem,
  isCheckInTimelineItem,
  isGLP1ProgramTodayTimelineItem,
  isIgnoredGlucoseItem,
  isInsightTimelineItem,
  isMindfulSessionGroupTimelineItem,
  isNonFoodEntryTimelineItem,
  isSleepTimelineItem,
  isZoneEntryTimelineItem,
  isZoneTimelineItem,
} from '@/data/timeline/timelineItemKinds';
import type { UiZone } from '@/data/zones/UiZone';
import { logger } from '@/lib/instrumentation/logger';

import { CheckInCard } from './CheckInCard';
import { DayReviewCard } from './DayReviewCard';
import { ExerciseCard } from './ExerciseCard';
import { GLP1ProgramTodayCard } from './GLP1ProgramTodayCard';
import { GlucoseAnomalyCard } from './GlucoseAnomalyCard';
import { IgnoredGlucoseCard } from './IgnoredGlucoseCard';
import { InsightCard } from './InsightCard';
import { LifestyleCard } from './LifestyleCard';
import { MindfulSessionCard } from './MindfulSessionCard';
import { NoteCard } from './NoteCard';
import { ReproductiveCard } from './ReproductiveCard';
import { SleepCard } from './SleepCard';
import { WaterIntakeVerticalTimelineItem } from './WaterIntakeVerticalTimelineItem';

export interface VerticalRow extends TimelineItem<TimelineItemKind> {
  /** The meals of the row, with their items. */
  meals: readonly FoodLogWithFoodItems[];
  /** The log that an ignored stretch of glucose belongs to. */
  relatedEntry?: UiEntry;
}

interface VerticalTimelineRowProps {
  /** "yyyy-MM-dd" */
  date: string;
  row: VerticalRow;
}

interface ZoneLogProps extends Pick<VerticalRow, 'meals'> {
  entry: UiEntry;
  zone: UiZone;
}

/**
 * Draws one log of a zone as a card of its own. It serves both a row that is a single zone entry
 * and a zone that Zone finds to hold one log.
 */
function ZoneLog({ entry, meals, zone }: ZoneLogProps) {
  if (entry.type === 'EXERCISE') return <ExerciseCard entry={entry} />;
  if (entry.type === 'NOTE') return <NoteCard entry={entry} />;
  // Past this line the entry is a kind of food. A type that is neither food, exercise nor a note
  // draws nothing here, and without a warning.
  if (!isAnyFoodLogType(entry.type)) return null;
  // This stays undefined when no meal of the row has the id of the log; the card then has the
  // entry and the zone to go by.
  const meal = meals.find(({ logId }) => logId === entry.id);
  return <MealCard entry={entry} foodLogWithFoodItems={meal} isWithinZoneCard={false} zone={zone} />;
}

/** A log that is alone in its zone stands for it. */
function Zone({ meals, zone }: Pick<ZoneLogProps, 'meals' | 'zone'>) {
  // One entry leaves others empty and takes the short way. Two entries leave one in others, and no
  // entries leave only undefined, so both of these cases get the zone card.
  const [only, ...others] = zone.entries;
  if (only && !others.length) return <ZoneLog entry={only} meals={meals} zone={zone} />;
  // A single meal without its items holds back the whole list: of three meals with one still
  // missing, the card gets null and not the two that are there. A zone without meals passes an
  // empty list, not null.
  const areSomeLoading = meals.some(({ areItemsMissing }) => areItemsMissing);
  return <ZoneCardComponent foodLogsWithFoodItems={areSomeLoading ? null : meals} zone={zone} />;
}

function OtherLog({ entry }: { entry: UiEntry }) {
  if (entry.type === 'WATER_INTAKE') return <WaterIntakeVerticalTimelineItem entry={entry} />;
  if (entry.type === 'LIFESTYLE') return <LifestyleCard entry={entry} />;
  if (entry.type === 'REPRODUCTIVE') return <ReproductiveCard entry={entry} />;
  logger.warn('[VerticalTimelineComponent] Unknown non-food entry type', { type: entry.type });
  return null;
}

/** The card of one row. Only news of its own draws it anew. */
export const VerticalTimelineRow = memo(function VerticalTimelineRow({
  date,
  row,
}: VerticalTimelineRowProps) {
  const { id, item, meals, relatedEntry } = row;
  // This guard takes the whole row, because the card needs the zone that lies beside the item. The
  // guards below look at the item alone.
  if (isZoneEntryTimelineItem(row)) return <ZoneLog entry={row.item} meals={meals} zone={row.zone} />;
  if (isZoneTimelineItem(item)) return <Zone meals={meals} zone={item} />;
  if (isIgnoredGlucoseItem(item)) return <IgnoredGlucoseCard item={item} relatedEntry={relatedEntry} />;
  if (isAnomalyTimelineItem(item)) return <GlucoseAnomalyCard anomaly={item} />;
  if (isInsightTimelineItem(item)) return <InsightCard insight={item} />;
  if (isSleepTimelineItem(item)) return <SleepCard sleep={item} />;
  if (isCheckInTimelineItem(item)) return <CheckInCard checkInResponse={item} />;
  if (isMindfulSessionGroupTimelineItem(item)) return <MindfulSessionCard group={item} id={id} />;
  if (isNonFoodEntryTimelineItem(item)) return <OtherLog entry={item} />;
  if (isGLP1ProgramTodayTimelineItem(item)) return <GLP1ProgramTodayCard />;
  if (isDayReviewTimelineItem(item))
    return <DayReviewCard date={item.date} id={id} isOnToday={item.date !== date} />;
  logger.warn('[VerticalTimelineComponent] Unknown timeline item type', { id });
  return null;
});
