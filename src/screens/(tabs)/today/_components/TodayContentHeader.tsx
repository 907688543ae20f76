/*
 * Puts the tappable date, which gets all the props, at the left and the current goal at the right
 * of one row.
 */
import { StyleSheet, View } from 'react-native';

import { AppHeaderDate } from './AppHeaderDate';
import { CurrentGoalPill } from './CurrentGoalPill';

interface TodayContentHeaderProps {
  /** "yyyy-MM-dd" */
  selectedDate: string;
  onTapDate: () => void;
}

export const TodayContentHeader = (props: TodayContentHeaderProps) => (
  <View style={styles.row}>
    <View style={styles.date}>
      <AppHeaderDate {...props} />
    </View>
    <CurrentGoalPill />
  </View>
);

/**
 * Only the date may shrink, so a long one gives way to the pill.
 */
const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: 8,
    justifyContent: 'space-between',
    paddingHorizontal: 16,
  },
  date: { flexShrink: 1 },
});
