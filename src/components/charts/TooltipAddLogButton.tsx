/*
 * Draws a "+" in a disc and, on a press, asks what to log for the given time. The answer leads to
 * one of two places: the screen for ignoring glucose, or the logging flow. Both receive the same
 * `timestamp`, the first as the start of the ignored range.
 */
import { G, Circle, Rect } from 'react-native-svg';

import { useTheme } from '@/design-system/theme/useTheme';
import { TideraSvgText } from '@/design-system/typography/TideraSvgText';
import { testProperties } from '@/lib/testProperties';
import { useInstrumentedNavigation } from '@/navigation/core/useInstrumentedNavigation';
import { useNavigateToLogging } from '@/navigation/core/useNavigateToLogging';
import { svgPress } from '@/platform/svgPress';

import { showChooseNewLogTypeAlert } from './showChooseNewLogTypeAlert';

interface TooltipAddLogButtonProps {
  /** The middle of the button. */
  x: number;
  y: number;
  diameter: number;
  /**
   * Changes the opacity alone; a dimmed button still takes presses.
   */
  isDimmed: boolean;
  /** The moment to log for. */
  timestamp: number;
}

/**
 * The side of the square that takes touches. It is centred on the disc and does not depend on
 * `diameter`, so a small button stays easy to hit.
 */
const TOUCH_SIDE = 35;

/** The "+" in a chart's tooltip. It logs something for the selected time, or ignores the glucose from then on. */
export function TooltipAddLogButton({ x, y, diameter, isDimmed, timestamp }: TooltipAddLogButtonProps) {
  const { colors } = useTheme();
  const navigation = useInstrumentedNavigation();
  const navigateToLogging = useNavigateToLogging();
  // Nothing is opened until a type is picked in the alert.
  const choose = () =>
    showChooseNewLogTypeAlert({
      onPressType: (type) => {
        // Ignoring glucose is not a log entry, so this choice must return before the logging flow
        // starts.
        if (type === 'IGNORED_GLUCOSE_RANGE') {
          navigation.navigate('IgnoreGlucose', { startDateToIgnore: timestamp });
          return;
        }
        // The chosen type goes along twice, once to select what is logged and once as a property
        // of the event.
        navigateToLogging({
          timestamp,
          type,
          source: 'chart_tooltip',
          event: {
            name: 'navigated to logging screen from chart tooltip',
            properties: { entryType: type },
          },
        });
      },
    });
  // The group's origin is the middle of the button. The transparent square is drawn last, on top
  // of disc and "+", so that it receives the touches. The "+" has its baseline a quarter of the
  // diameter below the middle, plus 0.5, which centres it by eye: 5.5 for a diameter of 20.
  return (
    <G transform={`translate(${x} ${y})`}>
      <G {...testProperties('tooltip-add-log-button')} opacity={isDimmed ? 0.4 : 1}>
        <Circle fill={colors.text.interactive} r={diameter / 2} />
        <TideraSvgText
          fill={colors.background.primary}
          fontSize={diameter}
          fontWeight="500"
          textAnchor="middle"
          x={0}
          y={diameter / 4 + 0.5}>
          +
        </TideraSvgText>
      </G>
      <Rect
        accessibilityLabel="Add a log at this time"
        fill="transparent"
        height={TOUCH_SIDE}
        width={TOUCH_SIDE}
        x={-TOUCH_SIDE / 2}
        y={-TOUCH_SIDE / 2}
        {...svgPress(choose)}
      />
    </G>
  );
}
