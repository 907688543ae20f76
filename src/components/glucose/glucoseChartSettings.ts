import { useEffect } from 'react';

import { usePersistedNumber } from '@/lib/persisted-state/usePersistedNumber';
import { usePersistedString } from '@/lib/persisted-state/usePersistedString';

export const GLUCOSE_CHART_HOURS_OPTIONS = [3, 6, 12, 24] as const;
const ALL_HOURS = 24;

export const GLUCOSE_CHART_HEIGHT_OPTIONS = ['small', 'medium', 'large'] as const;
const HEIGHTS = new Map<string, number>([
  ['large', 325],
  ['medium', 275],
]);
const SMALL_HEIGHT = 225;

/** How many times as wide as a whole day the chart is drawn. Stored numbers keep single precision. */
export const zoomForHours = (hours: number): number => Math.fround(ALL_HOURS / hours);

export const useGlucoseChartHeightOption = () => usePersistedString('glucose-chart-height-option', 'small');

export function useGlucoseChartHeight(): number {
  const [option] = useGlucoseChartHeightOption();
  return HEIGHTS.get(option) ?? SMALL_HEIGHT;
}

const kindOf = (isToday: boolean) => (isToday ? 'today' : 'past-date');

const usePersistedHours = (isToday: boolean) =>
  usePersistedNumber(`glucose-chart-hours-to-display-${kindOf(isToday)}`, ALL_HOURS);

/** How many hours the member wants to see at once: one choice for today, one for the days before. */
export const useGlucoseChartHoursToDisplay = (isToday: boolean): number => usePersistedHours(isToday)[0];
export const useSetGlucoseChartHoursToDisplay = (isToday: boolean) => usePersistedHours(isToday)[1];

/** Compares the zoom of the chart on view with the chosen hours. */
export function useGlucoseChartZoomSetting(isToday: boolean) {
  const hours = useGlucoseChartHoursToDisplay(isToday);
  const chosenZoom = zoomForHours(hours);
  const [zoom, setZoom] = usePersistedNumber(`glucose-chart-zoom-${kindOf(isToday)}`, chosenZoom);
  useEffect(() => setZoom(chosenZoom), [setZoom, chosenZoom]);
  return {
    hoursToDisplayUserSetting: hours,
    setScrollZoomForComparisonToUserSetting: setZoom,
    currentZoom: zoom,
    currentZoomDiffersFromSelectedOption: zoom !== chosenZoom,
  };
}
