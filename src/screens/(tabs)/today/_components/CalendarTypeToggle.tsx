/*
 * Offers a menu with two views and marks the one in use. The choice lives in useDayView, which the
 * day strip reads as well, so a pick here changes the cells there without a callback between the
 * two.
 */
import { StyleSheet, View } from 'react-native';

import { DAY_ITEM_SIZE_WITH_SPACING } from '@/components/calendar/dayItemSizes';
import { useDayView } from '@/data/selected-day/useDayView';
import { ThreeDotMenuIcon } from '@/design-system/icons/ThreeDotMenuIcon';
import { TideraContextMenu } from '@/design-system/menus/TideraContextMenu';
import { Caption1 } from '@/design-system/typography/Caption1';

/**
 * These titles are also what the menu hands back on a press, so the comparison in onPress must use
 * the same constant.
 */
const SCORE_VIEW = 'Score View';
const HABITS_VIEW = 'Habits View';

const mark = (selected: boolean) => ({ selected, systemIcon: selected ? 'checkmark.circle.fill' : 'circle' });

/** Chooses what the days show, beside today. */
export function CalendarTypeToggle() {
  const { shouldShowScore, showScore, showHabits } = useDayView();
  return (
    <View style={styles.column}>
      <TideraContextMenu
        accessibilityLabel={`What days show: ${shouldShowScore ? 'scores' : 'habits'}`}
        actions={[
          { title: SCORE_VIEW, ...mark(shouldShowScore) },
          { title: HABITS_VIEW, ...mark(!shouldShowScore) },
        ]}
        buttonId="daySlider.calendarTypeToggle"
        onPress={({ nativeEvent: { name } }) => (name === SCORE_VIEW ? showScore() : showHabits())}>
        <View style={styles.button}>
          <ThreeDotMenuIcon size={26} />
          <Caption1 color="secondary" maxFontSizeMultiplier={1.4}>
            More
          </Caption1>
        </View>
      </TideraContextMenu>
    </View>
  );
}

/**
 * The column must be as wide as one day: the strip leaves out just that much padding on this side,
 * and another width would shift the days off the middle.
 */
const styles = StyleSheet.create({
  column: { alignItems: 'center', justifyContent: 'flex-end', width: DAY_ITEM_SIZE_WITH_SPACING },
  button: { alignItems: 'center', gap: 2 },
});
