/*
 * Draws a shaded, rounded rectangle behind the time span of each zone that has entries. The time
 * scale gives its left edge and width, and the value scale gives a height that all zones share.
 */
import { memo } from 'react';

import type { UiZone } from '@/data/zones/UiZone';
import { useTheme } from '@/design-system/theme/useTheme';

import type { ChartTimeScale, ChartValueScale } from './chartScales';
import { GradientRect } from './GradientRect';

interface ChartZonesProps {
  x: ChartTimeScale;
  y: ChartValueScale;
  zones: readonly Pick<UiZone, 'id' | 'range' | 'entries'>[];
}

/**
 * Lifts the shading above the data: with data from 40 to 200, it starts at 16 and is 184 high.
 */
const ABOVE_DATA = 24;
const CORNER = 8;

/** Shades the stretch of each zone that has logs. */
export const ChartZones = memo(function ChartZones({ x, y, zones }: ChartZonesProps) {
  const { colors, dark } = useTheme();
  const color = dark ? colors.text.secondary : colors.text.interactive;
  // Relies on a range that runs from top to bottom; the reverse order would give a negative
  // height.
  const [dataTop = 0, bottom = 0] = y.range();
  const top = dataTop - ABOVE_DATA;
  return zones
    .filter(({ entries }) => entries.length > 0)
    .map(({ id, range: [start, end] }) => (
      <GradientRect
        fillBottom={color}
        fillBottomOpacity={dark ? 0 : 0.025}
        fillTop={color}
        fillTopOpacity={dark ? 0.15 : 0.09}
        height={bottom - top}
        key={id}
        rx={CORNER}
        ry={CORNER}
        width={x(end) - x(start)}
        x={x(start)}
        y={top}
      />
    ));
});
