import { useLayoutEffect, useRef, useState } from 'react';
import { type LayoutChangeEvent, View } from 'react-native';
import Animated, { useAnimatedStyle, useSharedValue, withSpring } from 'react-native-reanimated';

import { Layout } from '@/constants/Layout';
import type {
  LoggingWithMacrosFormState,
  LoggingWithMacrosState,
} from '@/data/logging-with-macros/LoggingWithMacrosState';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { AboveKeyboardView } from '@/design-system/layout/AboveKeyboardView';
import { KeyboardShift } from '@/design-system/layout/KeyboardShift';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { useIsDue } from '@/lib/hooks/useIsDue';
import type { LogInputMode } from '@/navigation/core/logInputModes';

import { FoodItemSelectionContent } from './FoodItemSelectionContent';
import { LoggingAddItemsModeSelector } from './LoggingAddItemsModeSelector';

const SPRING = { damping: 15, stiffness: 150, mass: 1, overshootClamping: true };

type IsLowered = (state: LoggingWithMacrosState & LoggingWithMacrosFormState) => boolean;

/**
 * How far the sheet has gone down, and how much of its content shows. It moves without a render, and sets out as
 * soon as the store says so, while the screen is still being drawn anew.
 */
function useSheetMotion(isLowered: IsLowered, distance: number) {
  const wasLowered = useRef(isLowered(useLoggingWithMacrosState.getState()));
  const offset = useSharedValue(wasLowered.current ? distance : 0);
  const opacity = useSharedValue(wasLowered.current ? 0 : 1);
  useLayoutEffect(() => {
    const move = (isDown: boolean) => {
      wasLowered.current = isDown;
      offset.set(withSpring(isDown ? distance : 0, SPRING));
      opacity.set(withSpring(isDown ? 0 : 1, SPRING));
    };
    move(isLowered(useLoggingWithMacrosState.getState()));
    return useLoggingWithMacrosState.subscribe((state) => {
      if (isLowered(state) !== wasLowered.current) move(!wasLowered.current);
    });
  }, [isLowered, distance, offset, opacity]);
  return {
    frame: useAnimatedStyle(() => ({ transform: [{ translateY: offset.get() }] })),
    content: useAnimatedStyle(() => ({ opacity: opacity.get() })),
    loweredSelector: useAnimatedStyle(() => ({ opacity: 1 - opacity.get() })),
  };
}

/** Hidden from fingers and from screen readers, but kept as it is. */
const hiddenIf = (isHidden: boolean) => ({
  'aria-hidden': isHidden,
  importantForAccessibility: isHidden ? ('no-hide-descendants' as const) : ('auto' as const),
  pointerEvents: isHidden ? ('none' as const) : ('box-none' as const),
});

interface FoodItemSelectionSheetProps {
  /** What the items are added to. */
  usageType: 'log' | 'recipeIngredient';
  selectedMode: LogInputMode;
  /** Tells whether it is out of the way. */
  isLowered: IsLowered;
  /** How much of the sheet still shows while it is lowered: its modes, or nothing. */
  stripHeight?: number;
  /** Where it begins, in its parent and on the screen. */
  top: number;
  topOnScreen?: number;
}

/** Finds food in one mode or another, over what the food is for. */
export function FoodItemSelectionSheet({
  usageType,
  selectedMode,
  isLowered: getIsLowered,
  stripHeight = 0,
  top,
  topOnScreen = top,
}: FoodItemSelectionSheetProps) {
  const styles = createStyles(useTheme());
  const [height, setHeight] = useState(Layout.screen.height - topOnScreen);
  const isLowered = useLoggingWithMacrosState(getIsLowered);
  const isStripDue = useIsDue(isLowered);
  const motion = useSheetMotion(getIsLowered, height - stripHeight);

  const measure = ({ nativeEvent }: LayoutChangeEvent) => setHeight(nativeEvent.layout.height);
  return (
    <Animated.View onLayout={measure} pointerEvents="box-none" style={[styles.frame, { top }, motion.frame]}>
      <View style={styles.panel}>
        <KeyboardShift topOffset={topOnScreen}>
          <Animated.View {...hiddenIf(isLowered)} style={[styles.content, motion.content]}>
            <FoodItemSelectionContent selectedMode={selectedMode} />
          </Animated.View>
          <AboveKeyboardView {...hiddenIf(isLowered)} style={styles.selectorGround}>
            <LoggingAddItemsModeSelector usageType={usageType} />
          </AboveKeyboardView>
          {stripHeight > 0 && isStripDue && (
            <Animated.View
              {...hiddenIf(!isLowered)}
              style={[
                styles.loweredSelector,
                styles.selectorGround,
                { height: stripHeight },
                motion.loweredSelector,
              ]}>
              <LoggingAddItemsModeSelector isUsedWhenReviewing usageType={usageType} />
            </Animated.View>
          )}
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
  loweredSelector: { left: 0, position: 'absolute', right: 0, top: 0 },
}));
