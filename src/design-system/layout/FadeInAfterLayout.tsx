/*
 * Crossfades from a placeholder to the content once layout reports a size. `isReady` sets the
 * target of one timed opacity; the content takes that value and the placeholder the rest, so at
 * 0.25 for the content the placeholder stands at 0.75.
 */
import { type ReactNode, useState } from 'react';
import {
  type LayoutChangeEvent,
  type StyleProp,
  StyleSheet,
  View,
  type ViewProps,
  type ViewStyle,
} from 'react-native';
import Animated, {
  ReduceMotion,
  useAnimatedStyle,
  useDerivedValue,
  withTiming,
} from 'react-native-reanimated';

interface FadeInAfterLayoutProps extends ViewProps {
  fadeInDuration?: number;
  /** Shows until there is something to see. */
  PlaceholderComponent?: ReactNode;
  contentContainerStyle?: StyleProp<ViewStyle>;
}

/** Hides its content until it has a size, so that nothing is seen jumping into place. */
export function FadeInAfterLayout({
  fadeInDuration = 150,
  PlaceholderComponent,
  contentContainerStyle,
  onLayout,
  children,
  ...props
}: FadeInAfterLayoutProps) {
  const [isReady, setIsReady] = useState(false);
  const opacity = useDerivedValue(() =>
    withTiming(isReady ? 1 : 0, { duration: fadeInDuration, reduceMotion: ReduceMotion.Never }),
  );
  const content = useAnimatedStyle(() => ({ opacity: opacity.value }));
  const placeholder = useAnimatedStyle(() => ({ opacity: 1 - opacity.value }));

  // Measures the outer view, to which the absolutely placed placeholder adds no size. 300 by 0
  // counts as not ready, and a later fall to zero brings the placeholder back.
  const measure = (event: LayoutChangeEvent) => {
    onLayout?.(event);
    const { width, height } = event.nativeEvent.layout;
    setIsReady(width > 0 && height > 0);
  };
  // The placeholder stays mounted at opacity 0, so once the content is ready it must let touches
  // through.
  return (
    <View {...props} onLayout={measure}>
      <Animated.View pointerEvents={isReady ? 'none' : 'auto'} style={[StyleSheet.absoluteFill, placeholder]}>
        {PlaceholderComponent}
      </Animated.View>
      <Animated.View style={[styles.content, content, contentContainerStyle]}>{children}</Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({ content: { flex: 1 } });
