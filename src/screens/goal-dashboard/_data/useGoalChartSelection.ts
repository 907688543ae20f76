/*
 * Turns a touch on the chart into a day and the nearest point of each line, and gives a haptic tap
 * when those points change. The points are kept in state for rendering and in a ref for comparing,
 * so that a quick second touch is compared with the latest points and not with those of an older
 * render.
 */
import { startOfDay } from 'date-fns/startOfDay';
import { startOfWeek } from 'date-fns/startOfWeek';
import { impactAsync, ImpactFeedbackStyle } from 'expo-haptics';
import isEqual from 'fast-deep-equal';
import { useRef, useState } from 'react';

import type { ChartTimeScale } from '@/components/charts/chartScales';
import { indexOfNearest } from '@/components/charts/indexOfNearest';

import type { GoalChartLine, GoalChartPoint } from './useGoalChartLines';

export type SelectedPoint = GoalChartPoint & Pick<GoalChartLine, 'color' | 'label' | 'zIndex'>;

interface Selection {
  /** The touched day. */
  timestamp: number;
  points: SelectedPoint[];
}

function pickPoints(lines: readonly GoalChartLine[], day: number): SelectedPoint[] {
  const week = startOfWeek(day, { weekStartsOn: 0 }).getTime();
  return lines.flatMap(({ color, isWeekly, label, points, zIndex }) => {
    const dated = points.map(({ timestamp }) => ({ time: new Date(timestamp) }));
    // Weekly points lie on their Sunday. A touched Saturday is one day from the next Sunday but
    // six from its own, so looking from the day itself would pick the wrong week.
    const point = points[indexOfNearest(dated, isWeekly ? week : day) ?? -1];
    return point ? [{ ...point, color, label, zIndex }] : [];
  });
}

/** The more important the line whose point has changed, the stronger it is felt. */
function feelChange(before: readonly SelectedPoint[], after: readonly SelectedPoint[]): void {
  const changed = after.filter((point) => !before.some((other) => isEqual(point, other)));
  // The 0 is what remains when no point has changed, so a drag within the same points is not felt.
  const highest = Math.max(0, ...changed.map(({ zIndex }) => zIndex));
  if (highest === 0) return;
  const { Heavy, Light, Medium } = ImpactFeedbackStyle;
  void impactAsync(highest === 3 ? Heavy : highest === 2 ? Medium : Light);
}

/** The day that the member touches on the chart, with what was measured about then. */
export function useGoalChartSelection(lines: readonly GoalChartLine[], x: ChartTimeScale, leftEdge: number) {
  const [selection, setSelection] = useState<Selection | null>(null);
  const latest = useRef<SelectedPoint[]>([]);
  return {
    selection,
    select(touch: { x: number }) {
      if (touch.x <= leftEdge) return;
      const timestamp = startOfDay(x.invert(touch.x)).getTime();
      const points = pickPoints(lines, timestamp);
      if (!points.length) return;
      feelChange(latest.current, points);
      latest.current = points;
      setSelection({ timestamp, points });
    },
    clear() {
      // With the ref emptied, the next touch counts as a change even on the same points.
      latest.current = [];
      setSelection(null);
    },
  };
}
