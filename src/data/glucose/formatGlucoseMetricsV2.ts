import type { UiZone } from '@/data/zones/UiZone';

import { ZONE_OFFSET } from './chartConstants';
import type { ChartGlucosePoint } from './ChartGlucosePoint';
import type { UiGlucose } from './UiGlucose';

/** A reading, ready to become a part of a series. */
export type ChartReading = Pick<
  ChartGlucosePoint,
  'time' | 'timestamp' | 'value' | 'displayValue' | 'type' | 'zone' | 'kind'
>;

type Zone = Pick<UiZone, 'id' | 'range' | 'entries'>;

/** Made once, for it costs more than all numbers of a day. */
let numberFormat: Intl.NumberFormat | undefined;
const formatNumber = (value: number) => (numberFormat ??= new Intl.NumberFormat()).format(value);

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
      displayValue: formatNumber(value),
      type: 'glucose',
      zone: zone ? { id: zone.id, range: zone.range, entries: zone.entries } : null,
      kind,
    };
  });
