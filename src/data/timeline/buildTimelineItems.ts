import type { CheckInResponse } from '@/data/check-ins/CheckInResponse';
import type { UiEntry } from '@/data/entries/UiEntry';
import type { UiAnomaly } from '@/data/glucose/useAnomaliesInRange';
import type { IgnoredGlucoseRange } from '@/data/ignoredGlucose/IgnoredGlucoseRange';
import type { UserFeed } from '@/data/insights/UserFeed';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import type { SleepDataParams } from '@/data/sleep/SleepDataParams';
import { WAKE_ENTRY_ID_SUFFIX } from '@/data/sleep/wakeEntry';
import type { UiZone } from '@/data/zones/UiZone';

import type { DayReviewTimelineItem } from './dayReviewTimelineItem';
import { getGroupDisplayableValue } from './getGroupDisplayableValue';
import type { MindfulGroupItem, TimelineItem, TimelineItemKind } from './TimelineItem';

type Row = TimelineItem<TimelineItemKind>;

interface CommonSources {
  anomalies: readonly UiAnomaly[];
  insights: readonly UserFeed[];
  checkIns: readonly CheckInResponse[];
  sleep: readonly SleepDataParams[];
  waterIntake: readonly UiEntry[];
  mindfulSessions: readonly UiEntry[];
  lifestyleActivities: readonly UiEntry[];
}

interface VerticalSources extends CommonSources {
  zones: readonly UiZone[];
  reproductiveLogs: readonly UiEntry[];
  ignoredGlucose: readonly IgnoredGlucoseRange[];
  /** The day on view, as "yyyy-MM-dd". */
  date: string;
  dayReviewItem: DayReviewTimelineItem | null;
  /** One row for each zone; otherwise one for each of its logs. */
  groupRelatedLogs: boolean;
  /** The day is today, and the member is in the GLP-1 program. */
  showGLP1ProgramToday?: boolean;
}

interface HorizontalSources extends CommonSources {
  meals: readonly FoodLogWithFoodItems[];
  /** The exercises and notes in zones. */
  nonFoodEntries: readonly UiEntry[];
}

const rowsAt = <Item extends TimelineItemKind & { id: string }>(
  items: readonly Item[],
  getTime: (item: Item) => number,
): Row[] => items.map((item) => ({ id: item.id, timestamp: getTime(item), item }));
const entryRows = (entries: readonly UiEntry[]) => rowsAt(entries, ({ timestamp }) => timestamp);
const anomalyRows = (anomalies: readonly UiAnomaly[]) => rowsAt(anomalies, ({ startTime }) => startTime);
const insightRows = (insights: readonly UserFeed[]) => rowsAt(insights, ({ activeAt }) => activeAt);
const checkInRows = (checkIns: readonly CheckInResponse[]) => rowsAt(checkIns, ({ timestamp }) => timestamp);
const bedRows = (nights: readonly SleepDataParams[]) => rowsAt(nights, ({ wentToBedAt }) => wentToBedAt);
const wakeRows = (nights: readonly SleepDataParams[]): Row[] =>
  nights.map((item) => ({
    id: item.id + WAKE_ENTRY_ID_SUFFIX,
    timestamp: item.wokeUpAt ?? item.outOfBedAt,
    item,
  }));

const getZoneTimelineItems = (zones: readonly UiZone[], groupRelatedLogs: boolean): Row[] =>
  groupRelatedLogs
    ? rowsAt(zones, ({ range: [start] }) => start)
    : zones.flatMap((zone) => entryRows(zone.entries).map((row) => ({ ...row, zone })));

/** It stays above all that the day still brings. */
const GLP1_PROGRAM_TODAY: Row = {
  id: 'glp1_program_today',
  timestamp: Number.MAX_SAFE_INTEGER,
  item: { kind: 'glp1_program_today' },
};

/** Today's list ends with the way to yesterday's review; every other day begins with its own. */
const dayReviewRows = ({ date, dayReviewItem }: VerticalSources): Row[] => {
  if (!dayReviewItem) return [];
  const isOfDay = dayReviewItem.item.date === date;
  return [
    isOfDay
      ? { ...dayReviewItem, timestamp: Number.MAX_SAFE_INTEGER }
      : { ...dayReviewItem, id: `${dayReviewItem.id}_yesterday`, timestamp: 0 },
  ];
};

/** All of one day, newest first. */
export const buildVerticalTimelineItems = (day: VerticalSources): Row[] =>
  groupAndSortTimelineItems(
    [
      ...getZoneTimelineItems(day.zones, day.groupRelatedLogs),
      ...(day.showGLP1ProgramToday ? [GLP1_PROGRAM_TODAY] : []),
      ...anomalyRows(day.anomalies),
      ...insightRows(day.insights),
      ...bedRows(day.sleep),
      ...entryRows([
        ...day.waterIntake,
        ...day.mindfulSessions,
        ...day.lifestyleActivities,
        ...day.reproductiveLogs,
      ]),
      ...rowsAt(day.ignoredGlucose, ({ startTime }) => startTime),
      ...checkInRows(day.checkIns),
      ...dayReviewRows(day),
    ],
    true,
  );

/** What the glucose chart shows of a window, oldest first. A night has two moments. */
export const buildHorizontalTimelineItems = (window: HorizontalSources): Row[] =>
  groupAndSortTimelineItems([
    ...window.meals.map((item) => ({ id: item.logId, timestamp: item.timestamp, item })),
    ...entryRows(window.nonFoodEntries),
    ...anomalyRows(window.anomalies),
    ...insightRows(window.insights),
    ...checkInRows(window.checkIns),
    ...bedRows(window.sleep),
    ...wakeRows(window.sleep),
    ...entryRows([...window.waterIntake, ...window.mindfulSessions, ...window.lifestyleActivities]),
  ]);

/** Rows of the same time keep their order, or the reverse of it in a list that runs backwards. */
function groupAndSortTimelineItems(all: readonly Row[], isNewestFirst = false): Row[] {
  const rows = withoutRepeats(all).sort((a, b) => a.timestamp - b.timestamp);
  if (isNewestFirst) rows.reverse();
  return groupMindfulSessions(rows, isNewestFirst);
}

/** Zones can overlap until the backend has laid them anew: then a log belongs to the one that began last. */
function withoutRepeats(rows: readonly Row[]): Row[] {
  const ids = new Set<string>();
  return rows.filter(({ id }) => !ids.has(id) && ids.add(id));
}

const isMindfulSession = (item: TimelineItemKind): item is UiEntry =>
  'type' in item && item.type === 'MINDFUL_TIME';

/** Times of rest with nothing between them become one row, which stands for the newest. One alone does so too. */
function groupMindfulSessions(rows: readonly Row[], isNewestFirst: boolean): Row[] {
  const grouped: Row[] = [];
  let run: UiEntry[] = [];
  const closeRun = () => {
    const newest = isNewestFirst ? run[0] : run.at(-1);
    if (newest) grouped.push({ id: newest.id, timestamp: newest.timestamp, item: groupOf(run) });
    run = [];
  };
  for (const row of rows) {
    if (isMindfulSession(row.item)) run.push(row.item);
    else {
      closeRun();
      grouped.push(row);
    }
  }
  closeRun();
  return grouped;
}

const groupOf = (entries: UiEntry[]): MindfulGroupItem => ({
  groupType: 'MINDFUL_TIME',
  groupName: 'Mindful',
  displayableValue: getGroupDisplayableValue('MINDFUL_TIME', entries),
  entries,
});
