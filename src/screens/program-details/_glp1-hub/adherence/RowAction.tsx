/*
 * Chooses a single control for the foot of a streak row from the action state computed by the
 * caller. A missed dose is looked at first and can replace the control of the state; after that
 * each state leads to a button or, when the day is done, to a plain badge. Nothing is logged here:
 * presses go to one of three callbacks, and the button ids carry the kind where kinds share a
 * button.
 */
import { View } from 'react-native';

import type { GLP1AdherenceBehavior } from '@/data/glp1/GLP1AdherenceSummary';
import { GLP1_ADHERENCE_LABELS } from '@/data/glp1/glp1AdherenceTexts';
import { type GLP1RowActionState, isGLP1BehaviorFirstRun } from '@/data/glp1/glp1OccurrenceTrack';
import { TideraButton, type TideraButtonProps } from '@/design-system/buttons/TideraButton';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';

interface RowActionProps {
  behavior: GLP1AdherenceBehavior;
  actionState: GLP1RowActionState;
  /**
   * Takes precedence over every state except due_today, so it must be false for kinds that have no
   * missed dose to offer.
   */
  hasMissedDose: boolean;
  onLog: () => void;
  onLogMissedDose: () => void;
  onSetUp: () => void;
}

/** The one thing to do about a streak now. */
export function RowAction({
  behavior,
  actionState,
  hasMissedDose,
  onLog,
  onLogMissedDose,
  onSetUp,
}: RowActionProps) {
  const styles = createStyles(useTheme());
  const { kind } = behavior;
  const { cta, firstRunCta, label, offScheduleCta } = GLP1_ADHERENCE_LABELS[kind];
  // A plain function that is called, not rendered as a component. Used as a JSX tag it would be a
  // new component type on each render, and React would mount the button anew every time.
  const button = (props: Omit<TideraButtonProps, 'size'>) => (
    <TideraButton size="medium-compact" {...props} />
  );

  // Today’s dose comes before an older one. With a missed dose and the state done_today, the
  // member sees the button for the missed dose in place of the badge.
  if (hasMissedDose && actionState !== 'due_today')
    return button({
      accessibilityHint: 'Records your most recent missed scheduled dose.',
      buttonId: 'glp1Adherence.logMissedDose',
      onPress: onLogMissedDose,
      title: 'Log missed dose',
      type: 'tinted',
    });
  // There is no default, so a state added to the type needs its own case or the function returns
  // undefined.
  switch (actionState) {
    case 'unavailable':
      return button({
        buttonId: `glp1Adherence.setUp.${kind}`,
        onPress: onSetUp,
        title: 'Set up',
        type: 'tinted',
      });
    case 'done_today':
      return (
        <View style={styles.done}>
          <TideraCommunityIcon color="interactiveTint" name="check" size={14} />
          <Caption1 color="interactive">Done today</Caption1>
        </View>
      );
    case 'due_today': {
      // The very first entry gets its own wording and a filled button, which stands out from the
      // tinted ones.
      const isFirstRun = isGLP1BehaviorFirstRun(behavior);
      return button({
        buttonId: `glp1Adherence.log.${kind}`,
        onPress: onLog,
        title: isFirstRun ? firstRunCta : cta,
        type: isFirstRun ? 'filled' : 'tinted',
      });
    }
    case 'off_schedule':
      return button({
        accessibilityHint: 'Outside your schedule. It still gets recorded.',
        buttonId: `glp1Adherence.logOffSchedule.${kind}`,
        onPress: onLog,
        title: offScheduleCta,
        type: 'grey',
      });
    // Nothing can be logged from here in this state, so the button opens the same set-up callback
    // as unavailable does.
    case 'schedule_only':
      return button({
        accessibilityHint: `${label} are recorded on their scheduled days.`,
        buttonId: `glp1Adherence.editSchedule.${kind}`,
        onPress: onSetUp,
        title: 'Edit schedule',
        type: 'grey',
      });
  }
}

const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  done: {
    alignItems: 'center',
    backgroundColor: colors.background.positive,
    borderRadius: 14,
    flexDirection: 'row',
    gap: spacing.xs,
    paddingHorizontal: spacing.sm,
    paddingVertical: 6,
  },
}));
