/*
 * Draws a day's timeline as a list that does not scroll by itself. The day's data and the member's
 * grouping settings are built into rows that carry the meals and related entry their cards need,
 * and these are matched against the rows of the last build to spare needless drawing. The state of
 * the pull decides what surrounds the rows: a loading sign, a notice of failure, or the words for
 * an empty day.
 */
import { memo, useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';

import {
  shouldGroupRelatedLogs,
  useGroupRelatedLogsPreference,
  useUngroupZoneTimelineEnabled,
} from '@/data/display-preferences/timelinePreferences';
import { useIsInGLP1Program } from '@/data/glp1/useIsInGLP1Program';
import type { Pull } from '@/data/sync/usePull';
import { buildVerticalTimelineItems } from '@/data/timeline/buildTimelineItems';
import { keepEqualItems } from '@/data/timeline/keepEqualItems';
import { isIgnoredGlucoseItem, isZoneTimelineItem } from '@/data/timeline/timelineItemKinds';
import type { VerticalTimelineData } from '@/data/timeline/useGetDataForVerticalTimeline';
import { createTodayCardStyles } from '@/design-system/cards/createTodayCardStyles';
import { LoadFailure } from '@/design-system/layout/LoadFailure';
import { TideraFlatList } from '@/design-system/lists/TideraFlatList';
import { useRowSteps } from '@/design-system/lists/useRowSteps';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';

import { TimelineLoading } from './TimelineLoading';
import { type VerticalRow, VerticalTimelineRow } from './VerticalTimelineRow';

const FIRST_ROWS = 10;

/** Each row with all that its card needs, so that a row that is equal to the last one need not be drawn. */
function buildRows(
  data: VerticalTimelineData,
  options: { groupRelatedLogs: boolean; showGLP1ProgramToday: boolean },
): VerticalRow[] {
  const rows = buildVerticalTimelineItems({ ...data, ...options });
  // Gives back the item of the row with this id if it has both time fields. An item of another
  // kind, a missing id or an id without a row gives undefined.
  const entryWithId = (id: string | undefined) => {
    const item = id && rows.find((row) => row.id === id)?.item;
    return item && 'timestamp' in item && 'endTimestamp' in item ? item : undefined;
  };
  return rows.map((row) => {
    // A zone gathers several logs, so it takes the meals of them all: entries a and b match meals
    // with logId a or b. Other rows match on their own id.
    const logIds = isZoneTimelineItem(row.item) ? row.item.entries.map(({ id }) => id) : [row.id];
    return {
      ...row,
      meals: data.foodLogsWithFoodItems?.filter(({ logId }) => logIds.includes(logId)) ?? [],
      relatedEntry: isIgnoredGlucoseItem(row.item) ? entryWithId(row.item.childOfHealthLogId) : undefined,
    };
  });
}

function useRows(data: VerticalTimelineData): readonly VerticalRow[] {
  const isUngroupingEnabled = useUngroupZoneTimelineEnabled();
  const [isGroupingPreferred] = useGroupRelatedLogsPreference();
  const groupRelatedLogs = shouldGroupRelatedLogs(isUngroupingEnabled, isGroupingPreferred);
  const isInGLP1Program = useIsInGLP1Program();
  // The hook has to stay on the left of the &&. On the right it would be skipped for members
  // outside the program and break the order of hooks.
  const showGLP1ProgramToday = useTodaysDateStr() === data.date && isInGLP1Program;
  // A ref and not state, since storing the rows must not set off another render.
  const last = useRef<readonly VerticalRow[]>([]);
  return useMemo(() => {
    const rows = buildRows(data, { groupRelatedLogs, showGLP1ProgramToday });
    // The next build is compared with what is stored here, so it has to be the result that was
    // handed out, not the freshly built rows.
    return (last.current = keepEqualItems(last.current, rows));
  }, [data, groupRelatedLogs, showGLP1ProgramToday]);
}

interface VerticalTimelineComponentProps {
  data: VerticalTimelineData;
  /** Of the day's logs. Until it has come through, the day may only seem to be complete. */
  pull: Pull;
}

/** All that happened on a day, newest first. It scrolls with the page around it. */
export const VerticalTimelineComponent = memo(function VerticalTimelineComponent({
  data,
  pull,
}: VerticalTimelineComponentProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const rows = useRows(data);
  const rowSteps = useRowSteps(rows.length, FIRST_ROWS);
  // Today's newest rows are the last to come, and they come above the others.
  const isToday = useTodaysDateStr() === data.date;
  const wait = pull.isPending ? TimelineLoading : null;
  // With no rows yet, "No events" could prove untrue once the pull is through, so the loading sign
  // stands alone.
  if (!rows.length && pull.isPending) return <TimelineLoading />;
  // After a failed load the rows at hand still show under the notice. With none, the list stays
  // blank, as the failure leaves open whether anything happened.
  return (
    <View style={[styles.list, createTodayCardStyles(theme).lightCardShadow]}>
      {pull.isLoadingError && (
        <LoadFailure failure="The logs of this day could not be loaded" isSmall refetch={pull.refetch} />
      )}
      <TideraFlatList
        {...rowSteps}
        data={rows}
        floatingTabBarPadding={false}
        ItemSeparatorComponent={Separator}
        keyExtractor={({ id }) => id}
        ListEmptyComponent={pull.isLoadingError ? null : NoEvents}
        ListFooterComponent={isToday ? null : wait}
        ListHeaderComponent={isToday ? wait : null}
        renderItem={({ item }) => <VerticalTimelineRow date={data.date} row={item} />}
        scrollEnabled={false}
        style={styles.panel}
      />
    </View>
  );
});

/**
 * Defined at the top level so that its type stays the same between renders; an inline one would be
 * mounted anew.
 */
const Separator = () => <View style={createStyles(useTheme()).separator} />;

const NoEvents = () => (
  <Callout color="tertiary" style={createStyles(useTheme()).empty}>
    No events
  </Callout>
);

/**
 * In the light theme the panel clips its rows to the rounded corners, while the shadow sits on the
 * outer view, where that clipping cannot cut it off. In the dark theme the rows stand apart with
 * gaps and have no panel behind them.
 */
const createStyles = stylesFromTheme(({ colors, dark, spacing }) => ({
  list: { borderRadius: 18, marginBottom: spacing.s, marginHorizontal: spacing.s },
  panel: dark
    ? { paddingTop: spacing.sm }
    : {
        backgroundColor: colors.background.secondary,
        borderColor: colors.border + HexOpacity.percent45,
        borderRadius: 18,
        borderWidth: StyleSheet.hairlineWidth,
        overflow: 'hidden',
      },
  separator: dark
    ? { height: spacing.sm }
    : { backgroundColor: colors.text.primary + HexOpacity.percent15, height: 1 },
  empty: dark
    ? { marginLeft: spacing.s, marginTop: spacing.xs }
    : { marginLeft: spacing.ml, marginVertical: 18 },
}));
