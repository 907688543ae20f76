/*
 * Heads the explanation with the zone's own score in large and, below it, a scale of sample
 * scores. The samples are made-up zones, so that the component which draws a real score can draw
 * the scale as well.
 */
import { View } from 'react-native';

import { ZoneOrEntryScore } from '@/components/zones/ZoneOrEntryScore';
import { HealthLogMachineState, HealthLogType } from '@/data/gql/enums';
import type { UiZone } from '@/data/zones/UiZone';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { HOUR_MS } from '@/lib/dateHelper/units';

/**
 * Months count from 0 here. The samples share this fixed moment, so they do not depend on the
 * clock; their range runs from 12:00 to 14:00 UTC.
 */
const START = Date.UTC(2023, 0, 1, 12);

/** A scored meal, which shows a step of the scale. */
const exampleZone = (score: number): UiZone => ({
  id: `example-${score}`,
  userId: null,
  range: [START, START + 2 * HOUR_MS],
  stats: { score, scoreVersion: 1.1 },
  entries: [
    {
      id: 'example',
      type: HealthLogType.Food,
      state: 'active',
      machineState: HealthLogMachineState.Complete,
      timestamp: START,
      endTimestamp: null,
      imageKey: null,
      isExcludedFromZone: false,
      isExcludedFromGlucoseStats: false,
      aiDetectionMealDescription: null,
    },
  ],
});
/**
 * Even steps of 3 from the lowest score to the highest. They are built once, when the module
 * loads, and their ids, from example-1 to example-10, serve as keys.
 */
const SCALE = [1, 4, 7, 10].map(exampleZone);

/** The member's score, and the scale on which it stands. */
export function ZoneExplainerHeader({ zone }: { zone: UiZone }) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.header}>
      <ZoneOrEntryScore size="large" zone={zone} />
      <Callout color="secondary" style={styles.text}>
        Your "meal score" shows you how foods and other activities affect your health.
      </Callout>
      <View style={styles.scale}>
        <View style={styles.line} />
        {SCALE.map((example) => (
          <ZoneOrEntryScore key={example.id} zone={example} />
        ))}
      </View>
      <Callout color="secondary" style={styles.text}>
        Scores range from 1 to 10, with 10 being optimal.
      </Callout>
    </View>
  );
}

/**
 * The line is taken out of the row's flow, so it uses none of the space that the scores share, and
 * it comes first so that they are drawn over it. Four scores of equal width have their centers at
 * 12.5% and 87.5% on the outside, so a line from 10% to 90% reaches just past both.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  header: { alignItems: 'center', gap: spacing.m, paddingTop: spacing.m },
  text: { textAlign: 'center' },
  scale: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-around',
    width: '100%',
  },
  line: {
    backgroundColor: colors.text.primary,
    height: 2,
    left: '10%',
    position: 'absolute',
    right: '10%',
  },
}));
