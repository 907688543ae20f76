/*
 * Shows the value and date of the selected point in a small box above it, and nothing without a
 * selection. It is a native view placed over the drawing by the same scales, and it lets touches
 * through, so a press on it still reaches the chart.
 */
import { View } from 'react-native';

import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption2 } from '@/design-system/typography/Caption2';
import { FootnoteStrong } from '@/design-system/typography/FootnoteStrong';
import { ABBREV_MONTH_DAY_YEAR_FORMAT, formatDate } from '@/lib/dateHelper/formatDate';
import { formatNumber } from '@/lib/formatNumber';

import type { ChartScalesAndPoints } from './BiomarkerChartPoints';

/**
 * Fixed, because the position is computed from the size without measuring the box.
 */
const WIDTH = 84;
const HEIGHT = 42;

export function BiomarkerChartTooltip({
  selectedPoint,
  timeScale,
  valueScale,
}: Omit<ChartScalesAndPoints, 'points'>) {
  const styles = createStyles(useTheme());
  // Comes after the theme hook, which has to run at every render.
  if (!selectedPoint) return null;
  const { date, value } = selectedPoint;
  // Centred on the point, with the lower edge 18 above it, where the short line of the selected
  // point begins. A point at x 200 and y 100 puts the box at left 158 and top 40, so it ends at
  // 82.
  const position = { left: timeScale(date) - WIDTH / 2, top: valueScale(value) - HEIGHT - 18 };
  return (
    <View pointerEvents="none" style={[styles.tooltip, position]}>
      <FootnoteStrong allowFontScaling={false}>{formatNumber(value, 1, 1)}</FootnoteStrong>
      <Caption2 allowFontScaling={false} color="secondary" numberOfLines={1}>
        {formatDate(date, ABBREV_MONTH_DAY_YEAR_FORMAT)}
      </Caption2>
    </View>
  );
}

const createStyles = stylesFromTheme(({ borderRadii, colors }) => ({
  tooltip: {
    alignItems: 'center',
    backgroundColor: colors.background.tertiary,
    borderColor: colors.background.quaternary,
    borderRadius: borderRadii.md,
    borderWidth: 1,
    boxShadow: `0 2px 6px ${colors.black}${HexOpacity.percent15}`,
    height: HEIGHT,
    justifyContent: 'center',
    position: 'absolute',
    width: WIDTH,
  },
}));
