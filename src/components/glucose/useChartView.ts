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

const DAY_HOURS = 24;
/** How long today's range goes on after the present. */
const HOURS_AHEAD = 2;
/** Of what is on view, at most this share is still to come. */
const SHARE_AHEAD = 1 / 6;

/** Opens at the right end of the range, and closer in at the present. */
export function useChartView({ range: [start, end], width, isToday, firstZoom }: Options) {
  const excess = isToday ? Math.max((end - start) / (DAY_HOURS * HOUR_MS), 1) : 1;
  const extent = useMemo(() => ({ width, excess }), [width, excess]);
  const getRest = useCallback(
    (zoom: number) => {
      const hoursOnView = DAY_HOURS / zoom;
      const hidden = isToday ? Math.max(HOURS_AHEAD / hoursOnView - SHARE_AHEAD, 0) : 0;
      return keepScrollInside(extent, zoom, rangeWidth(extent, zoom) - width * (1 + hidden));
    },
    [extent, isToday, width],
  );
  // For this zoom the lines were drawn last. Until they are drawn anew they are stretched.
  const [drawnZoom, setDrawnZoom] = useState(firstZoom);
  const zoom = useSharedValue(firstZoom);
  const scroll = useSharedValue(getRest(firstZoom));

  /** Takes another zoom. At the end the chart stays there, elsewhere the same moment stays at the right edge. */
  const zoomTo = useCallback(
    (next: number) => {
      const isAtRest = scroll.get() >= getRest(zoom.get()) - 1;
      const right = (scroll.get() + width) / rangeWidth(extent, zoom.get());
      zoom.set(next);
      scroll.set(
        isAtRest ? getRest(next) : keepScrollInside(extent, next, right * rangeWidth(extent, next) - width),
      );
      setDrawnZoom(next);
    },
    [extent, getRest, scroll, width, zoom],
  );
  const view: ChartView = useMemo(() => ({ ...extent, scroll, zoom }), [extent, scroll, zoom]);
  return { view, drawnZoom, zoomTo, setDrawnZoom };
}
