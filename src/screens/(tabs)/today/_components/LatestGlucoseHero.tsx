/*
 * Draws a round badge with the newest glucose value, its age and a trend arrow. The exported
 * component asks for the readings of a window that ends at the shared `now` and leaves waiting and
 * failure to `Loaded`. The inner component gets readings that are known, has the curve props
 * worked out from them and picks its colours by their sentiment. One `now` both bounds the window
 * and dates the reading, so the age always fits the window asked for.
 */
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';

import { getGlucoseCurveProps } from '@/data/glucose/getGlucoseCurveProps';
import type { UiGlucose } from '@/data/glucose/UiGlucose';
import { useGlucoseInRange } from '@/data/glucose/useGlucoseInRange';
import { useUpdatedNow } from '@/data/selected-day/useUpdatedNow';
import { Loaded } from '@/design-system/layout/Loaded';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';
import { FootnoteStrong } from '@/design-system/typography/FootnoteStrong';
import { Headline } from '@/design-system/typography/Headline';
import { XLTitle } from '@/design-system/typography/XLTitle';
import { getDistanceFormattedTime } from '@/lib/dateHelper/dateTexts';
import { HOUR_MS } from '@/lib/dateHelper/units';

import { getSentimentColors } from '../_utils/getSentimentColors';

const DIAMETER = 148;
const ARROW = { height: 14, width: 7 };
/** Up to this angle the arrow counts as level. */
const LEVEL_DEGREES = 22.5;

/** What the arrow shows. */
function nameTrend(rotation: string): string {
  // `parseFloat` takes the leading number and ignores the unit, so "-45deg" gives -45 and is named
  // rising. A negative rotation turns the arrow counter-clockwise, from the right towards the top.
  // The limit itself is outside the level band: 22.5 counts as falling.
  const degrees = parseFloat(rotation);
  if (Math.abs(degrees) < LEVEL_DEGREES) return 'steady';
  return degrees < 0 ? 'rising' : 'falling';
}

/** The newest reading of the last 24 hours. An arrow rides its rim: at the right while the glucose is steady, upwards as it rises. */
export function LatestGlucoseHero() {
  const { now } = useUpdatedNow();
  const readings = useGlucoseInRange(now - 24 * HOUR_MS, now);
  return (
    <Loaded
      failure="Your glucose could not be loaded"
      isSmall
      of={readings}
      wait={<Headline>Loading...</Headline>}>
      {(known) => <Latest now={now} readings={known} />}
    </Loaded>
  );
}

function Latest({ now, readings }: { now: number; readings: readonly UiGlucose[] }) {
  const theme = useTheme();
  const curve = getGlucoseCurveProps(readings);
  if (!curve) return <Headline>No recent glucose data</Headline>;

  const { latest, rotation, sentiment } = curve;
  const { backgroundColor, color } = getSentimentColors(theme, sentiment);
  const age = getDistanceFormattedTime(latest.time, now);
  return (
    <View
      accessibilityLabel={`Glucose ${latest.value} mg/dL, ${nameTrend(rotation)}, ${age}`}
      accessible
      style={[styles.circle, { backgroundColor, borderColor: theme.colors.glassBorder.highlight }]}>
      <View style={[StyleSheet.absoluteFill, styles.rim, { transform: [{ rotate: rotation }] }]}>
        <Svg {...ARROW} viewBox="0 0 7 14">
          <Path d="M0 0L7 7L0 14Z" fill={color} />
        </Svg>
      </View>
      <Caption1 color={color} maxFontSizeMultiplier={1.2}>
        {age}
      </Caption1>
      <XLTitle color={color} maxFontSizeMultiplier={1}>
        {Math.round(latest.value)}
      </XLTitle>
      <FootnoteStrong color={color} maxFontSizeMultiplier={1}>
        mg/dL
      </FootnoteStrong>
    </View>
  );
}

/**
 * The arrow sits at the right edge of a layer as large as the circle, and the layer is what gets
 * rotated. That moves the arrow along the rim and turns it outwards in one step: at -90 degrees it
 * stands at the top and points up.
 */
const styles = StyleSheet.create({
  circle: {
    alignItems: 'center',
    borderRadius: DIAMETER / 2,
    borderWidth: 1,
    height: DIAMETER,
    justifyContent: 'center',
    width: DIAMETER,
  },
  rim: { alignItems: 'flex-end', justifyContent: 'center', paddingRight: 6 },
});
