/*
 * Turns an adherence summary into the body of the card and picks one of three outcomes: a retry
 * message, the loading shell, or the rows. Behaviors are put into a fixed order and paired with
 * their occurrence slots once, and the same pairs feed both the streak rows and the legend below
 * them. Callbacks that take a kind or a date are bound here, so that a row can call them without
 * arguments. All three outcomes go through the same shell, which keeps the symptom actions within
 * reach even when the summary could not be loaded.
 */
import { useMemo } from 'react';
import { View } from 'react-native';

import type { GLP1AdherenceSummary, GLP1BehaviorKind } from '@/data/glp1/GLP1AdherenceSummary';
import {
  buildGLP1OccurrenceTrack,
  getGLP1AdherenceBehavior,
  isGLP1BehaviorFirstRun,
} from '@/data/glp1/glp1OccurrenceTrack';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { Separated } from '@/design-system/layout/Separated';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Caption1 } from '@/design-system/typography/Caption1';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';
import { useReducedMotion } from '@/lib/hooks/useReducedMotion';

import { GLP1AdherenceCardShell } from './GLP1AdherenceCardShell';
import { type AdherenceRow, StatusLegend } from './StatusLegend';
import { StreakRow } from './StreakRow';
import { useStreakMilestones } from './useStreakMilestones';

/**
 * The order of the rows on screen. A summary that lists weigh_ins before medication_doses still
 * shows the doses first.
 */
const KINDS: readonly GLP1BehaviorKind[] = ['medication_doses', 'food_logging', 'weigh_ins'];
/**
 * One shared array, so that behaviors keeps its identity between renders while there is no
 * summary. A fresh [] each time would make the memo below run again on every render.
 */
const NONE: GLP1AdherenceSummary['behaviors'] = [];

interface GLP1AdherenceCardContentProps {
  /** Milestones are remembered for each program. */
  programId: string;
  summary?: GLP1AdherenceSummary;
  isError: boolean;
  /** The summary is an older one. */
  isStaleCache: boolean;
  onRetry: () => void;
  onLogBehavior: (kind: GLP1BehaviorKind) => void;
  onLogMissedDose: (date: string) => void;
  /** "yyyy-MM-dd" of the missed dose that can still be logged. */
  missedDoseDate: string | null;
  onSetUpBehavior: (kind: GLP1BehaviorKind) => void;
  onLogSymptom: () => void;
  onViewSymptomHistory: () => void;
  loggableKinds: readonly GLP1BehaviorKind[];
}

/** The member's streaks, each with one thing to do about it. */
export function GLP1AdherenceCardContent({
  programId,
  summary,
  isError,
  isStaleCache,
  onRetry,
  onLogBehavior,
  onLogMissedDose,
  missedDoseDate,
  onSetUpBehavior,
  onLogSymptom,
  onViewSymptomHistory,
  loggableKinds,
}: GLP1AdherenceCardContentProps) {
  const styles = createStyles(useTheme());
  // Reduced motion only stops the animation in the row; the milestone hook is still called with
  // the same behaviors.
  const hasReducedMotion = useReducedMotion();
  const behaviors = summary?.behaviors ?? NONE;
  const celebratedKind = useStreakMilestones(programId, behaviors);
  const rows = useMemo(
    () =>
      KINDS.flatMap((kind): AdherenceRow[] => {
        // A kind without a behavior in the summary gets no row, whereas one that is present but
        // unavailable keeps its row and can be set up there.
        const behavior = getGLP1AdherenceBehavior(behaviors, kind);
        return behavior ? [{ behavior, slots: buildGLP1OccurrenceTrack(behavior) }] : [];
      }),
    [behaviors],
  );
  const available = rows.filter(({ behavior }) => behavior.isAvailable);
  // The length check is needed because every() is true for an empty list: with nothing available,
  // the first-run text would otherwise appear.
  const isFirstRun =
    available.length > 0 && available.every(({ behavior }) => isGLP1BehaviorFirstRun(behavior));
  const shell = { isStaleCache, onLogSymptom, onViewSymptomHistory };

  // An error matters only without a summary. If there is one, its rows stay on screen and the
  // failed request is not mentioned here.
  if (isError && !summary)
    return (
      <GLP1AdherenceCardShell {...shell}>
        <View style={styles.failure}>
          <Headline>We can’t reach your schedule</Headline>
          <Body color="secondary">
            Your streaks are safe. We’ll show them as soon as the connection is back.
          </Body>
          <TideraButton
            buttonId="glp1Adherence.retry"
            onPress={onRetry}
            size="medium-compact"
            title="Try again"
            type="tinted"
          />
        </View>
      </GLP1AdherenceCardShell>
    );
  // Without children the shell shows its skeleton, so no rows at all looks the same as loading.
  if (!rows.length) return <GLP1AdherenceCardShell {...shell} />;
  return (
    <GLP1AdherenceCardShell {...shell}>
      {isFirstRun && (
        <View>
          <Footnote>Nothing logged yet</Footnote>
          <Caption1 color="secondary">
            Three streaks, each on its own schedule. Start any one today — the first entry counts as day 1.
          </Caption1>
        </View>
      )}
      <View style={styles.rows}>
        <Separated>
          {rows.map(({ behavior, slots }) => {
            const { kind } = behavior;
            // Only the dose row learns of the missed date. For the other kinds it is null, which
            // also turns their onLogMissedDose into a no-op.
            const missed = kind === 'medication_doses' ? missedDoseDate : null;
            return (
              <StreakRow
                behavior={behavior}
                canLogNow={loggableKinds.includes(kind)}
                isCelebrating={kind === celebratedKind && !hasReducedMotion}
                key={kind}
                missedDoseDate={missed}
                onLog={() => onLogBehavior(kind)}
                onLogMissedDose={() => missed && onLogMissedDose(missed)}
                onSetUp={() => onSetUpBehavior(kind)}
                slots={slots}
              />
            );
          })}
        </Separated>
      </View>
      <StatusLegend rows={rows} />
    </GLP1AdherenceCardShell>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  failure: { alignItems: 'flex-start', gap: spacing.s },
  rows: { marginVertical: -spacing.s },
}));
