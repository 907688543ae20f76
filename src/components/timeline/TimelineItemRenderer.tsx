/*
 * Chooses the card component for a timeline row by running its item through a chain of kind
 * checks; the first that matches wins. Logs other than food go on to a second choice by their
 * type. An item that nothing matches leaves a warning in the log and draws nothing, so one odd row
 * does not break the list.
 */
import { memo } from 'react';

import type { UiEntry } from '@/data/entries/UiEntry';
import { WAKE_ENTRY_ID_SUFFIX } from '@/data/sleep/wakeEntry';
import type { TimelineItem } from '@/data/timeline/TimelineItem';
import {
  isAnomalyTimelineItem,
  isCheckInTimelineItem,
  isFoodLogWithFoodItemsTimelineItem,
  isInsightTimelineItem,
  isMindfulSessionGroupTimelineItem,
  isNonFoodEntryTimelineItem,
  isSleepTimelineItem,
} from '@/data/timeline/timelineItemKinds';
import { logger } from '@/lib/instrumentation/logger';

import { AnomalyTimelineItem } from './AnomalyTimelineItem';
import { CheckInTimelineItem } from './CheckInTimelineItem';
import { ExerciseTimelineItem } from './ExerciseTimelineItem';
import { FoodTimelineItem } from './FoodTimelineItem';
import { InsightTimelineItem } from './InsightTimelineItem';
import { LifestyleTimelineItem } from './LifestyleTimelineItem';
import { MindfulSessionTimelineItem } from './MindfulSessionTimelineItem';
import { NoteTimelineItem } from './NoteTimelineItem';
import { SleepTimelineItem } from './SleepTimelineItem';
import { WaterIntakeTimelineItem } from './WaterIntakeTimelineItem';

/**
 * Food does not come here, as the caller checks for it first. A new entry type needs a line here,
 * or it is not drawn.
 */
function LogItem({ entry }: { entry: UiEntry }) {
  if (entry.type === 'WATER_INTAKE') return <WaterIntakeTimelineItem entry={entry} />;
  if (entry.type === 'EXERCISE') return <ExerciseTimelineItem entry={entry} />;
  if (entry.type === 'NOTE') return <NoteTimelineItem entry={entry} />;
  if (entry.type === 'LIFESTYLE') return <LifestyleTimelineItem entry={entry} />;
  logger.warn('[TimelineItemRenderer] Unknown entry type', { type: entry.type });
  return null;
}

/** The small card of one moment. Only news of its own draws it anew. */
export const TimelineItemRenderer = memo(function TimelineItemRenderer({
  row: { id, item },
}: {
  /**
   * Compared by identity in memo, so a row has to keep its object while nothing in it has changed.
   */
  row: TimelineItem;
}) {
  if (isAnomalyTimelineItem(item)) return <AnomalyTimelineItem anomaly={item} />;
  if (isCheckInTimelineItem(item)) return <CheckInTimelineItem checkIn={item} />;
  // Both cards of a night are sleep items; the suffix of the row id marks the one for waking.
  if (isSleepTimelineItem(item))
    return <SleepTimelineItem isWakeEntry={id.endsWith(WAKE_ENTRY_ID_SUFFIX)} sleep={item} />;
  if (isFoodLogWithFoodItemsTimelineItem(item)) return <FoodTimelineItem foodLogWithFoodItems={item} />;
  if (isNonFoodEntryTimelineItem(item)) return <LogItem entry={item} />;
  // A group without sessions fails this check and goes on to what stands below.
  if (isMindfulSessionGroupTimelineItem(item) && item.entries[0])
    return <MindfulSessionTimelineItem group={item} session={item.entries[0]} />;
  if (isInsightTimelineItem(item)) return <InsightTimelineItem insight={item} />;
  logger.warn('[TimelineItemRenderer] Unknown timeline item type', { id });
  return null;
});
