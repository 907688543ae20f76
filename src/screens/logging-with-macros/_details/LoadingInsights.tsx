/*
 * Shows an icon that pulses beside or above a line of text while something is being loaded. An
 * effect turns isLoading into animations of two shared values, and the animated style reads them
 * for the icon alone; the text neither fades nor pulses.
 */
import { useEffect } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { View } from 'react-native';
import Animated, {
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withRepeat,
  withTiming,
} from 'react-native-reanimated';

import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';

/**
 * The fade runs even if the system asks for reduced motion. The pulse doesn't set this and follows
 * the system.
 */
const FADE = { duration: 300, reduceMotion: ReduceMotion.Never };
const LARGEST = 1.2;
const PULSE_MS = 1000;

const FORMS = {
  default: { Text: Callout, iconSize: 32 },
  compact: { Text: Footnote, iconSize: 20 },
  condensed: { Text: Callout, iconSize: 24 },
};

interface LoadingInsightsProps {
  isLoading: boolean;
  /** A small row. */
  compact?: boolean;
  /** A row as wide as there is room. */
  condensed?: boolean;
  text?: string;
  style?: StyleProp<ViewStyle>;
}

/** Holds the place of what the backend is working out. */
export function LoadingInsights({
  isLoading,
  compact = false,
  condensed = false,
  text = 'Generating insights...',
  style,
}: LoadingInsightsProps) {
  // If both flags are set, condensed wins.
  const form = condensed ? 'condensed' : compact ? 'compact' : 'default';
  const { Text, iconSize } = FORMS[form];
  const scale = useSharedValue(1);
  // Starts at 0, so that the icon fades in on mount instead of being there at once.
  const opacity = useSharedValue(0);
  useEffect(() => {
    opacity.set(withTiming(isLoading ? 1 : 0, FADE));
    // -1 repeats without end and true runs every second pass backwards: from 1 to 1.2 in one
    // second, then back to 1 in the next.
    if (isLoading) scale.set(withRepeat(withTiming(LARGEST, { duration: PULSE_MS }), -1, true));
  }, [isLoading, opacity, scale]);
  const pulse = useAnimatedStyle(() => ({
    opacity: opacity.get(),
    transform: [{ scale: scale.get() }],
  }));
  return (
    <View accessibilityLiveRegion="polite" style={[styles.center, styles[form], style]}>
      <Animated.View style={pulse}>
        <TideraIcon color="tertiary" name="insights" size={iconSize} />
      </Animated.View>
      <Text color="tertiary">{text}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  center: { alignItems: 'center', gap: 8, justifyContent: 'center' },
  default: {},
  compact: { flexDirection: 'row' },
  condensed: { flexDirection: 'row', width: '100%' },
});
