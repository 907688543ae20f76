import type { CheckInResponse } from '@/data/check-ins/CheckInResponse';
import type { UiEntry } from '@/data/entries/UiEntry';
import type { UiAnomaly } from '@/data/glucose/useAnomaliesInRange';
import type { IgnoredGlucoseRange } from '@/data/ignoredGlucose/IgnoredGlucoseRange';
import type { UserFeed } from '@/data/insights/UserFeed';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import type { SleepDataParams } from '@/data/sleep/SleepDataParams';
import type { UiZone } from '@/data/zones/UiZone';

/** Times of rest that follow one another. */
export interface MindfulGroupItem {
  groupType: 'MINDFUL_TIME';
  groupName: string;
  /** How long they lasted together. */
  displayableValue: string;
  /** In the order of the timeline. */
  entries: UiEntry[];
}

/** Leads to the review of a day. */
export interface DayReviewPayload {
  /** "yyyy-MM-dd" */
  date: string;
}

/** Leads from today to the member's GLP-1 program. */
export interface GLP1ProgramTodayItem {
  kind: 'glp1_program_today';
}

export type TimelineItemKind =
  | UiZone
  | UiEntry
  | FoodLogWithFoodItems
  | IgnoredGlucoseRange
  | UiAnomaly
  | UserFeed
  | SleepDataParams
  | CheckInResponse
  | MindfulGroupItem
  | DayReviewPayload
  | GLP1ProgramTodayItem;

/** One moment of a day's timeline: a meal, a night, an insight or whatever its kind is. */
export interface TimelineItem<Kind extends object = object> {
  id: string;
  /** Milliseconds. */
  timestamp: number;
  item: Kind;
  /** Of a log that stands by itself. */
  zone?: UiZone;
}
