import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';

import { OnboardingProgressRing } from '@/components/onboarding-tasks/OnboardingProgressRing';
import { OnboardingTaskStatus } from '@/data/gql/enums';
import type { OnboardingTask } from '@/data/onboarding-tasks/OnboardingTask';
import { useOnboardingProgress } from '@/data/onboarding-tasks/useOnboardingProgress';
import { useOnboardingTasks } from '@/data/onboarding-tasks/useOnboardingTasks';
import { useOnboardingTasksV2Enabled } from '@/data/onboarding-tasks/useOnboardingTasksV2Enabled';
import { useUserValue } from '@/data/user/useUserValue';
import { CardCloseButton } from '@/design-system/buttons/CardCloseButton';
import { PressableCard } from '@/design-system/cards/PressableCard';
import { ChevronIcon } from '@/design-system/icons/ChevronIcon';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Subhead } from '@/design-system/typography/Subhead';
import type { ScreenNavigation } from '@/navigation/core/routes';
import { alert } from '@/platform/alert';

interface CardRecord {
  dismissedAt?: number;
  laterAlertShown: boolean;
  tooltipDismissed: boolean;
}

const FRESH: CardRecord = { laterAlertShown: false, tooltipDismissed: false };
const OPEN: unknown[] = [OnboardingTaskStatus.Available, OnboardingTaskStatus.InProgress];

function nextStep(tasks: readonly OnboardingTask[], isComplete: boolean): string | undefined {
  const skipped = tasks.filter(({ status }) => status === OnboardingTaskStatus.Skipped).length;
  if (isComplete && skipped) return `${skipped} ${skipped > 1 ? 'tasks' : 'task'} marked for later`;
  if (isComplete) return 'Congrats on completing your setup tasks! 🎉';
  const next = tasks.find(({ status }) => OPEN.includes(status));
  return next && `Next: ${next.title}`;
}

/** How far the member is with setting up. Once all is done, the card can be put away. */
export function OnboardingStatusCard() {
  const styles = createStyles(useTheme());
  const navigation = useNavigation<ScreenNavigation>();
  const isEnabled = useOnboardingTasksV2Enabled();
  const tasks = useOnboardingTasks(isEnabled);
  const { completedCount, isComplete, totalSteps } = useOnboardingProgress(isEnabled);
  const [card, setCard] = useUserValue('onboarding_setup_tasks_card_dismissed', FRESH);
  const isDismissed = card.dismissedAt !== undefined;

  // A new task brings the card back.
  const isOutdated = isEnabled && isDismissed && !isComplete;
  useEffect(() => {
    if (isOutdated) setCard((kept) => ({ ...kept, dismissedAt: undefined }));
  }, [isOutdated, setCard]);

  if (!isEnabled || !totalSteps || (isDismissed && isComplete)) return null;
  const dismiss = () => {
    if (!card.laterAlertShown)
      alert('Setup Tasks Dismissed', 'You can always find your setup tasks under the More tab in Settings.', [
        { text: 'OK' },
      ]);
    setCard({ ...card, dismissedAt: Date.now(), laterAlertShown: true });
  };
  const next = nextStep(tasks, isComplete);
  return (
    <View style={styles.frame}>
      <PressableCard
        accessibilityLabel={`My Setup Tasks. ${next ?? ''}`}
        cardId="today.setupTasks"
        onPress={() => navigation.navigate('OnboardingTasksV2')}
        style={[styles.card, isComplete && styles.roomForClose]}>
        <TideraIcon color="interactiveTint" name="checklist" />
        <View style={styles.texts}>
          <Subhead color="secondary">My Setup Tasks</Subhead>
          {!!next && (
            <Body fontWeight="600" numberOfLines={2}>
              {next}
            </Body>
          )}
        </View>
        <OnboardingProgressRing completedCount={completedCount} totalSteps={totalSteps} />
        {!isComplete && <ChevronIcon color="tertiaryIcon" />}
      </PressableCard>
      {isComplete && (
        <CardCloseButton
          accessibilityLabel="Put the card away"
          buttonId="onboarding-status-card-dismiss"
          containerStyle={styles.close}
          onPress={dismiss}
        />
      )}
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  frame: { justifyContent: 'center', marginHorizontal: 12, marginTop: spacing.m },
  card: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm, padding: spacing.m },
  roomForClose: { paddingRight: 52 },
  texts: { flex: 1, gap: 2 },
  close: { padding: 12, position: 'absolute', right: 4 },
}));
