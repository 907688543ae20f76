/*
 * Draws one entry as a disc with an icon, centred on a given point. The group is moved to that
 * point, so the circles need only a radius. Disc, halo, ring and icon are painted in this order;
 * the halo and the ring stay mounted and are switched by opacity.
 */
import { memo } from 'react';
import { Circle, G } from 'react-native-svg';

import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { useTheme } from '@/design-system/theme/useTheme';
import { testProperties } from '@/lib/testProperties';

import { ChartIcon } from './ChartIcon';
import type { ChartIconType } from './chartIconType';

interface ChartEntryIconProps {
  /** The middle of the icon. */
  x: number;
  y: number;
  type: ChartIconType;
  glyphName?: string | null;
  isActive: boolean;
  isHighlighted: boolean;
  largerSize: boolean;
  /** There is no room for more than a dot. */
  isDot?: boolean;
}

/**
 * The radius of the halo. Disc and glyph are derived from it.
 */
const RADIUS = 18;
const LARGER_RADIUS = 24;
const GLYPH_SHARE = 0.85;
const RING_WIDTH = 2;
/**
 * Replaces the radius of the disc alone; the halo and the ring keep their sizes around a dot.
 */
const DOT_RADIUS = 4;

/** The disc of a log on the line, with a halo while it is active and a ring while it is highlighted. */
export const ChartEntryIcon = memo(function ChartEntryIcon({
  x,
  y,
  type,
  glyphName,
  isActive,
  isHighlighted,
  largerSize,
  isDot = false,
}: ChartEntryIconProps) {
  const { colors, dark } = useTheme();
  const radius = largerSize ? LARGER_RADIUS : RADIUS;
  // Gives 11 for the normal radius of 18 and 14 for the larger one of 24, so the disc stays well
  // within its halo.
  const discRadius = (radius + 4) / 2;
  const glyphSize = radius * GLYPH_SHARE;
  // Half the size upwards centres the glyph: 15.3 gives -7.65. The anomaly icon sits one unit
  // higher, at -8.65.
  const glyphTop = -glyphSize / 2 - (type === 'glucose_anomaly_ts' ? 1 : 0);
  // The light theme appends an alpha to the colour, which must therefore be a plain hex value. The
  // dark theme uses its overlay as it is.
  const glow = dark ? colors.overlay : colors.text.interactive + HexOpacity.percent15;
  return (
    <G transform={`translate(${x} ${y})`}>
      <Circle
        {...testProperties('entry-shadow')}
        fill={dark ? colors.text.primary : colors.text.interactive + HexOpacity.percent85}
        r={isDot ? DOT_RADIUS : discRadius}
        stroke={dark ? 'rgba(0, 0, 0, 0.5)' : colors.background.secondary + HexOpacity.percent90}
        strokeWidth={RING_WIDTH}
      />
      <Circle {...testProperties('active-entry-halo')} fill={glow} opacity={isActive ? 1 : 0} r={radius} />
      <Circle
        {...testProperties('active-entry-highlight')}
        fill={glow}
        opacity={isHighlighted ? 1 : 0}
        r={discRadius}
        stroke={colors.selectedBorder}
        strokeWidth={RING_WIDTH}
      />
      {!isDot && (
        <G transform={`translate(${-glyphSize / 2} ${glyphTop})`}>
          <ChartIcon glyphName={glyphName} size={glyphSize} type={type} />
        </G>
      )}
    </G>
  );
});
