/*
 * Builds the body of a cycle day: header, summary, phases, articles and a note on how the data is
 * calculated. The cycle length is settled once here and passed to both the summary and the phases
 * card, so that the ring and the day ranges rest on the same number. The day and phase come from
 * the entry's payload.
 */
import { View } from 'react-native';

import type { UiEntry } from '@/data/entries/UiEntry';
import { useUserValue } from '@/data/user/useUserValue';
import { pagePadding } from '@/design-system/layout/pagePadding';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { Subhead } from '@/design-system/typography/Subhead';

import { USUAL_CYCLE_DAYS } from './cyclePhases';
import { ReproductiveArticles } from './ReproductiveArticles';
import { ReproductiveCyclePhasesCard } from './ReproductiveCyclePhasesCard';
import { ReproductiveCycleSummary } from './ReproductiveCycleSummary';
import { ReproductiveHeader } from './ReproductiveHeader';

interface CycleLengths {
  lastThreeCycleLengths: number[];
  average?: number;
}
/**
 * Three cycles of the usual length average to that same length, so the two fields agree. Being a
 * constant outside the component, it is the same object on each render.
 */
const USUAL: CycleLengths = {
  lastThreeCycleLengths: [USUAL_CYCLE_DAYS, USUAL_CYCLE_DAYS, USUAL_CYCLE_DAYS],
  average: USUAL_CYCLE_DAYS,
};

/** A day of the member's cycle. */
export function EntryDetailReproductive({ entry: { payload } }: { entry: UiEntry }) {
  const styles = createStyles(useTheme());
  const [{ average }] = useUserValue<CycleLengths>('average_cycle_length', USUAL);
  // The member's own average comes first, then the one in the log, then the usual length. A 0
  // passes through `??`, which is why the summary and the phases card each fall back again with
  // `||`.
  const cycleLength = average ?? payload?.averageCycleLength ?? USUAL_CYCLE_DAYS;
  // The payload may be missing, and then these are all undefined. The summary needs both a numeric
  // day and a phase and is left out otherwise; the type check, unlike a plain truth test, would
  // let a day 0 through.
  const { bbt, dayOfCycle, menstrualFlow, phase } = payload ?? {};
  return (
    <>
      <ReproductiveHeader />
      <View style={styles.body}>
        {typeof dayOfCycle === 'number' && phase && (
          <ReproductiveCycleSummary
            bbtValue={bbt?.value}
            cycleLength={cycleLength}
            dayOfCycle={dayOfCycle}
            menstrualFlow={menstrualFlow?.description}
            phase={phase}
          />
        )}
        <ReproductiveCyclePhasesCard averageCycleLength={cycleLength} currentPhase={phase} />
        <ReproductiveArticles />
        <View style={styles.note}>
          <Subhead color="secondary">ABOUT THIS DATA</Subhead>
          <Footnote color="secondary">
            Your cycle day and phase are calculated based on the first day of menstrual flow being reported
            and your average cycle length from the past three months.
          </Footnote>
        </View>
      </View>
    </>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  body: { ...pagePadding, gap: spacing.xl },
  note: { gap: spacing.xs },
}));
