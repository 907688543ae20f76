import { selectionAsync } from 'expo-haptics';
import { useEffect, useMemo, useRef, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import Animated, {
  ReduceMotion,
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withSpring,
  withTiming,
} from 'react-native-reanimated';
import { scheduleOnRN } from 'react-native-worklets';

import { HighlightableBackground } from '@/design-system/cards/HighlightableBackground';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import type { Theme } from '@/design-system/theme/Theme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';

const PADDING = 2;
const RADIUS = 18;
const SPRING_CONFIG = { damping: 20, stiffness: 300, mass: 0.5 };
const POP_SPRING = { damping: 15, stiffness: 200, mass: 1 };

interface SegmentedControlProps<K extends string> {
  options: readonly { key: K; label: string }[];
  selectedValue: K;
  onValueChange: (key: K) => void;
  style?: StyleProp<ViewStyle>;
}

/** One choice of a few. A tap or a drag makes it; the caller keeps it. */
export function SegmentedControl<K extends string>({
  options,
  selectedValue,
  onValueChange,
  style,
}: SegmentedControlProps<K>) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const [trackWidth, setTrackWidth] = useState(0);
  const [pressedIndex, setPressedIndex] = useState(-1);
  const count = options.length;
  const selectedIndex = options.findIndex(({ key }) => key === selectedValue);
  const segment = (trackWidth - 2 * PADDING) / count;

  const selectorX = useSharedValue(0);
  const selectorScale = useSharedValue(1);
  const selectorOpacity = useSharedValue(0);
  const isDragging = useSharedValue(false);
  const isPlaced = useRef(false);

  useEffect(() => {
    if (trackWidth <= 0 || isDragging.value) return;
    const x = PADDING + selectedIndex * segment;
    if (isPlaced.current) {
      selectorX.set(withSpring(x, SPRING_CONFIG));
      selectorScale.set(withSequence(withTiming(1.1, { duration: 200 }), withSpring(1, POP_SPRING)));
    } else {
      isPlaced.current = true;
      selectorX.set(x);
      selectorOpacity.set(withTiming(1, { duration: 100, reduceMotion: ReduceMotion.Never }));
    }
  }, [isDragging, segment, selectedIndex, selectorOpacity, selectorScale, selectorX, trackWidth]);

  const latest = useRef({ options, onValueChange });
  useEffect(() => {
    latest.current = { options, onValueChange };
  });

  const gesture = useMemo(() => {
    const indexAt = (x: number) => {
      'worklet';
      return Math.max(0, Math.min(count - 1, Math.floor((x - PADDING) / segment)));
    };
    const choose = (index: number) => {
      const option = latest.current.options[index];
      if (!option) return;
      latest.current.onValueChange(option.key);
      void selectionAsync();
    };
    const follow = (x: number) => {
      'worklet';
      const last = PADDING + (count - 1) * segment;
      selectorX.set(Math.max(PADDING, Math.min(x - segment / 2, last)));
      scheduleOnRN(setPressedIndex, indexAt(x));
    };
    const isReady = trackWidth > 0 && count > 0;
    const tap = Gesture.Tap()
      .enabled(isReady)
      .onBegin(({ x }) => scheduleOnRN(setPressedIndex, indexAt(x)))
      .onEnd(({ x }) => scheduleOnRN(choose, indexAt(x)))
      .onFinalize(() => scheduleOnRN(setPressedIndex, -1));
    const pan = Gesture.Pan()
      .enabled(isReady)
      .activeOffsetX([-10, 10])
      .onStart(({ x }) => {
        isDragging.set(true);
        follow(x);
      })
      .onUpdate(({ x }) => follow(x))
      .onEnd(({ x }) => {
        isDragging.set(false);
        selectorX.set(withSpring(PADDING + indexAt(x) * segment, SPRING_CONFIG));
        scheduleOnRN(choose, indexAt(x));
      })
      .onFinalize(() => {
        isDragging.set(false);
        scheduleOnRN(setPressedIndex, -1);
      });
    return Gesture.Race(pan, tap);
  }, [count, isDragging, segment, selectorX, trackWidth]);

  const selectorStyle = useAnimatedStyle(() => ({
    opacity: selectorOpacity.value,
    transform: [{ translateX: selectorX.value }, { scale: selectorScale.value }],
  }));

  return (
    <View accessibilityRole="tablist" style={[styles.wrapper, style]}>
      <GestureDetector gesture={gesture}>
        <View
          hitSlop={{ top: 4, bottom: 4 }}
          onLayout={({ nativeEvent }) => setTrackWidth(nativeEvent.layout.width)}
          style={styles.track}>
          <Animated.View style={[styles.selector, { width: Math.max(0, segment) }, selectorStyle]}>
            <View pointerEvents="none" style={styles.selectorInnerBorder} />
          </Animated.View>
          {options.map(({ key, label }, index) => (
            <View
              accessibilityLabel={label}
              accessibilityRole="tab"
              accessibilityState={{ selected: key === selectedValue }}
              accessible
              key={key}
              onAccessibilityTap={() => onValueChange(key)}
              style={styles.segment}>
              <HighlightableBackground highlight={index === pressedIndex} />
              <Body numberOfLines={1} style={[styles.label, key === selectedValue && styles.labelSelected]}>
                {label}
              </Body>
            </View>
          ))}
          {theme.dark && <View pointerEvents="none" style={styles.trackBorder} />}
        </View>
      </GestureDetector>
    </View>
  );
}

const frame = ({ colors }: Theme, borderRadius: number, borderWidth: number): ViewStyle => ({
  borderBottomColor: colors.glassBorder.edge,
  borderLeftColor: colors.glassBorder.edge,
  borderRadius,
  borderRightColor: colors.glassBorder.highlight,
  borderTopColor: colors.glassBorder.highlight,
  borderWidth,
  bottom: 0,
  left: 0,
  position: 'absolute',
  right: 0,
  top: 0,
});

const createStyles = stylesFromTheme((theme) => {
  const { colors, dark, spacing } = theme;
  return {
    wrapper: { flexDirection: 'column' },
    track: {
      backgroundColor: dark ? colors.background.glass : colors.background.secondary,
      borderRadius: 20,
      flexDirection: 'row',
      overflow: 'hidden',
      padding: PADDING,
    },
    trackBorder: frame(theme, 20, 1),
    selector: {
      backgroundColor: colors.buttons.filled.background,
      borderRadius: RADIUS,
      bottom: PADDING,
      left: 0,
      overflow: 'hidden',
      position: 'absolute',
      top: PADDING,
    },
    selectorInnerBorder: frame(theme, RADIUS, dark ? 1 : 0),
    segment: {
      alignItems: 'center',
      borderRadius: RADIUS,
      flex: 1,
      justifyContent: 'center',
      minHeight: 32,
      overflow: 'hidden',
      paddingHorizontal: spacing.s,
      paddingVertical: spacing.xs,
    },
    label: { color: colors.text.secondary, fontSize: 13, fontWeight: '500' },
    labelSelected: { color: colors.buttons.filled.text, fontWeight: '600' },
  };
});
