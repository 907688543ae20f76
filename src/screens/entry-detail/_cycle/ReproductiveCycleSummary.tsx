/*
 * Shows the day of the cycle in a ring beside the name of the phase, with any measured signs
 * below. The phase chooses the colours of the ring, its fill and the bar, while the day and the
 * cycle length set how far the ring is drawn. The signs are gathered in a list first, so their row
 * and its separator disappear together when there are none.
 */
import { View } from 'react-native';

import { Ring } from '@/components/habits/rings/Ring';
import { getReproductivePhaseLabel, normalizeReproductivePhaseName } from '@/data/entries/reproductivePhase';
import { RaisedCard } from '@/design-system/cards/RaisedCard';
import { SeparatorWithoutMargin } from '@/design-system/layout/SeparatorWithoutMargin';
import { getReproductivePhaseColors } from '@/design-system/theme/cyclePhaseColors';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Title3 } from '@/design-system/typography/Title3';
import { XLTitle } from '@/design-system/typography/XLTitle';
import { formatNumber } from '@/lib/formatNumber';

import { USUAL_CYCLE_DAYS } from './cyclePhases';

/**
 * Used for the ring and for the box around it, so both stay the same size. Half of it, 60, is the
 * corner radius that makes the box a circle.
 */
const RING = 120;

interface ReproductiveCycleSummaryProps {
  dayOfCycle: number;
  phase: string;
  /**
   * A 0 is replaced by the usual length when the ring is drawn, which avoids a division by zero.
   */
  cycleLength: number;
  menstrualFlow?: string | null;
  bbtValue?: number | null;
}

/** Where in the cycle the member is, and the signs that were measured. */
export function ReproductiveCycleSummary({
  dayOfCycle,
  phase,
  cycleLength,
  menstrualFlow,
  bbtValue,
}: ReproductiveCycleSummaryProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  // A phase name that cannot be normalized borrows the luteal colours, since the lookup needs a
  // key. The label further down is still made from the name as given.
  const { accent, surface } =
    getReproductivePhaseColors(theme)[normalizeReproductivePhaseName(phase) ?? 'luteal'];
  // An empty or null flow adds no sign. The temperature is tested by type instead, so null and
  // undefined are left out but any number is kept.
  const signs = [
    ...(menstrualFlow ? [{ name: 'FLOW', value: menstrualFlow }] : []),
    ...(typeof bbtValue === 'number' ? [{ name: 'BBT', value: `${formatNumber(bbtValue, 2, 2)}°F` }] : []),
  ];
  // Day 7 of a 28-day cycle fills a quarter of the ring. Day 35 of the same cycle would give 1.25
  // and is capped at a full ring, while the number in the middle still reads 35.
  return (
    <RaisedCard style={styles.card}>
      <View style={styles.row}>
        <View accessible style={[styles.ring, { backgroundColor: surface }]}>
          <Ring
            progress={Math.min(1, dayOfCycle / (cycleLength || USUAL_CYCLE_DAYS))}
            ringColors={[accent, accent]}
            size={RING}
            strokeWidth={4}
            trackColor={accent + HexOpacity.percent20}
          />
          <XLTitle allowFontScaling={false} fontWeight="600">
            {dayOfCycle}
          </XLTitle>
          <Callout allowFontScaling={false} color="secondary">
            DAY
          </Callout>
        </View>
        <View style={styles.phase}>
          <Callout color="tertiary">CURRENT PHASE</Callout>
          <Title3>{getReproductivePhaseLabel(phase)}</Title3>
          <View style={[styles.bar, { backgroundColor: accent }]} />
        </View>
      </View>
      {signs.length > 0 && (
        <>
          <SeparatorWithoutMargin />
          <View style={styles.row}>
            {signs.map(({ name, value }) => (
              <View accessible key={name} style={styles.phase}>
                <Callout color="tertiary">{name}</Callout>
                <Title3>{value}</Title3>
              </View>
            ))}
          </View>
        </>
      )}
    </RaisedCard>
  );
}

/**
 * The `phase` style serves the block beside the ring and each sign. Its flex lets two signs share
 * the row equally, and a single one take the full width.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  card: { gap: spacing.m, padding: spacing.m },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.l },
  ring: {
    alignItems: 'center',
    borderRadius: RING / 2,
    height: RING,
    justifyContent: 'center',
    width: RING,
  },
  phase: { flex: 1, gap: spacing.xs },
  bar: { borderRadius: 2, height: 4, width: 60 },
}));
