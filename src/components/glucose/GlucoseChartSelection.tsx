/*
 * Follows the selected moment through shared values, so that dragging, scrolling and pinching move
 * it without a render. One derived position feeds two styles: the rule takes it as it is, the pill
 * is held within the view. Rendering is left to supply the text, the sizes and the height of the
 * dot.
 */
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import Animated, { type SharedValue, useAnimatedStyle, useDerivedValue } from 'react-native-reanimated';
import { Svg } from 'react-native-svg';

import { type ChartValueScale, useChartTimeScale } from '@/components/charts/chartScales';
import { ChartSelectionTooltip } from '@/components/charts/ChartSelectionTooltip';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { type ChartView, EDGE, rangeWidth } from './chartView';
import { getTopContentInset } from './getTopContentInset';

interface GlucoseChartSelectionProps {
  view: ChartView;
  /** The selected place, as a share of the range. It moves before this is rendered. */
  place: SharedValue<number>;
  time: Date;
  /**
   * Sets the height of the dot, while displayValue is the text and may differ from it.
   */
  value: number;
  displayValue: string;
  y: ChartValueScale;
  showTime: boolean;
  largerSize: boolean;
  hasButton: boolean;
  isDragging: boolean;
}

const BOX_WIDTH = 140;
const DOT = 10;
/** The unit of the levels reaches over the content. */
const UNIT_ROOM = 20;
const PILL_TO_DATA = 13;

/** The value of the selected time with a rule down to it. */
export const GlucoseChartSelection = memo(function GlucoseChartSelection({
  view,
  place,
  time,
  value,
  displayValue,
  y,
  showTime,
  largerSize,
  hasButton,
  isDragging,
}: GlucoseChartSelectionProps) {
  const styles = createStyles(useTheme());
  const { excess, scroll, width, zoom } = view;
  // The insets of 70 on both sides use up the box's 140, so any time falls on its middle. The
  // tooltip stays centred in its box, and the box is what moves.
  const middle = useChartTimeScale({
    min: 0,
    max: 1,
    contentWidth: BOX_WIDTH,
    contentInsetLeft: BOX_WIDTH / 2,
    contentInsetRight: BOX_WIDTH / 2,
  });
  const halfPill = largerSize ? 48 : 32;
  // From a share of the range to a place on the view: with a place of 0.5, a range 600 wide and a
  // scroll of 100, it is EDGE + 300 - 100.
  const middleOnView = useDerivedValue(
    () => EDGE + place.get() * rangeWidth({ excess, width }, zoom.get()) - scroll.get(),
  );
  const rule = useAnimatedStyle(() => ({ transform: [{ translateX: middleOnView.get() }] }));
  // The clamp moves the pill alone. On a view 360 wide with a half pill of 32 it stays between 32
  // and 308, so for a moment at 350 the pill stops at 308 and the rule stands at 350. Opacity goes
  // by the unclamped place; clamped, it would never vanish.
  const pill = useAnimatedStyle(() => {
    const x = middleOnView.get();
    const full = width + 2 * EDGE;
    return {
      // It leaves together with its moment.
      opacity: x < 0 || x > full ? 0 : 1,
      transform: [{ translateX: Math.min(Math.max(x, halfPill), full - halfPill - UNIT_ROOM) }],
    };
  });
  const top = getTopContentInset({ showActiveTimeInAxis: !showTime, largerElements: largerSize });
  // The rule starts 13 above the data. The dot is its child, so ruleTop is subtracted from the
  // dot's place: for y 120 and ruleTop 40 its top is 120 - 40 - 5 = 75.
  const ruleTop = top - PILL_TO_DATA;
  return (
    <>
      <Animated.View style={[styles.rule, { top: ruleTop }, rule]}>
        <View style={[styles.dot, { top: y(value) - ruleTop - DOT / 2 }]} />
      </Animated.View>
      <Animated.View style={[styles.pill, pill]}>
        <Svg height={top} width={BOX_WIDTH}>
          <ChartSelectionTooltip
            addLogFromTooltip={hasButton}
            displayValue={displayValue}
            height={top}
            largerSize={largerSize}
            panGesturingBelowInset={isDragging}
            showTime={showTime}
            time={time}
            timestamp={time.getTime()}
            value={value}
            width={BOX_WIDTH}
            x={middle}
            y={y}
          />
        </Svg>
      </Animated.View>
    </>
  );
});

/**
 * Clearing right leaves the rule's size to its width of 1. The dot's left of -4.5 centres 10 on
 * that line, and the pill's left of -70 makes its translateX the middle of the box.
 */
const createStyles = stylesFromTheme(({ colors, dark }) => ({
  rule: {
    ...StyleSheet.absoluteFill,
    backgroundColor: colors.overlay,
    pointerEvents: 'none',
    right: undefined,
    width: 1,
  },
  dot: {
    backgroundColor: dark ? colors.text.primary : colors.text.interactive,
    borderColor: colors.background.primary,
    borderRadius: DOT / 2,
    borderWidth: 2,
    height: DOT,
    left: -DOT / 2 + 0.5,
    position: 'absolute',
    width: DOT,
  },
  pill: { left: -BOX_WIDTH / 2, pointerEvents: 'box-none', position: 'absolute', top: 0 },
}));
