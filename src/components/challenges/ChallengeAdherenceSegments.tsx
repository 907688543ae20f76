/*
 * Draws a challenge as a row of equal segments, a day each, coloured by that day's result. Results
 * are put in a map by date, the list of days is built from the start date, and each day is looked
 * up to get its colours. The segment for today fades between two colours, while the others use
 * just the stronger one.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import type { Challenge } from '@/data/challenges/Challenge';
import { calculateTotalDays } from '@/data/challenges/challengeProgress';
import { usePulse } from '@/design-system/layout/usePulse';
import { useTheme } from '@/design-system/theme/useTheme';
import { shiftClientDate } from '@/lib/dateHelper/shiftClientDate';

const HEIGHT = 12;

/** The colour of a day's result, which fades in and out over a lighter one. */
function Pulse({ color, lightColor }: { color: string; lightColor: string }) {
  // Only the upper layer fades, down to 0.2, so the lighter colour beneath shows through and the
  // segment never vanishes.
  const pulse = usePulse({ opacity: 1 }, { opacity: 0.2 }, 800);
  return (
    <View style={[styles.segment, { backgroundColor: lightColor }]}>
      <Animated.View style={[StyleSheet.absoluteFill, { backgroundColor: color }, pulse]} />
    </View>
  );
}

interface ChallengeAdherenceSegmentsProps {
  challenge: Pick<Challenge, 'dailyAdherenceByDay' | 'endDate' | 'startDate'>;
  /** "yyyy-MM-dd". Its segment pulses. */
  today: string;
}

/** One piece for each day of a challenge: met, missed, not known, or still to come. */
export function ChallengeAdherenceSegments({ challenge, today }: ChallengeAdherenceSegmentsProps) {
  const { colors, dangerouslyUsePaletteColors: palette, dark } = useTheme();
  const { dailyAdherenceByDay, endDate, startDate } = challenge;
  // Without any adherence data the map is empty and no day counts as met or missed. If a date
  // occurs twice, the later entry wins.
  const results = new Map(
    dailyAdherenceByDay?.map(({ adherence, dateKey }) => [dateKey, adherence?.achieved]),
  );
  // A total of 3 gives the offsets 0, 1 and 2, so the first segment is the start date itself.
  const days = Array.from({ length: calculateTotalDays(startDate, endDate) }, (_, index) =>
    shiftClientDate(startDate, index),
  );
  const colorsOf = (day: string): { color: string; lightColor: string } => {
    // Dates in this form sort as text in calendar order: "2024-10-02" > "2024-09-30". A day to
    // come is null even if a result exists for it.
    const isMet = day > today ? null : results.get(day);
    if (isMet) return { color: palette.green[300], lightColor: palette.green[75] };
    // On the dark page the darker gray would pass for a day to come.
    const [missed, lightMissed] = dark
      ? [palette.gray[300], palette.gray[200]]
      : [palette.gray[500], palette.gray[300]];
    // Must compare with false exactly: null and undefined mean to come or not known, and a plain
    // falsy test would paint those days as missed.
    return isMet === false
      ? { color: missed, lightColor: lightMissed }
      : { color: colors.overlay, lightColor: colors.background.primary };
  };
  return (
    <View
      accessibilityLabel={`${[...results.values()].filter(Boolean).length} of ${days.length} days met`}
      accessible
      style={styles.row}>
      {days.map((day) =>
        day === today ? (
          <Pulse {...colorsOf(day)} key={day} />
        ) : (
          <View key={day} style={[styles.segment, { backgroundColor: colorsOf(day).color }]} />
        ),
      )}
    </View>
  );
}

/**
 * Segments share the width equally through flex, so a longer challenge gets narrower ones. The
 * corner radius is 0.3 × 12 = 3.6.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 2 },
  segment: { borderRadius: 0.3 * HEIGHT, flex: 1, height: HEIGHT, overflow: 'hidden' },
});
