/*
 * Draws one pressable dot for each page, and the dots grow and brighten as the pager scrolls. The
 * same `scrollX` feeds two paths: `useShownPage` rounds it to a whole page for screen readers,
 * while each `Dot` reads it as a fraction for its animated style. A press only reports the index;
 * moving the pager is left to the caller.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { View } from 'react-native';
import Animated, { interpolate, type SharedValue, useAnimatedStyle } from 'react-native-reanimated';

import { Layout } from '@/constants/Layout';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { useShownPage } from './useShownPage';

const DOT = 8;

interface PaginationProps {
  totalItems: number;
  /** How far the pager is scrolled, in points. */
  scrollX: SharedValue<number>;
  onPressItem: (index: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** The dots of a pager. They follow the finger. */
export function Pagination({ totalItems, scrollX, onPressItem, style }: PaginationProps) {
  const styles = createStyles(useTheme());
  const shownPage = useShownPage(scrollX);
  // Stands after the hooks, since their number must stay the same when `totalItems` changes.
  if (totalItems <= 1) return null;
  return (
    <View style={[styles.row, style]}>
      {Array.from({ length: totalItems }, (_, index) => (
        <OpacityButton
          accessibilityLabel={`Page ${index + 1} of ${totalItems}`}
          accessibilityState={{ selected: index === shownPage }}
          key={index}
          onPress={() => onPressItem(index)}>
          <Dot index={index} scrollX={scrollX} />
        </OpacityButton>
      ))}
    </View>
  );
}

function Dot({ index, scrollX }: { index: number; scrollX: SharedValue<number> }) {
  const styles = createStyles(useTheme());
  const shape = useAnimatedStyle(() => {
    const page = scrollX.value / Layout.screen.width;
    // A dot changes only while the pager is within one page of it. Halfway between pages 1 and 2,
    // at 1.5, both dots are 18 wide with opacity 0.6; clamping keeps those further off at 12 and
    // 0.2.
    const around = [index - 1, index, index + 1];
    return {
      opacity: interpolate(page, around, [0.2, 1, 0.2], 'clamp'),
      width: interpolate(page, around, [1.5 * DOT, 3 * DOT, 1.5 * DOT], 'clamp'),
    };
  });
  return <Animated.View style={[styles.dot, shape]} />;
}

/**
 * The `width` of `dot` gives way to the animated one, which comes later in the style array.
 */
const createStyles = stylesFromTheme(({ colors }) => ({
  row: { flexDirection: 'row' },
  dot: {
    backgroundColor: colors.text.primary,
    borderRadius: DOT,
    height: DOT,
    marginHorizontal: DOT / 2,
    width: DOT,
  },
}));
