/*
 * Puts a header and a stepper above a pager with one card per task. The parent owns the position:
 * swipes, the stepper arrows and the links to skipped tasks all report through onMove, and the new
 * place comes back as a prop. Starting and skipping are passed through to the parent with the task
 * concerned.
 */
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import type { OnboardingTask } from '@/data/onboarding-tasks/OnboardingTask';
import { GlassBackButton } from '@/design-system/buttons/GlassBackButton';
import { GlassCloseButton } from '@/design-system/buttons/GlassCloseButton';
import { LogoTitle } from '@/design-system/headers/LogoTitle';
import { SwipePager } from '@/design-system/pagers/SwipePager';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { useBackPress } from '@/navigation/core/useBackPress';

import { findCurrentTask } from '../_utils/taskList';
import { DetailViewStepper } from './DetailViewStepper';
import { TaskDetailCard } from './TaskDetailCard';

interface TaskCardsProps {
  tasks: readonly OnboardingTask[];
  skippedTasks: readonly OnboardingTask[];
  /** The card that is shown. */
  place: number;
  /**
   * Receives an index from 0, like place; only the stepper counts from 1, so place 0 of 5 tasks
   * reads "Step 1 of 5".
   */
  onMove: (place: number) => void;
  onOpenList: () => void;
  onClose: () => void;
  onStart: (task: OnboardingTask) => void;
  onSkip: (task: OnboardingTask) => void;
}

/** The tasks as large cards to swipe through. */
export function TaskCards(props: TaskCardsProps) {
  const { onClose, onMove, onOpenList, onSkip, onStart, place, skippedTasks, tasks } = props;
  const styles = createStyles(useTheme());
  const { bottom } = useSafeAreaInsets();
  // The phone's way back leads where the one on the screen does.
  useBackPress(() => {
    // Returning true marks the press as handled, so the default way back does not also leave the
    // screen.
    onOpenList();
    return true;
  });
  // An index into tasks, separate from place: the member can look at one card while another is the
  // current task.
  const current = findCurrentTask(tasks);
  // The arrows pass place + 1 and place - 1 unchecked, relying on the stepper to disable them at
  // the ends. The link to a skipped task is found with indexOf, which compares by identity, so
  // skippedTasks has to hold the same objects as tasks; a copy would give -1. Keys are task types,
  // so a type may occur only once.
  return (
    <>
      <View style={styles.header}>
        <GlassBackButton buttonId="onboarding.backButton" onPress={onOpenList} />
        <LogoTitle />
        <GlassCloseButton buttonId="onboarding.closeButton" onPress={onClose} />
      </View>
      <DetailViewStepper
        currentStepNumber={place + 1}
        onNext={() => onMove(place + 1)}
        onOpenList={onOpenList}
        onPrevious={() => onMove(place - 1)}
        totalSteps={tasks.length}
      />
      <View style={[styles.cards, { paddingBottom: bottom + 16 }]}>
        <SwipePager onSettle={onMove} page={place}>
          {tasks.map((task, index) => (
            <TaskDetailCard
              isCurrent={index === current}
              isFocused={index === place}
              key={task.type}
              onNavigateToTask={(skipped) => onMove(tasks.indexOf(skipped))}
              onSkip={onSkip}
              onStart={onStart}
              skippedTasks={skippedTasks}
              task={task}
            />
          ))}
        </SwipePager>
      </View>
    </>
  );
}

/**
 * The pager takes the height left under the header and stepper; the bottom inset is added when
 * rendering, as it depends on the phone.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
  },
  cards: { flex: 1, paddingTop: spacing.m },
}));
