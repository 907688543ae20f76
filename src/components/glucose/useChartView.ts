import { useCallback, useMemo, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';

import { HOUR_MS } from '@/lib/dateHelper/units';

import { type ChartView, keepScrollInside, rangeWidth } from './chartView';

interface Options {
  range: readonly [start: number, end: number];
  width: number;
  /** Today's range is longer than a day, of which the chart shows 24 hours at the most. */
  isToday: boolean;
  firstZoom: number;
}

/** Opens at the right end of the range. */
export function useChartView({ range: [start, end], width, isToday, firstZoom }: Options) {
  const excess = isToday ? Math.max((end - start) / (24 * HOUR_MS), 1) : 1;
  const extent = useMemo(() => ({ width, excess }), [width, excess]);
  // For this zoom the lines were drawn last. Until they are drawn anew they are stretched.
  const [drawnZoom, setDrawnZoom] = useState(firstZoom);
  const zoom = useSharedValue(firstZoom);
  const scroll = useSharedValue(keepScrollInside(extent, firstZoom, Infinity));

  /** Takes another zoom, with the same moment at the right edge. */
  const zoomTo = useCallback(
    (next: number) => {
      const right = (scroll.get() + width) / rangeWidth(extent, zoom.get());
      zoom.set(next);
      scroll.set(keepScrollInside(extent, next, right * rangeWidth(extent, next) - width));
      setDrawnZoom(next);
    },
    [extent, scroll, width, zoom],
  );
  const view: ChartView = useMemo(() => ({ ...extent, scroll, zoom }), [extent, scroll, zoom]);
  return { view, drawnZoom, zoomTo, setDrawnZoom };
}
