/*
 * Gathers what a member should know before a challenge: the guide, the active program, the daily
 * habit loops and the check-ins. The sections need no input beyond a few fixed texts and today's
 * date, which the last two share. Leaving through Done or Later runs the same three actions,
 * tracking, storing a status and going back, with different values. A completed task can still be
 * opened and read, but no longer skipped.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { ResourcesSection } from '@/components/challenges/ResourcesSection';
import { CheckInsSection } from '@/components/check-ins/CheckInsSection';
import { TaskScreen } from '@/components/onboarding-tasks/TaskScreen';
import { createProgramCardStyles } from '@/components/programs/createProgramCardStyles';
import { HabitLoopsSection } from '@/components/programs/HabitLoopsSection';
import { OnboardingTaskInputStatus, OnboardingTaskStatus, OnboardingTaskType } from '@/data/gql/enums';
import { trackOnboardingEvent } from '@/data/onboarding-tasks/trackOnboardingEvent';
import { useOnboardingTask } from '@/data/onboarding-tasks/useOnboardingTask';
import { useOnboardingTaskActions } from '@/data/onboarding-tasks/useOnboardingTaskActions';
import { getProgramIcon } from '@/data/programs/programTypes';
import { useActiveProgram } from '@/data/programs/useActiveProgram';
import { Card } from '@/design-system/cards/Card';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { SeparatorWithoutMargin } from '@/design-system/layout/SeparatorWithoutMargin';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Headline } from '@/design-system/typography/Headline';
import { Title3 } from '@/design-system/typography/Title3';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';

/**
 * Shared by the lookup, the status update and the events, so that all of them concern the same
 * task.
 */
const taskType = OnboardingTaskType.ChallengePreparation;

/**
 * Reads the active program by itself, so the screen needs to pass nothing in and the card fills as
 * soon as the data arrives.
 */
function ProgramCard() {
  const theme = useTheme();
  const styles = createStyles(theme);
  // The empty object lets the destructuring work while no program is loaded; both fields are then
  // undefined and the card falls back to its general texts. As the fallbacks use ||, an empty
  // title or description is replaced as well.
  const { definition, programType } = useActiveProgram().data ?? {};
  return (
    <Card glass={theme.dark} style={[createProgramCardStyles(theme).card, styles.program]}>
      <View style={styles.programIcon}>
        <TideraCommunityIcon color="interactiveTint" name={getProgramIcon(programType)} size={28} />
      </View>
      <View style={styles.programTexts}>
        <Headline>{definition?.title || 'Your Program'}</Headline>
        <Body color="secondary">
          {definition?.description || 'Your personalized program aligned with your challenge.'}
        </Body>
      </View>
    </Card>
  );
}

/** What the member looks over before their challenge begins. */
export function ChallengePreparationV2() {
  const styles = createStyles(useTheme());
  const { goBack } = useNavigation();
  const { updateTaskStatus } = useOnboardingTaskActions();
  // While the task is not known this is false, so Later is offered until a completed status has
  // been read.
  const isCompleted = useOnboardingTask(taskType)?.status === OnboardingTaskStatus.Completed;
  const today = useTodaysDateStr();

  // Returns a handler instead of acting at once, which is why it can be called during render. For
  // example, end('Skipped', ...) gives a function that tracks "Challenge Preparation Skipped",
  // stores the status and goes back.
  const end = (event: string, status: OnboardingTaskInputStatus) => () => {
    trackOnboardingEvent(`Challenge Preparation ${event}`, { taskType });
    updateTaskStatus(taskType, status);
    goBack();
  };
  // Withheld below once the task is completed, since skipping would overwrite the completed status
  // with a skipped one.
  const skip = end('Skipped', OnboardingTaskInputStatus.Skipped);
  return (
    <TaskScreen
      submitTitle="Done"
      onSkip={isCompleted ? undefined : skip}
      onSubmit={end('Done Pressed', OnboardingTaskInputStatus.Completed)}
      skipTitle="Later"
      title="Challenge Preparation">
      <Body color="secondary">
        You are signed up for a challenge. Look over your program, your daily habits and your check-ins before
        it begins.
      </Body>
      <SeparatorWithoutMargin />
      <View style={styles.section}>
        <Title3 accessibilityRole="header">Review Challenge Guide</Title3>
        <Body color="secondary">
          Read the challenge guide to understand the daily requirements, tips, and what to expect.
        </Body>
        <ResourcesSection hideImage linkTitle="ApoB Challenge Intro Guide" />
      </View>
      <SeparatorWithoutMargin />
      <View style={styles.section}>
        <Title3 accessibilityRole="header">Your Program</Title3>
        <ProgramCard />
      </View>
      <SeparatorWithoutMargin />
      <HabitLoopsSection
        description="These are the habit loops you'll be tracking each day during your challenge."
        isReadOnly
        selectedDate={today}
      />
      <CheckInsSection
        description="Regular check-ins help track your progress and keep you accountable throughout the challenge."
        selectedDate={today}
      />
    </TaskScreen>
  );
}

/**
 * The icon's radius of 24 is half its side of 48, which makes the background a circle; change them
 * together. The texts take the remaining width through flex: 1, so that long descriptions wrap
 * beside the icon.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  section: { gap: spacing.sm },
  program: { alignItems: 'center', flexDirection: 'row', gap: spacing.m, padding: spacing.m },
  programIcon: {
    alignItems: 'center',
    backgroundColor: colors.background.tertiary,
    borderRadius: 24,
    height: 48,
    justifyContent: 'center',
    width: 48,
  },
  programTexts: { flex: 1, gap: 2 },
}));
