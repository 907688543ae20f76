import { useEffect, useState } from 'react';
import { useSharedValue } from 'react-native-reanimated';

import { useChartSelectedDataPoint, useChartSelectedTime } from '@/components/charts/chartSelection';

import type { GlucoseChartProps } from './GlucoseChartDisplay';

interface Options extends Pick<GlucoseChartProps, 'display'> {
  metrics: GlucoseChartProps['data']['metrics'];
  range: readonly [start: number, end: number];
}

const dateOf = (time?: number | null) => (typeof time === 'number' ? new Date(time) : null);

/** The moment of a glucose chart whose value is told: the display's active time, until a finger selects another. */
export function useGlucoseChartSelection({ display, metrics, range: [start, end] }: Options) {
  const { activeTime, onTimeSelected, onUserIsInteracting, showActiveTime = true } = display;
  const [time, setTime] = useChartSelectedTime(dateOf(activeTime));
  const [point] = useChartSelectedDataPoint(time, metrics);
  const [isDragging, setIsDragging] = useState(false);
  const selected = time?.getTime() ?? start;
  const place = useSharedValue((selected - start) / (end - start));
  useEffect(() => place.set((selected - start) / (end - start)), [place, selected, start, end]);
  const timeAt = (share: number) => Math.round(start + share * (end - start));
  return {
    timeAt,
    /** The selected moment while it is to be seen. */
    shownTime:
      time && (showActiveTime || isDragging) && start <= selected && selected <= end ? time : undefined,
    /** The reading nearest to it. */
    point,
    /** Its share of the range. It moves before the chart is rendered. */
    place,
    isDragging,
    select(share: number) {
      const next = new Date(timeAt(share));
      place.set(share);
      setTime(next);
      onTimeSelected?.(next);
    },
    drag(isActive: boolean) {
      setIsDragging(isActive);
      onUserIsInteracting?.(isActive);
    },
  };
}

export type SelectedGlucose = ReturnType<typeof useGlucoseChartSelection>;
