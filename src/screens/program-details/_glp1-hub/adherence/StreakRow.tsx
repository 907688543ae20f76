/*
 * Renders one behavior from top to bottom: a header with the streak count, the track of recent
 * occurrences, and a footer with a few lines of text beside one action. The row itself keeps no
 * data; it derives texts and the action state from the behavior through shared helpers and passes
 * presses back up through its callbacks. A missed date links two places, the matching slot in the
 * track and the button in the footer, which both log the same dose. Only the count holds local
 * state, for its celebration.
 */
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import Animated, {
  useAnimatedStyle,
  useSharedValue,
  withSequence,
  withSpring,
} from 'react-native-reanimated';

import type { GLP1AdherenceBehavior, GLP1BehaviorKind } from '@/data/glp1/GLP1AdherenceSummary';
import {
  getGLP1BestStreakLine,
  getGLP1CadenceLabel,
  getGLP1NextOccurrenceLine,
  getGLP1RowAccessibilityLabel,
  getGLP1StreakMotivation,
  GLP1_ADHERENCE_LABELS,
} from '@/data/glp1/glp1AdherenceTexts';
import {
  getGLP1RowActionState,
  type GLP1OccurrenceSlot,
  hasGLP1TrackedOccurrences,
} from '@/data/glp1/glp1OccurrenceTrack';
import {
  TideraCommunityIcon,
  type TideraCommunityIconProps,
} from '@/design-system/icons/TideraCommunityIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';
import { Caption2 } from '@/design-system/typography/Caption2';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';
import { Title1 } from '@/design-system/typography/Title1';

import { IconDisc } from '../IconDisc';
import { OccurrenceSlot } from './OccurrenceSlot';
import { RowAction } from './RowAction';

const ICONS: Readonly<Record<GLP1BehaviorKind, TideraCommunityIconProps['name']>> = {
  food_logging: 'silverware-fork-knife',
  medication_doses: 'needle',
  weigh_ins: 'scale-bathroom',
};

interface StreakRowProps {
  behavior: GLP1AdherenceBehavior;
  slots: readonly GLP1OccurrenceSlot[];
  /**
   * Goes into the action state for the footer button. The slots in the track do not consult it.
   */
  canLogNow: boolean;
  /** "yyyy-MM-dd" of a dose that can still be logged. */
  missedDoseDate: string | null;
  /**
   * Going from false to true starts the animation; staying true does not repeat it.
   */
  isCelebrating: boolean;
  onLog: () => void;
  onLogMissedDose: () => void;
  onSetUp: () => void;
}

/** How the member keeps up one thing: her streak, the last occurrences, and what comes next. */
export function StreakRow({
  behavior,
  slots,
  canLogNow,
  missedDoseDate,
  isCelebrating,
  onLog,
  onLogMissedDose,
  onSetUp,
}: StreakRowProps) {
  const styles = createStyles(useTheme());
  const { isAvailable, kind, streakCount, unavailableReason } = behavior;
  const { label, singular } = GLP1_ADHERENCE_LABELS[kind];
  // Decides which dots can be pressed. Where it returns undefined, OccurrenceSlot draws a bare dot
  // without a button.
  const getPress = ({ date, status }: GLP1OccurrenceSlot) => {
    if (status === 'due') return onLog;
    // Of several missed slots only the one with the loggable date reacts. With missed slots on
    // 2025-05-01 and 2025-05-08 and the date 2025-05-08, the first stays a plain dot.
    return status === 'missed' && date === missedDoseDate ? onLogMissedDose : undefined;
  };
  // The header is a single accessible element, so this text is read in place of its separate
  // labels. It has to carry what the header shows, and for an available behavior it is built from
  // the slots as well.
  const spoken = isAvailable
    ? getGLP1RowAccessibilityLabel(behavior, slots)
    : `${label}. ${unavailableReason ?? 'Not set up'}`;
  return (
    <View style={styles.row} testID={`glp1-adherence-row-${kind}`}>
      <View accessibilityLabel={spoken} accessible style={styles.header}>
        <IconDisc color={isAvailable ? 'interactiveTint' : 'tertiary'} name={ICONS[kind]} />
        <View style={styles.texts}>
          <Headline>{label}</Headline>
          <Caption1 color="tertiary">{getGLP1CadenceLabel(behavior)}</Caption1>
        </View>
        {isAvailable && (
          <StreakCount count={streakCount} isCelebrating={isCelebrating} noun={`${singular} streak`} />
        )}
      </View>
      {isAvailable && hasGLP1TrackedOccurrences(slots) && (
        <View style={styles.track}>
          {slots.map((slot) => (
            <OccurrenceSlot key={slot.key} kind={kind} onPress={getPress(slot)} slot={slot} />
          ))}
        </View>
      )}
      <View style={styles.footer}>
        <Lines behavior={behavior} />
        <RowAction
          actionState={getGLP1RowActionState(behavior, canLogNow)}
          behavior={behavior}
          hasMissedDose={!!missedDoseDate}
          onLog={onLog}
          onLogMissedDose={onLogMissedDose}
          onSetUp={onSetUp}
        />
      </View>
    </View>
  );
}

/**
 * Up to two lines beside the action: a motivating sentence or the reason why the behavior is
 * unavailable, then the next occurrence. The best streak appears only when there is no next
 * occurrence to show.
 */
function Lines({ behavior }: { behavior: GLP1AdherenceBehavior }) {
  const styles = createStyles(useTheme());
  const { isAvailable, unavailableReason } = behavior;
  const motivation = isAvailable
    ? getGLP1StreakMotivation(behavior)
    : (unavailableReason ?? 'Set up a schedule to track this.');
  const next = getGLP1NextOccurrenceLine(behavior);
  const best = getGLP1BestStreakLine(behavior);
  return (
    <View style={styles.lines}>
      {motivation && <Footnote color="secondary">{motivation}</Footnote>}
      {next ? (
        <View style={styles.next}>
          <TideraCommunityIcon color="secondary" name="calendar-blank-outline" size={13} />
          <Caption1 color="secondary">{next}</Caption1>
        </View>
      ) : (
        best && <Caption2 color="tertiary">{best}</Caption2>
      )}
    </View>
  );
}

/**
 * The first spring is stiff and lightly damped, so it swings a little past 1.12; the second is
 * softer and more damped, which brings the count back to 1 calmly.
 */
const GROW = { stiffness: 380, damping: 18, mass: 1 };
const SETTLE = { stiffness: 260, damping: 24, mass: 1 };

/**
 * The streak number with its flame. A count of 0 is still shown, but in the tertiary colour.
 */
function StreakCount({
  count,
  isCelebrating,
  noun,
}: {
  count: number;
  isCelebrating: boolean;
  noun: string;
}) {
  const styles = createStyles(useTheme());
  const scale = useSharedValue(1);
  // The value from the previous effect run. It is a ref because changing it must not cause a
  // render, and it starts as false so that a row mounted while celebrating still plays the
  // animation.
  const wasCelebrating = useRef(false);
  useEffect(() => {
    // Only the rising edge counts. When the flag goes back to false, a running sequence is left to
    // finish.
    if (isCelebrating && !wasCelebrating.current)
      scale.set(withSequence(withSpring(1.12, GROW), withSpring(1, SETTLE)));
    wasCelebrating.current = isCelebrating;
  }, [isCelebrating, scale]);
  // Reads the shared value in a worklet, so the scale can change frame by frame without React
  // rendering the row again.
  const grown = useAnimatedStyle(() => ({ transform: [{ scale: scale.value }] }));
  return (
    <Animated.View style={[styles.streak, grown]}>
      <View style={styles.count}>
        <TideraCommunityIcon color={count ? 'interactiveTint' : 'tertiary'} name="fire" size={19} />
        <Title1 color={count ? 'primary' : 'tertiary'}>{count}</Title1>
      </View>
      <Caption1 color="secondary">{noun}</Caption1>
    </Animated.View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  row: { gap: spacing.sm, paddingVertical: spacing.m },
  header: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm },
  texts: { flex: 1 },
  streak: { alignItems: 'flex-end' },
  count: { alignItems: 'center', flexDirection: 'row', gap: spacing.xxs },
  track: { flexDirection: 'row' },
  footer: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm, minHeight: 36 },
  lines: { flex: 1, gap: spacing.xxs },
  next: { alignItems: 'center', flexDirection: 'row', gap: spacing.xs },
}));
