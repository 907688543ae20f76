/*
 * Charts the glucose around a night together with the zone that came before it. The entry's zones
 * are joined into one, its range is padded, and the readings in the padded range are fetched; the
 * same range then becomes the time axis. The work is split over nested components, each of which
 * renders the next once its data is there, so the hooks of the inner ones don't run without it.
 * The memos keep the objects handed to the chart stable between renders.
 */
import { useMemo } from 'react';
import { StyleSheet, View } from 'react-native';

import { padTimeRangeByPercent } from '@/components/charts/chartDomains';
import { GlucoseChartComponent } from '@/components/glucose/GlucoseChartComponent';
import { Layout } from '@/constants/Layout';
import type { UiEntry } from '@/data/entries/UiEntry';
import type { UiGlucose } from '@/data/glucose/UiGlucose';
import { useGlucoseInRange } from '@/data/glucose/useGlucoseInRange';
import { useGlucoseZoneChartData } from '@/data/glucose/useGlucoseZoneChartData';
import { useMinMaxGlucoseDisplayRange } from '@/data/glucose/useMinMaxGlucoseDisplayRange';
import { useNightZones } from '@/data/sleep/useNightZones';
import type { UiZone } from '@/data/zones/UiZone';
import { Eyebrow } from '@/design-system/typography/Eyebrow';

const MARGIN = 0.1;

/**
 * Derived from the hook, so the type follows whatever it returns.
 */
type Callout = ReturnType<typeof useNightZones>['calloutInfo'];

/** Both from the earlier start to the later end. */
const joinZones = (night: UiZone, before?: UiZone): UiZone => ({
  ...night,
  entries: [...night.entries, ...(before?.entries ?? [])],
  range: [
    Math.min(night.range[0], before?.range[0] ?? Infinity),
    Math.max(night.range[1], before?.range[1] ?? 0),
  ],
});

/** The glucose of a night and of the meal or exercise before it. Nothing without readings. */
export function NightGlucoseChart({ entry }: { entry: UiEntry }) {
  const { calloutInfo, mostRecentZone, sleepZone } = useNightZones(entry);
  // A night of [100, 200] with an earlier zone of [60, 90] gives [60, 200]. With no earlier zone,
  // Infinity and 0 lose the comparisons and the night's own range stands. Without a sleep zone the
  // result is falsy and nothing is drawn.
  const zone = useMemo(() => sleepZone && joinZones(sleepZone, mostRecentZone), [mostRecentZone, sleepZone]);
  return zone && <ZoneChart activeEntryId={entry.id} calloutInfo={calloutInfo} zone={zone} />;
}

interface ZoneChartProps {
  activeEntryId: string;
  calloutInfo: Callout;
  zone: UiZone;
}

function ZoneChart({ zone, ...display }: ZoneChartProps) {
  const [start, end] = padTimeRangeByPercent(zone.range, MARGIN);
  const { value: readings } = useGlucoseInRange(start, end);
  // Covers both readings that have not arrived and an empty list. Drawing is a component of its
  // own because its hooks could not follow this return.
  if (!readings?.length) return null;
  return <Drawing {...display} end={end} readings={readings} start={start} zone={zone} />;
}

interface DrawingProps extends ZoneChartProps {
  readings: readonly UiGlucose[];
  start: number;
  end: number;
}

function Drawing({ activeEntryId, calloutInfo, end, readings, start, zone }: DrawingProps) {
  // Keyed on the two numbers, so a render with equal bounds keeps the same tuple. A fresh one each
  // time would undo the display memo below, which depends on it.
  const displayTimeRange = useMemo(() => [start, end] as const, [end, start]);
  const { entries, metrics } = useGlucoseZoneChartData(readings, zone, displayTimeRange);
  const { max, min } = useMinMaxGlucoseDisplayRange();
  // Wrapped again from its two parts, so the object changes just when one of them does.
  const data = useMemo(() => ({ entries, metrics }), [entries, metrics]);
  const display = useMemo(
    () => ({
      activeEntryId,
      calloutInfo,
      displayTimeRange,
      hardBoundaries: { lowerBound: min, upperBound: max },
    }),
    [activeEntryId, calloutInfo, displayTimeRange, max, min],
  );
  return (
    <View style={styles.section}>
      <Eyebrow accessibilityRole="header" color="tertiary" style={styles.heading}>
        Glucose
      </Eyebrow>
      <GlucoseChartComponent data={data} display={display} />
    </View>
  );
}

const styles = StyleSheet.create({
  section: { paddingTop: 16 },
  heading: { marginLeft: Layout.padding.screenHorizontal },
});
