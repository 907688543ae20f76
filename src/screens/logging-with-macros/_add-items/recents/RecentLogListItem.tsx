/*
 * Shows one past meal and starts its copy when pressed. A meal of the older form has no macros to
 * copy, so its press leads through an alert to the describe screen with the entry. Other meals go
 * to the confirmation, which is told whether a meal is already in progress. The pressable shell
 * and the drawn content are memoized apart, since they depend on different props.
 */
import { memo } from 'react';
import { View } from 'react-native';

import { LogImage } from '@/components/entries/LogImage';
import { Layout } from '@/constants/Layout';
import { addMealTitle } from '@/data/entries/addMealTitle';
import { posthogCaptureMacroTrackingEvent } from '@/data/foodItems/mealAnalytics';
import { showLegacyLogAlert } from '@/data/logging-with-macros/mealAlerts';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { PressableWithHighlight } from '@/design-system/press/PressableWithHighlight';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';
import { DEVICE_TIME_FORMAT, formatDate } from '@/lib/dateHelper/formatDate';

import { useItemList } from '../../_utils/ItemListContext';
import { confirmCopyOfPastLog } from './confirmCopyOfPastLog';

interface RecentLogListItemProps {
  log: FoodLogWithFoodItems;
  /** There is a meal in progress that it would join. */
  shouldConfirmMerge: boolean;
  /**
   * Set by the list when it is sorted by frequency, where a single time of day says little.
   */
  hideTime: boolean;
}

/** A past meal to copy. */
export const RecentLogListItem = memo(function RecentLogListItem({
  hideTime,
  log,
  shouldConfirmMerge,
}: RecentLogListItemProps) {
  const { entry, isLegacyType, logId } = log;
  // The list to fill, passed on by both branches of the press.
  const list = useItemList();
  const press = () => {
    // Captured before the branch, so both kinds of meal are counted, whatever the member answers.
    posthogCaptureMacroTrackingEvent('recentLogListItemPressed', { isLegacyType });
    // The store is read inside the callback, when the alert is answered, and not when the row is
    // drawn.
    if (isLegacyType)
      showLegacyLogAlert(() => useLoggingWithMacrosState.getState().goToMealDescribe(entry, list));
    else confirmCopyOfPastLog(list, log, shouldConfirmMerge);
  };
  return (
    <PressableWithHighlight onPress={press} pressableId={`recent-log-${logId}`}>
      <RecentLogListItemContent hideTime={hideTime} log={log} />
    </PressableWithHighlight>
  );
});

/**
 * Does not take shouldConfirmMerge. When the first food enters a meal that flag changes for all
 * rows, but the text and photo need not be drawn again.
 */
const RecentLogListItemContent = memo(function RecentLogListItemContent({
  hideTime,
  log: { entry, isLegacyType, timestamp },
}: Pick<RecentLogListItemProps, 'hideTime' | 'log'>) {
  const styles = createStyles(useTheme());
  // Built from the entry's title and the time, and compared with the note below.
  const title = addMealTitle(entry.title, timestamp);
  // Trimmed first, so a note of spaces alone shows nothing, and a note that equals the title is
  // not shown twice.
  const note = entry.note?.trim();
  return (
    <View style={styles.row}>
      <View style={styles.texts}>
        <Headline>{title}</Headline>
        {!hideTime && <Footnote color="tertiary">{formatDate(timestamp, DEVICE_TIME_FORMAT)}</Footnote>}
        {!!note && note !== title && (
          <Footnote color="secondary" numberOfLines={3}>
            {note}
          </Footnote>
        )}
        {isLegacyType && <Footnote color="warning">Legacy meal (without macros)</Footnote>}
      </View>
      {entry.imageKey && <LogImage containerStyle={styles.photo} entry={entry} />}
    </View>
  );
});

/**
 * The photo has a fixed width of 60 and an automatic height, so it can follow the height of the
 * texts between 60 and 120.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  row: {
    backgroundColor: colors.background.glass,
    flexDirection: 'row',
    gap: spacing.sm,
    paddingLeft: Layout.padding.screenHorizontal,
    paddingRight: spacing.m,
    paddingVertical: spacing.sm,
  },
  texts: { flex: 1, gap: spacing.xxs, justifyContent: 'center' },
  photo: { borderRadius: borderRadii.md, height: 'auto', maxHeight: 120, minHeight: 60, width: 60 },
}));
