/*
 * Offers the chart's visible durations as a row of chips. The setting it reads and writes depends
 * on whether the day is today. A press stores the hours, sets the matching zoom and reports the
 * choice to analytics. The stored choice and the current zoom can differ after a pinch, so the
 * chip keeps its selected shape and changes just its text color.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import {
  GLUCOSE_CHART_HOURS_OPTIONS,
  useGlucoseChartZoomSetting,
  useSetGlucoseChartHoursToDisplay,
  zoomForHours,
} from '@/components/glucose/glucoseChartSettings';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

interface GlucoseChartVisibleDurationSelectorProps {
  style?: StyleProp<ViewStyle>;
  isToday: boolean;
}

/** How many hours the chart shows at once. The choice dims while the member has pinched to another stretch. */
export function GlucoseChartVisibleDurationSelector({
  style,
  isToday,
}: GlucoseChartVisibleDurationSelectorProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const setHours = useSetGlucoseChartHoursToDisplay(isToday);
  // Two separate facts: chosen is the stored number of hours, while isPinched tells that the
  // current zoom no longer matches it. A pinch therefore does not move the selection to another
  // chip.
  const {
    currentZoomDiffersFromSelectedOption: isPinched,
    hoursToDisplayUserSetting: chosen,
    setScrollZoomForComparisonToUserSetting: setZoom,
  } = useGlucoseChartZoomSetting(isToday);
  const choose = (hours: number) => {
    // Setting the hours alone would not be enough when the pressed chip is already chosen, because
    // the stored number stays the same; the zoom has to be set as well.
    setHours(hours);
    // Also the choice that is made already brings a pinched chart back to it.
    setZoom(zoomForHours(hours));
    posthogCapture('Glucose Chart Visible Hours Duration Changed', { value: hours });
  };
  // The chosen chip's text uses this color while the zoom matches. Once pinched it falls back to
  // tertiary, the color of the other chips.
  const activeColor = theme.dark ? 'primary' : 'secondary';
  return (
    <View style={[styles.row, style]}>
      {GLUCOSE_CHART_HOURS_OPTIONS.map((hours) => {
        const isChosen = hours === chosen;
        // With options 3 and 6 and a choice of 6, the chips read "3" and "6 hours". The button's
        // accessibility label keeps the unit on both, since the short text would say too little
        // when read aloud.
        const label = (
          <View style={[styles.chip, isChosen && styles.chosen]}>
            <Callout allowFontScaling={false} color={isChosen && !isPinched ? activeColor : 'tertiary'}>
              {isChosen ? `${hours} hours` : hours}
            </Callout>
          </View>
        );
        return (
          <OpacityButton
            accessibilityLabel={`${hours} hours`}
            accessibilityState={{ selected: isChosen }}
            activeOpacity={0.5}
            buttonId={`GlucoseChartVisibleDurationPicker.${hours}-hours`}
            key={hours}
            onPress={() => choose(hours)}>
            {isChosen ? <GlassBorder borderRadius={20}>{label}</GlassBorder> : label}
          </OpacityButton>
        );
      })}
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  row: { alignItems: 'center', flexDirection: 'row' },
  chip: {
    alignItems: 'center',
    height: 36,
    justifyContent: 'center',
    minWidth: 44,
    paddingHorizontal: spacing.sm,
  },
  chosen: { backgroundColor: colors.overlay },
}));
