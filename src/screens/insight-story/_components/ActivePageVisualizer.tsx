/*
 * Draws a row of equal bars, one per page, with the current one at full opacity and the others
 * faint. Screen readers get the row as a single element, labelled "Page 1 of 3" for index 0 of
 * three pages.
 */
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { useTheme } from '@/design-system/theme/useTheme';

const CHANGE = { duration: 150 };

/** A bar for each page. That of the page on view shines. */
export const ActivePageVisualizer = ({
  currentIndex,
  totalNumberOfPages,
}: {
  currentIndex: number;
  totalNumberOfPages: number;
}) => (
  <View
    accessibilityLabel={`Page ${currentIndex + 1} of ${totalNumberOfPages}`}
    accessible
    style={styles.row}>
    {Array.from({ length: totalNumberOfPages }, (_, index) => (
      <PageIndicator isActive={index === currentIndex} key={index} />
    ))}
  </View>
);

function PageIndicator({ isActive }: { isActive: boolean }) {
  const { white } = useTheme().colors;
  // The bars keep their keys when the page changes, so the old one fades and the new one brightens
  // instead of jumping.
  const look = useAnimatedStyle(() => ({ opacity: withTiming(isActive ? 1 : 0.2, CHANGE) }));
  return <Animated.View style={[styles.bar, { backgroundColor: white }, look]} />;
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 4, marginHorizontal: 16, marginTop: 8 },
  bar: { borderRadius: 2, flex: 1, height: 3 },
});
