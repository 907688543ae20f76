/*
 * Turns readings into chart readings, one for one and in the order given, which interpolation then
 * makes into a series. Each one carries the first listed zone that holds its time, or null, so the
 * order of the zones decides where they overlap.
 */
import type { UiZone } from '@/data/zones/UiZone';
import { formatNumber } from '@/lib/formatNumber';

import { ZONE_OFFSET } from './chartConstants';
import type { ChartGlucosePoint } from './ChartGlucosePoint';
import type { UiGlucose } from './UiGlucose';

/** A reading, ready to become a part of a series. */
export type ChartReading = Pick<
  ChartGlucosePoint,
  'time' | 'timestamp' | 'value' | 'displayValue' | 'type' | 'zone' | 'kind'
>;

type Zone = Pick<UiZone, 'id' | 'range' | 'entries'>;

/**
 * A zone from 10:00 to 12:00 holds readings from 09:30 to 12:00, both ends included.
 */
const holds = ({ range: [start, end] }: Zone, time: number) => start - ZONE_OFFSET <= time && time <= end;

export const formatGlucoseMetricsV2 = (
  readings: readonly UiGlucose[],
  zones: readonly Zone[] = [],
): ChartReading[] =>
  readings.map(({ kind, time, value }) => {
    const zone = zones.find((candidate) => holds(candidate, time));
    return {
      time: new Date(time),
      timestamp: time,
      value,
      displayValue: formatNumber(value, 3),
      type: 'glucose',
      zone: zone ? { id: zone.id, range: zone.range, entries: zone.entries } : null,
      kind,
    };
  });
