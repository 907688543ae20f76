/*
 * Draws one stacked column for each period into an SVG canvas that the caller provides. The band
 * scale gives a column its place and width, and getMacroSegments gives the top and height of its
 * parts. A period without segments gets a thin grey line instead, so its place in the row stays
 * visible.
 */
import { memo } from 'react';
import { G, Rect } from 'react-native-svg';

import type { ChartBandScale } from '@/components/charts/chartScales';
import { CORE_MACROS_CONFIG } from '@/components/food/macroColors';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import type { Theme } from '@/design-system/theme/Theme';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraSvgText } from '@/design-system/typography/TideraSvgText';

import { getMacroSegments, type MacroPeriod } from './macroColumns';

interface MacroSegmentsProps {
  data: readonly MacroPeriod[];
  bandScale: ChartBandScale;
  /**
   * The full height of the canvas, which a share of 100 percent fills.
   */
  height: number;
}

const RADIUS = 2;
/**
 * A segment lower than this shows no number: at a height of 100, a share of 11 percent stays bare.
 */
const LEAST_HEIGHT_FOR_TEXT = 12;
const FONT_SIZE = 11;
/**
 * SVG places text by its baseline, so it is moved down from the middle to look centred. A segment
 * with top 50 and height 50 has its middle at 75 and its baseline at 79.
 */
const TO_BASELINE = 4;

/**
 * The legend uses these too, so that its squares match the columns. In the light theme an opacity
 * is appended to the colour, which therefore has to be a hex string without an alpha part.
 */
export const getSegmentColors = (theme: Theme) =>
  CORE_MACROS_CONFIG(theme).map(({ color, macro }) => ({
    macro,
    color: theme.dark ? color : color + HexOpacity.percent85,
  }));

/** A column for each part of the period, with the shares written where there is room. */
export const MacroSegmentsByTimePeriod = memo(function MacroSegmentsByTimePeriod({
  bandScale,
  data,
  height,
}: MacroSegmentsProps) {
  const theme = useTheme();
  const { background, text } = theme.colors;
  const colors = getSegmentColors(theme);
  const width = bandScale.bandwidth();
  return data.map((period) => {
    // The scale has no place for a timestamp outside its domain; such a column would land at 0, so
    // data and domain must come from the same periods.
    const x = bandScale(period.timestamp) ?? 0;
    const segments = getMacroSegments(period, height);
    // The line sits on the lower edge: at a height of 100 it runs from 98 to 100.
    if (!segments.length)
      return (
        <Rect
          fill={theme.dark ? text.tertiary : text.tertiary + HexOpacity.percent30}
          height={RADIUS}
          key={period.timestamp}
          rx={RADIUS}
          width={width}
          x={x}
          y={height - RADIUS}
        />
      );
    return (
      <G key={period.timestamp}>
        {segments.map((segment) => (
          <G key={segment.macro}>
            <Rect
              fill={colors.find(({ macro }) => macro === segment.macro)?.color}
              height={segment.height}
              rx={RADIUS}
              width={width}
              x={x}
              y={segment.top}
            />
            {segment.height >= LEAST_HEIGHT_FOR_TEXT && (
              <TideraSvgText
                fill={background.primary}
                fontSize={FONT_SIZE}
                fontWeight="600"
                textAnchor="middle"
                x={x + width / 2}
                y={segment.top + segment.height / 2 + TO_BASELINE}>
                {segment.percentage}
              </TideraSvgText>
            )}
          </G>
        ))}
      </G>
    );
  });
});
