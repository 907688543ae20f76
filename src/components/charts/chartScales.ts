import {
  scaleBand,
  type ScaleBand,
  scaleLinear,
  type ScaleLinear,
  scaleTime,
  type ScaleTime,
} from 'd3-scale';
import { useMemo } from 'react';

export type ChartValueScale = ScaleLinear<number, number>;
export type ChartTimeScale = ScaleTime<number, number>;
export type ChartBandScale = ScaleBand<number>;
/** A scale from left to right, of moments or of plain values. */
export type ChartXScale = ChartTimeScale | ChartValueScale;

interface LinearScaleOptions {
  min: number;
  max: number;
  contentHeight: number;
  contentInsetTop?: number;
  contentInsetBottom?: number;
}

interface HorizontalOptions {
  contentWidth: number;
  contentInsetLeft?: number;
  contentInsetRight?: number;
}

interface HorizontalScaleOptions extends HorizontalOptions {
  min: number;
  max: number;
  /** Without it, what lies outside [min, max] is drawn beyond the edges. */
  clamp?: boolean;
}

/** The levels of a chart: the largest value stands at the top, and none leaves the content. */
export const useChartLinearScale = ({
  min,
  max,
  contentHeight,
  contentInsetTop = 0,
  contentInsetBottom = 0,
}: LinearScaleOptions): ChartValueScale =>
  useMemo(
    () =>
      scaleLinear()
        .domain([max, min])
        .range([contentInsetTop, contentHeight - contentInsetBottom])
        .clamp(true),
    [min, max, contentHeight, contentInsetTop, contentInsetBottom],
  );

/** From left to right by time; the bounds are milliseconds. */
export const useChartTimeScale = ({
  min,
  max,
  contentWidth,
  contentInsetLeft = 0,
  contentInsetRight = 0,
  clamp = true,
}: HorizontalScaleOptions): ChartTimeScale =>
  useMemo(
    () =>
      scaleTime()
        .domain([min, max])
        .range([contentInsetLeft, contentWidth - contentInsetRight])
        .clamp(clamp),
    [min, max, contentWidth, contentInsetLeft, contentInsetRight, clamp],
  );

/** From left to right by value. */
export const useChartValueScale = ({
  min,
  max,
  contentWidth,
  contentInsetLeft = 0,
  contentInsetRight = 0,
  clamp = true,
}: HorizontalScaleOptions): ChartValueScale =>
  useMemo(
    () =>
      scaleLinear()
        .domain([min, max])
        .range([contentInsetLeft, contentWidth - contentInsetRight])
        .clamp(clamp),
    [min, max, contentWidth, contentInsetLeft, contentInsetRight, clamp],
  );

const GAP_BETWEEN_BANDS = 0.2;

/** One band for each key, such as the moments of bars. Pass the same list while its keys are the same. */
export const useChartBandScale = ({
  domain,
  contentWidth,
  contentInsetLeft = 0,
  contentInsetRight = 0,
}: HorizontalOptions & { domain: readonly number[] }): ChartBandScale =>
  useMemo(
    () =>
      scaleBand<number>()
        .domain(domain)
        .range([contentInsetLeft, contentWidth - contentInsetRight])
        .paddingInner(GAP_BETWEEN_BANDS)
        .paddingOuter(0),
    [domain, contentWidth, contentInsetLeft, contentInsetRight],
  );
