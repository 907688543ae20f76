/*
 * Draws one series as up to three paths: measured, pending and ignored. All come from the same
 * points and scales, and differ in the test that tells dataLineCurve which points belong; the
 * measured path uses that function's default. The theme decides colours and, for the measured
 * path, the width.
 */
import type { CurveFactory } from 'd3-shape';
import { memo, useMemo } from 'react';
import { Path, type PathProps } from 'react-native-svg';

import type { ChartValueScale, ChartXScale } from '@/components/charts/chartScales';
import type { ChartGlucosePoint } from '@/data/glucose/ChartGlucosePoint';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { useTheme } from '@/design-system/theme/useTheme';
import { testProperties } from '@/lib/testProperties';

import { dataLineCurve } from './dataLineCurve';

interface GlucoseChartGradientDataLineProps {
  data: readonly ChartGlucosePoint[];
  x: ChartXScale;
  y: ChartValueScale;
  strokeWidth?: number;
  /**
   * Replaces the theme's colour for the measured path only, and is used as given, with no opacity
   * added.
   */
  glucoseLineColor?: string;
  /** Also the stretch from the last reading until now. */
  showPending?: boolean;
  curveFactory?: CurveFactory;
}

/**
 * A cap for the light theme: the default of 2.5 becomes 2, while 1.5 stays as it is. The dark
 * theme uses the given width.
 */
const THICKEST_ON_LIGHT = 2;

/**
 * A pending point whose value is out of range is kept off the dashed line.
 */
const isPending = ({ pending, valueOutOfRange }: ChartGlucosePoint) => pending && !valueOutOfRange;
const isIgnored = ({ type }: ChartGlucosePoint) => type === 'ignored_glucose';

/** The glucose of a series: solid where it was measured, dashed where it is ignored or still to come. */
export const GlucoseChartGradientDataLine = memo(function GlucoseChartGradientDataLine({
  data,
  x,
  y,
  strokeWidth = 2.5,
  glucoseLineColor,
  showPending = false,
  curveFactory,
}: GlucoseChartGradientDataLineProps) {
  const { colors, dark } = useTheme();
  // The pending path is worked out even when it is not shown. Scales or a curve factory made anew
  // on each render would defeat this memo; a change of theme does not touch it.
  const paths = useMemo(
    () => ({
      measured: dataLineCurve(x, y, curveFactory)(data),
      pending: dataLineCurve(x, y, curveFactory, isPending)(data),
      ignored: dataLineCurve(x, y, curveFactory, isIgnored)(data),
    }),
    [data, x, y, curveFactory],
  );
  return (
    <>
      <GlucosePath
        d={paths.measured}
        id="data-line"
        stroke={
          glucoseLineColor ?? (dark ? colors.text.primary : colors.text.interactive + HexOpacity.percent70)
        }
        strokeLinecap="round"
        strokeWidth={dark ? strokeWidth : Math.min(strokeWidth, THICKEST_ON_LIGHT)}
      />
      {showPending && (
        <GlucosePath
          d={paths.pending}
          id="pending-data-line"
          stroke={dark ? colors.text.primary : colors.text.accent + HexOpacity.percent45}
          strokeDasharray={[3, 4]}
          strokeLinecap="round"
          strokeWidth={1}
        />
      )}
      <GlucosePath
        d={paths.ignored}
        id="ignored-data-line"
        stroke={colors.text.warning}
        strokeDasharray={[3, 3]}
        strokeWidth={2}
      />
    </>
  );
});

/**
 * Draws nothing for an empty path. The caller's properties are spread last, so they win over the
 * fixed ones here.
 */
const GlucosePath = ({ d, id, ...stroke }: Omit<PathProps, 'd'> & { d: string | null; id: string }) =>
  d ? (
    <Path
      {...testProperties(id)}
      d={d}
      fill="none"
      strokeLinejoin="round"
      vectorEffect="non-scaling-stroke"
      {...stroke}
    />
  ) : null;
