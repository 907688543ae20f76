/*
 * Draws a row of tabs over a sliding selector and reports the key of the one chosen. The track
 * measures its own width on layout and hands it to useSegmentSelector, which returns the gesture,
 * the pressed index, the segment width and the selector's animated style. The hook works with
 * indexes, the caller with keys. Nothing here stores the choice, so after a tap the selector moves
 * once the caller passes the new selectedValue back.
 */
import { useRef, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { GestureDetector } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';

import { HighlightableBackground } from '@/design-system/cards/HighlightableBackground';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import type { Theme } from '@/design-system/theme/Theme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { useStaysFree } from '@/navigation/core/lowerEdge';

import { PADDING, useSegmentSelector } from './useSegmentSelector';

/**
 * The track's radius of 20 is this plus the PADDING of 2, so the selector's corners run parallel
 * to the track's.
 */
const RADIUS = 18;
/** A screen reader presses no segment with a finger. */
const ACTIVATE = [{ name: 'activate' }];

interface SegmentedControlProps<K extends string> {
  /**
   * Keys must differ: each is the React key of its tab, and findIndex would stop at the first of
   * two equal ones.
   */
  options: readonly { key: K; label: string }[];
  selectedValue: K;
  /**
   * Runs for a tap on the selected segment too, since nothing on the way compares the keys.
   */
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
  const view = useRef<View>(null);
  useStaysFree(view);
  // Zero until the first layout; until then the hook keeps its gestures off and the selector
  // unplaced.
  const [trackWidth, setTrackWidth] = useState(0);
  const { gesture, pressedIndex, segment, selectorStyle } = useSegmentSelector({
    count: options.length,
    selectedIndex: options.findIndex(({ key }) => key === selectedValue),
    trackWidth,
    // An index that matches no option is dropped, so no key is read from undefined.
    onChoose(index) {
      const option = options[index];
      if (option) onValueChange(option.key);
    },
  });

  // Before layout, three options give a segment of (0 - 4) / 3, a negative width, hence the floor
  // of 0. The selector comes before the segments so that their labels are painted over it. A
  // screen reader's activate calls onValueChange directly, past the gesture and its haptic tick.
  return (
    <View accessibilityRole="tablist" ref={view} style={[styles.wrapper, style]}>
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
              aria-selected={key === selectedValue}
              accessible
              key={key}
              accessibilityActions={ACTIVATE}
              onAccessibilityAction={() => onValueChange(key)}
              style={styles.segment}>
              <HighlightableBackground highlight={index === pressedIndex} />
              <Body
                adjustsFontSizeToFit
                maxFontSizeMultiplier={1.2}
                minimumFontScale={0.7}
                numberOfLines={1}
                style={[styles.label, key === selectedValue && styles.labelSelected]}>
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

/**
 * The selector starts at left 0 because selectorX already counts PADDING from the track's edge; a
 * left of PADDING would add it twice. Its top and bottom make its height follow the track's.
 */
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
