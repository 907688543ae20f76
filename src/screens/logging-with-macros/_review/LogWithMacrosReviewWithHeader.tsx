/*
 * Lays out the review screen: the header on top, and under it a list of the meal's foods with its
 * own header and footer. The store's isReviewingLog steers it, as it sets whether the list is
 * reachable, feeds the check for mounting it, and closes the keyboard when it turns true. New
 * foods change the item count, which makes useScrollToNewItems scroll the list.
 */
import { memo, useEffect } from 'react';
import { Keyboard, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { MealItem } from '@/data/logging-with-macros/LoggingWithMacrosState';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { KeyboardShift } from '@/design-system/layout/KeyboardShift';
import { ListItemSeparator } from '@/design-system/lists/ListItemSeparator';
import { TideraFlatList } from '@/design-system/lists/TideraFlatList';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { useIsDue } from '@/lib/hooks/useIsDue';
import { Reachable } from '@/platform/Reachable';

import {
  ADD_ITEMS_MODE_SELECTOR_HEIGHT,
  getExtraBottomPaddingForMinimizedInputSelector,
} from '../_utils/loggingHeights';
import { ListFooter } from './ListFooter';
import { ListHeader } from './ListHeader';
import { ListItem } from './ListItem';
import { LogWithMacrosHeader } from './LogWithMacrosHeader';
import { useScrollToNewItems } from './useScrollToNewItems';

/**
 * Part of the list's bottom padding. With a bottom inset of 34 that is 54 + (20 + 16 + 34) + 40 =
 * 164.
 */
const SPACE_BELOW = 40;

/**
 * Defined once at module level, because a component created during render would be a new type each
 * time and remount every separator.
 */
const Separator = () => <ListItemSeparator style={layout.separator} />;

/** Without a render, as the sheet over the meal begins to move at the same moment. */
function useCloseKeyboardForReview(): void {
  useEffect(
    () =>
      useLoggingWithMacrosState.subscribe(({ isReviewingLog }, previous) => {
        // Only the change from false to true counts. Without the comparison, each store update
        // during the review would close the keyboard, including the one that a typed letter of the
        // title causes.
        if (isReviewingLog && !previous.isReviewingLog) Keyboard.dismiss();
      }),
    [],
  );
}

/** The meal as it stands: its time, title and photo, and its foods. */
export const LogWithMacrosReviewWithHeader = memo(function LogWithMacrosReviewWithHeader() {
  const styles = createStyles(useTheme());
  const { bottom: bottomInset } = useSafeAreaInsets();
  const items = useLoggingWithMacrosState((state) => state.logFoodItems);
  const isReviewing = useLoggingWithMacrosState((state) => state.isReviewingLog);
  const isListDue = useIsDue(isReviewing);
  // Carries the list's ref and onContentSizeChange, so both must reach the same list. Going from 2
  // to 3 items scrolls, going from 0 to 3 does not.
  const scrolling = useScrollToNewItems<MealItem>(items.length);
  useCloseKeyboardForReview();

  // The last row scrolls clear of the panel that adds items.
  const paddingBottom =
    ADD_ITEMS_MODE_SELECTOR_HEIGHT +
    getExtraBottomPaddingForMinimizedInputSelector({ bottomInset }) +
    SPACE_BELOW;
  return (
    <View style={styles.screen}>
      <KeyboardShift topOffset={0}>
        <LogWithMacrosHeader />
        <Reachable style={layout.list} when={isReviewing}>
          {isListDue && (
            <TideraFlatList
              {...scrolling}
              contentContainerStyle={{ paddingBottom }}
              data={items}
              floatingTabBarPadding={false}
              ItemSeparatorComponent={Separator}
              keyboardDismissMode="on-drag"
              keyboardShouldPersistTaps="handled"
              keyExtractor={({ id }) => id}
              ListFooterComponent={ListFooter}
              ListHeaderComponent={ListHeader}
              renderItem={({ item }) => <ListItem item={item} />}
            />
          )}
        </Reachable>
      </KeyboardShift>
      <View pointerEvents="none" style={styles.edge} />
    </View>
  );
});

const layout = StyleSheet.create({ list: { flex: 1 }, separator: { marginLeft: 0 } });

const createStyles = stylesFromTheme(({ colors }) => ({
  screen: { backgroundColor: colors.background.primary, flex: 1 },
  edge: {
    backgroundColor: colors.glassBorder.highlight,
    height: 1,
    left: 0,
    position: 'absolute',
    right: 0,
    top: 0,
  },
}));
