/*
 * Loads the glucose of the given zones and shows it as one chart, with a control for relative or
 * absolute values and a card for each zone. The chosen view and the loaded data go through a
 * preparing hook, which returns points and vertical bounds; the points are then cut to the common
 * length by getDrawnPoints. Zones, series and colors are tied together by index alone, so their
 * order must agree from the request to the cards.
 */
import { differenceInMinutes } from 'date-fns/differenceInMinutes';
import { useMemo, useState } from 'react';
import { View } from 'react-native';

import { ZoneCard } from '@/components/zones/ZoneCard';
import type { UiZone } from '@/data/zones/UiZone';
import { useComparedGlucose } from '@/data/zones/useComparedGlucose';
import { MINUTES_FOR_ENTRY_TO_METABOLIZE } from '@/data/zones/zoneScore';
import { SegmentedControl } from '@/design-system/inputs/SegmentedControl';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { UIAction } from '@/design-system/press/UIAction';
import { useInstrumentedUIAction } from '@/design-system/press/useInstrumentedUIAction';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';

import { getDataSetColors } from '../_data/dataSetColors';
import { getDrawnPoints } from '../_data/getDrawnPoints';
import {
  type ComparisonView,
  usePrepareZonesDataForComparison,
} from '../_data/usePrepareZonesDataForComparison';
import { CompareGlucoseChart } from './CompareGlucoseChart';

/**
 * Kept as literals so that the keys can be compared with the view exactly.
 */
const VIEWS = [
  { key: 'relative', label: 'Relative' },
  { key: 'absolute', label: 'Absolute' },
] as const;

/** The longest of the zones, and never less than a meal takes. */
const lengthOf = (zones: readonly UiZone[]) =>
  Math.max(
    MINUTES_FOR_ENTRY_TO_METABOLIZE,
    ...zones.map(({ range: [start, end] }) => differenceInMinutes(end, start)),
  );

/** The responses on one chart, and below it the card of each. */
export function CompareZones({ zones = [] }: { zones?: readonly UiZone[] }) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const [view, setView] = useState<ComparisonView>('relative');
  // Both actions are created on each render, since hooks can't be called inside the control's
  // handler. The handler calls them with ?. because they may be undefined.
  const showRelative = useInstrumentedUIAction('segment-relative', UIAction.Press, () => setView('relative'));
  const showAbsolute = useInstrumentedUIAction('segment-absolute', UIAction.Press, () => setView('absolute'));

  const { data, error, loading } = useComparedGlucose(zones);
  const { endY, formattedMetrics, startY } = usePrepareZonesDataForComparison(view, data);
  // Shared by all lines, so that a short response doesn't stretch to the width of a long one.
  // Zones of 300 and 400 minutes give at least 400; part of a minute is dropped.
  const end = lengthOf(zones);
  // CompareGlucoseChart is memoized, which helps only while its props stay the same objects. A new
  // array on each render would make it draw every time. The colors below are kept for the same
  // reason.
  const series = useMemo(
    () => formattedMetrics.map((points) => getDrawnPoints(points, end)),
    [formattedMetrics, end],
  );
  const colors = useMemo(() => getDataSetColors(theme), [theme]);

  // The early returns stand after the hooks, which have to run in the same order on each render.
  // An empty list comes first, so it shows neither an error nor a loading indicator. An error goes
  // before loading and so stays in view during another attempt.
  if (!zones.length) return null;
  if (error) {
    return (
      <Callout color="negative" style={styles.error}>
        We can't compare these zones at this moment. Try again later.
      </Callout>
    );
  }
  if (loading) return <LoadingIndicator size="large" />;
  if (!data?.compareZones) return null;
  // A card's legend takes the color at its zone's index, the same one its line has in the chart.
  // The card's key includes the index, because the id alone would clash if the same zone were
  // given twice.
  return (
    <>
      <SegmentedControl
        onValueChange={(key) => (key === 'relative' ? showRelative?.() : showAbsolute?.())}
        options={VIEWS}
        selectedValue={view}
        style={styles.views}
      />
      <CompareGlucoseChart
        activeSegment={view}
        colors={colors}
        end={end}
        endY={endY}
        series={series}
        startY={startY}
      />
      <View style={styles.cards}>
        {zones.map(({ id }, index) => (
          <ZoneCard
            id={id}
            key={`${id}-${index}`}
            legendColor={colors[index]?.color}
            legendColorDashed={colors[index]?.dashed}
          />
        ))}
      </View>
    </>
  );
}

/**
 * The control is held to 70% of the width and centered, while the cards below use all of it.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  error: { textAlign: 'center' },
  views: { alignSelf: 'center', marginBottom: 15, width: '70%' },
  cards: { gap: spacing.sm, marginTop: 25 },
}));
