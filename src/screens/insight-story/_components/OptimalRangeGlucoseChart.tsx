/*
 * Draws a fixed picture, with no data behind it, of a glucose curve that leaves a shaded band once
 * and returns. The same path is stroked twice: first whole in one colour, then in a second colour
 * and clipped to the area above the band, so the colour changes just where the curve crosses the
 * edge.
 */
import { View } from 'react-native';
import Svg, { ClipPath, Path, Rect } from 'react-native-svg';

import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Headline } from '@/design-system/typography/Headline';

/**
 * In viewBox units, where y grows downwards. The band begins at 28, so the stretch through y 26
 * and 10 lies above it, while the later hump gets no higher than about 33. The band's top and the
 * clip's height are both 28 and must change together.
 */
const CURVE = 'M0 52 C 20 50 26 42 36 26 S 56 -2 72 10 S 92 48 112 50 S 140 40 156 34 S 184 44 220 46';

/** A day's glucose that rises above the optimal range once. */
export function OptimalRangeGlucoseChart() {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { interactive, negative } = theme.colors.text;
  return (
    <View pointerEvents="none" style={styles.chart}>
      <Headline allowFontScaling={false} color="negative" style={styles.above}>
        Try to limit time above optimal
      </Headline>
      <View style={styles.band}>
        <Svg height={64} viewBox="0 0 220 64" width={220}>
          <Rect fill={interactive + HexOpacity.percent20} height={36} width={220} y={28} />
          <Path d={CURVE} fill="none" stroke={interactive} strokeLinecap="round" strokeWidth={3} />
          <ClipPath id="aboveRange">
            <Rect height={28} width={220} />
          </ClipPath>
          <Path
            clipPath="url(#aboveRange)"
            d={CURVE}
            fill="none"
            stroke={negative}
            strokeLinecap="round"
            strokeWidth={3}
          />
        </Svg>
        <View>
          <Headline allowFontScaling={false}>Optimal</Headline>
          <Headline allowFontScaling={false}>Range</Headline>
        </View>
      </View>
    </View>
  );
}

/**
 * The negative margin cancels the side padding of the story page, so that the band reaches both
 * edges; its own padding then puts the content back in line with the text.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  chart: { gap: spacing.s, marginBottom: spacing.m, marginHorizontal: -spacing.l },
  above: { marginHorizontal: spacing.l, textAlign: 'right' },
  band: {
    alignItems: 'center',
    backgroundColor: colors.black + HexOpacity.percent20,
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.l,
    paddingVertical: spacing.m,
  },
}));
