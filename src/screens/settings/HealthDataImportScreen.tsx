/*
 * Lets the member choose a number of months, lists the metrics concerned and starts the import
 * from the phone's health app. Without health permission it shows only a request to connect.
 * `useHealthBackfill` runs the import: the screen gives it the metric ids, calls `start` with the
 * months and draws the `progress` that comes back. The button's title, its disabled state and the
 * progress bar all follow from that one value, and null means that no import is on view.
 */
import { useMemo, useState } from 'react';
import { View } from 'react-native';

import { DevicePlatform } from '@/constants/DevicePlatform';
import { getAvailableHealthMetrics } from '@/data/health/backfillMetrics';
import { useHealth } from '@/data/health/useHealth';
import { useReproductiveHealthImportIsEnabled } from '@/data/health/useReproductiveHealthImportIsEnabled';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { Card } from '@/design-system/cards/Card';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { ContextMenuDropdown } from '@/design-system/inputs/ContextMenuDropdown';
import { ScrollingScreenContainer } from '@/design-system/layout/ScrollingScreenContainer';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';
import { countOf } from '@/lib/plural';

import { type BackfillProgress, useHealthBackfill } from './_data/useHealthBackfill';

/**
 * The plain number of months is the option's value and goes to `start` unchanged. The first option
 * matches the initial state of the screen.
 */
const DURATIONS = [1, 3, 6, 12].map((months) => ({ label: countOf(months, 'month'), value: months }));

/**
 * The bar and its spoken value follow `current`, while the line below counts `stored`, so the two
 * can differ: with 3 current, 2 stored and a total of 12, the bar is at 25% and the text says 2 of
 * 12. The width is divided by `total`, which therefore must not be 0; the shortest range on offer
 * is 1.
 */
function ImportProgress({ current, stored, total }: BackfillProgress) {
  const styles = createStyles(useTheme());
  // `accessible` joins the bar and its text into one element for screen readers, which then get
  // the label and the `aria` values.
  return (
    <View
      accessibilityLabel="Import"
      accessibilityRole="progressbar"
      accessible
      aria-valuemax={total}
      aria-valuemin={0}
      aria-valuenow={current}
      aria-valuetext={`${current} of ${countOf(total, 'month')}`}
      style={styles.progress}>
      <View style={styles.bar}>
        <View style={[styles.fill, { width: `${(100 * current) / total}%` }]} />
      </View>
      <Footnote color="secondary">{`${stored} of ${countOf(total, 'month')} imported`}</Footnote>
    </View>
  );
}

/** Imports months of history from the phone's health store. */
export function HealthDataImportScreen() {
  const styles = createStyles(useTheme());
  const healthApp = DevicePlatform.getDeviceHealthAppName();
  const isConnected = useHealth(({ healthPermissionsGiven }) => healthPermissionsGiven);
  const withCycle = useReproductiveHealthImportIsEnabled();
  // Both the list on screen and the ids to import come from this array, so the member sees just
  // what is asked for. It is worked out again only when the cycle setting changes.
  const metrics = useMemo(() => getAvailableHealthMetrics(withCycle), [withCycle]);
  const [months, setMonths] = useState(1);
  // `map` returns a new array at each render, even when `metrics` is the same, so the hook cannot
  // tell from the array's identity whether the ids have changed.
  const { progress, start } = useHealthBackfill(metrics.map(({ id }) => id));
  useNewScreenHeaderStyle('Health Data Import');

  // This return has to stay below the hooks: the permission can change while the screen is open,
  // and React needs the same hooks in the same order on each render.
  if (!isConnected)
    return (
      <ScrollingScreenContainer defaultPadding>
        <Card defaultPadding>
          <Body>{`Please connect to ${healthApp} in Settings to enable health data import.`}</Body>
        </Card>
      </ScrollingScreenContainer>
    );
  // `current` starts at 0, so the title adds one: with a total of 6, a `current` of 0 reads as
  // month 1. `Math.min` keeps the last step at "6 of 6" when `current` reaches 6.
  const title = progress
    ? `Importing month ${Math.min(progress.current + 1, progress.total)} of ${progress.total}...`
    : `Import ${countOf(months, 'Month')}`;
  // The button is off while `progress` is set, so that a second import cannot be started from
  // here, and also when there is no metric to import. The dropdown stays usable meanwhile; a new
  // choice does not touch the running import, which was given its months at the start.
  return (
    <ScrollingScreenContainer defaultPadding testID="HealthDataImport-screen" touchesEdges="bottom">
      <View style={styles.content}>
        <Body color="secondary">
          {`Import your historical health data from ${healthApp} to get a complete picture of your metabolic health journey. You can safely re-import at any time—whether you want to try a different time range or catch up after being away from the app.`}
        </Body>
        <View style={styles.section}>
          <Headline accessibilityRole="header">Select Time Range</Headline>
          <Callout color="secondary">Choose how many months of data to import</Callout>
          <ContextMenuDropdown
            onValueChange={setMonths}
            options={DURATIONS}
            placeholder="Select duration"
            selectedValue={months}
          />
        </View>
        <View style={styles.section}>
          <Headline accessibilityRole="header">{`Available Metrics (${metrics.length})`}</Headline>
          <Callout color="secondary">The following data will be imported:</Callout>
          {metrics.map(({ id, name }) => (
            <View key={id} style={styles.metric}>
              <TideraIcon color="interactiveTint" name="check" size={16} />
              <Callout>{name}</Callout>
            </View>
          ))}
        </View>
        <TideraButton
          buttonId="healthDataImport.importButton"
          disabled={progress !== null || !metrics.length}
          onPress={() => void start(months)}
          title={title}
        />
        {progress && <ImportProgress {...progress} />}
        <Footnote color="tertiary">
          This may take a few minutes depending on how much data you have. Please stay on this screen and keep
          the app open while the import is running.
        </Footnote>
      </View>
    </ScrollingScreenContainer>
  );
}

/**
 * `bar` is the track and clips the `fill` inside it, whose width is set inline from the progress.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  content: { gap: spacing.l },
  section: { gap: spacing.s },
  metric: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
  progress: { gap: spacing.s },
  bar: { backgroundColor: colors.overlay, borderRadius: 4, height: 8, overflow: 'hidden' },
  fill: { backgroundColor: colors.buttons.filled.background, borderRadius: 4, height: 8 },
}));
