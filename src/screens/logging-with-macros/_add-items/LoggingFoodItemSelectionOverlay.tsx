import { useEffect, useState } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { Layout } from '@/constants/Layout';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { AboveKeyboardView } from '@/design-system/layout/AboveKeyboardView';
import { KeyboardShift } from '@/design-system/layout/KeyboardShift';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import {
  ADD_ITEMS_MODE_SELECTOR_HEIGHT,
  getExtraBottomPaddingForMinimizedInputSelector,
  useLoggingHeaderHeight,
} from '../_utils/loggingHeights';
import { FoodItemSelectionContent } from './FoodItemSelectionContent';
import { LoggingAddItemsModeSelector } from './LoggingAddItemsModeSelector';

const SPRING = { damping: 15, stiffness: 150, mass: 1, overshootClamping: true };

/** How far the sheet has gone down, and how much of its content shows. Both move without a render. */
function useSheetMotion(isReviewing: boolean, minimized: number) {
  const offset = useSharedValue(0);
  const opacity = useSharedValue(1);
  useEffect(() => {
    offset.set(withSpring(isReviewing ? minimized : 0, SPRING));
    opacity.set(withSpring(isReviewing ? 0 : 1, SPRING));
  }, [isReviewing, minimized, offset, opacity]);
  return {
    frame: useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] })),
    content: useAnimatedStyle(() => ({ opacity: opacity.get() })),
    reviewSelector: useAnimatedStyle(() => ({ opacity: 1 - opacity.get() })),
  };
}

/** Hidden from fingers and from screen readers, but kept as it is. */
const hiddenIf = (isHidden: boolean) => ({
  'aria-hidden': isHidden,
  importantForAccessibility: isHidden ? ('no-hide-descendants' as const) : ('auto' as const),
  pointerEvents: isHidden ? ('none' as const) : ('box-none' as const),
});

/** Adds items to the meal. While the meal is reviewed only the modes show, at the foot of the screen. */
export function LoggingFoodItemSelectionOverlay() {
  const styles = createStyles(useTheme());
  const isReviewing = useLoggingWithMacrosState((state) => state.isReviewingLog);
  const selectedMode = useLoggingWithMacrosState((state) => state.selectedAddItemsMode);
  const headerHeight = useLoggingHeaderHeight();
  const bottomInset = useSafeAreaInsets().bottom;
  const [height, setHeight] = useState(Layout.screen.height - headerHeight);
  const stripHeight =
    ADD_ITEMS_MODE_SELECTOR_HEIGHT + getExtraBottomPaddingForMinimizedInputSelector({ bottomInset });
  const motion = useSheetMotion(isReviewing, height - stripHeight);

  const measure = ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height);
  return (
    <Animated.View
      onLayout={measure}
      pointerEvents="box-none"
      style={[styles.frame, { top: headerHeight }, motion.frame]}>
      <View style={styles.panel}>
        <KeyboardShift topOffset={headerHeight}>
          <Animated.View {...hiddenIf(isReviewing)} style={[styles.content, motion.content]}>
            <FoodItemSelectionContent selectedMode={selectedMode} />
          </Animated.View>
          <AboveKeyboardView {...hiddenIf(isReviewing)} style={styles.selectorGround}>
            <LoggingAddItemsModeSelector usageType="log" />
          </AboveKeyboardView>
          <Animated.View
            {...hiddenIf(!isReviewing)}
            style={[
              styles.reviewSelector,
              styles.selectorGround,
              { height: stripHeight },
              motion.reviewSelector,
            ]}>
            <LoggingAddItemsModeSelector isUsedWhenReviewing usageType="log" />
          </Animated.View>
        </KeyboardShift>
      </View>
    </Animated.View>
  );
}

const createStyles = stylesFromTheme(({ colors, dark }) => ({
  frame: { bottom: 0, left: 0, position: 'absolute', right: 0 },
  panel: {
    flex: 1,
    backgroundColor: colors.background.primary,
    borderTopColor: colors.glassDivider,
    borderTopWidth: 1,
    elevation: 5,
  },
  content: { flex: 1 },
  selectorGround: { backgroundColor: dark ? colors.background.quaternary : colors.background.tertiary },
  reviewSelector: { left: 0, position: 'absolute', right: 0, top: 0 },
}));
