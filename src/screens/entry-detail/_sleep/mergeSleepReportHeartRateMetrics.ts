import type { SignalPoint } from './signalChartData';

const isMeasured = ({ value }: SignalPoint) => Number.isFinite(value) && value > 0;

/** One point a moment, in the order of time. Where two lists know the same moment, the later list counts. */
export function mergeSleepReportHeartRateMetrics(
  ...lists: readonly (readonly SignalPoint[])[]
): SignalPoint[] {
  const points = lists.flat().filter(isMeasured);
  return [...new Map(points.map((point) => [point.time, point])).values()].toSorted(
    (one, other) => one.time - other.time,
  );
}
