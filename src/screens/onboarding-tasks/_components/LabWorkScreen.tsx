/*
 * Lists the ways to arrange lab work and opens the chosen one as a web page. The status and the
 * note come from the stored task, and they decide the button titles and whether skipping is
 * offered. Opening a page or returning to the set-up writes no status here; only skipping does.
 * Each way out records its event first and goes back last.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { OnboardingOptionCard } from '@/components/onboarding-tasks/OnboardingOptionCard';
import { TaskScreen } from '@/components/onboarding-tasks/TaskScreen';
import { OnboardingTaskInputStatus, OnboardingTaskStatus, type OnboardingTaskType } from '@/data/gql/enums';
import { trackOnboardingEvent } from '@/data/onboarding-tasks/trackOnboardingEvent';
import { useOnboardingTask } from '@/data/onboarding-tasks/useOnboardingTask';
import { useOnboardingTaskActions } from '@/data/onboarding-tasks/useOnboardingTaskActions';
import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';
import { useNavigateToWebScreen } from '@/navigation/core/useNavigateToWebScreen';

import { LAB_OPTIONS, type LabWorkOption } from '../_utils/labOptions';

interface LabWorkScreenProps {
  taskType: OnboardingTaskType;
  subtitle: string;
  footnote: string;
  /**
   * LAB_OPTIONS is used when this is left out; an empty array is kept as it is and shows no cards.
   */
  options?: readonly LabWorkOption[];
}

/** Leads to the pages on which lab work is arranged. The backend notes by itself what was done there. */
export function LabWorkScreen({ footnote, options = LAB_OPTIONS, subtitle, taskType }: LabWorkScreenProps) {
  const styles = createStyles(useTheme());
  const { goBack } = useNavigation();
  const openPage = useNavigateToWebScreen();
  const { resetTasks, updateTaskStatus } = useOnboardingTaskActions();
  // The task may not be found, and the empty object then leaves both values undefined: no note is
  // shown, the screen counts as not completed, and skipping stays possible.
  const { note, status } = useOnboardingTask(taskType) ?? {};
  const isCompleted = status === OnboardingTaskStatus.Completed;

  // The member stays on this task behind the page, so several options can be opened one after the
  // other. The page is asked for with shouldAuthenticate, as the member has to be known there.
  const open = ({ id, path, title }: LabWorkOption) => {
    trackOnboardingEvent('Lab Work Option Pressed', { taskType, optionId: id, optionTitle: title });
    openPage({ url: path, title, shouldAuthenticate: true });
  };
  // The same handler serves "Done" and "Back to setup"; isCompleted in the event tells them apart.
  // resetTasks is started before leaving and not awaited, so a slow answer does not hold the
  // member on this screen.
  const returnToSetup = () => {
    trackOnboardingEvent('Lab Work Return To Setup Pressed', { taskType, isCompleted });
    void resetTasks();
    goBack();
  };
  // Offered only while the task is not completed, so a finished task cannot be turned back into a
  // skipped one from here.
  const skip = () => {
    trackOnboardingEvent('Lab Work Skipped', { taskType });
    updateTaskStatus(taskType, OnboardingTaskInputStatus.Skipped);
    goBack();
  };
  return (
    <TaskScreen
      submitTitle={isCompleted ? 'Done' : 'Back to setup'}
      onSkip={isCompleted ? undefined : skip}
      onSubmit={returnToSetup}
      skipTitle="Skip for now"
      title="Lab Work">
      <Body color="secondary">{subtitle}</Body>
      {!!note && (
        <GlassBorder borderRadius={8} style={styles.note}>
          <TideraIcon color="interactiveTint" name="info-outline" size={18} />
          <Callout color="secondary" style={styles.noteText}>
            {note}
          </Callout>
        </GlassBorder>
      )}
      <View style={styles.options}>
        {options.map((option) => (
          <OnboardingOptionCard
            communityIcon={option.icon}
            description={option.description}
            iconSize={22}
            key={option.id}
            onPress={() => open(option)}
            title={option.title}
          />
        ))}
      </View>
      <Footnote color="tertiary" style={styles.footnote}>
        {footnote}
      </Footnote>
    </TaskScreen>
  );
}

/**
 * The note text takes the width left beside the icon, so a long note wraps inside the frame.
 */
const createStyles = stylesFromTheme(({ colors, dark, spacing }) => ({
  note: {
    backgroundColor: dark ? colors.background.glass : colors.background.secondary,
    flexDirection: 'row',
    gap: spacing.sm,
    padding: spacing.m,
  },
  noteText: { flex: 1 },
  options: { gap: spacing.m },
  footnote: { textAlign: 'center' },
}));
