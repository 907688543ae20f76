/*
 * Draws a check mark that shrinks from double size into place when it is new, and stands still
 * otherwise.
 */
import { useEffect } from 'react';
import { StyleSheet } from 'react-native';
import Animated, { Easing, useAnimatedStyle, useSharedValue, withTiming } from 'react-native-reanimated';

import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { useTheme } from '@/design-system/theme/useTheme';

/**
 * The back easing overshoots: the scale dips a little under 1 before it settles there.
 */
const STAMP = { duration: 350, easing: Easing.out(Easing.back(1.2)) };

/** A tick that was just made comes down on the row like a stamp. */
export function CompletionCheckmark({ isNew }: { isNew: boolean }) {
  const { text } = useTheme().colors;
  // The starting value counts on the first render alone, so a later change of isNew does not
  // replay the stamp. An old tick animates from 1 to 1, which shows nothing.
  const scale = useSharedValue(isNew ? 2 : 1);
  useEffect(() => scale.set(withTiming(1, STAMP)), [scale]);
  const stamp = useAnimatedStyle(() => ({ transform: [{ scale: scale.value }] }));
  return (
    <Animated.View style={[styles.box, stamp]}>
      <TideraIcon name="check-circle" style={{ color: text.interactive }} />
    </Animated.View>
  );
}

const styles = StyleSheet.create({ box: { height: 24, width: 24 } });
