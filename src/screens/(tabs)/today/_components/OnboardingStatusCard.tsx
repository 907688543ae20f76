/*
 * Shows the member's progress with the setup tasks and what comes next, with an invitation that
 * points at the card while tasks are open. One stored user value remembers whether the card was
 * put away, whether its farewell alert was shown and whether the invitation was closed. Progress
 * and that record together decide what is visible. The close button needs complete tasks and the
 * tooltip incomplete ones, so the two never appear together.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect, useState } from 'react';
import { View } from 'react-native';

import { OnboardingProgressRing } from '@/components/onboarding-tasks/OnboardingProgressRing';
import { OnboardingTaskStatus } from '@/data/gql/enums';
import type { OnboardingTask } from '@/data/onboarding-tasks/OnboardingTask';
import { trackOnboardingEvent } from '@/data/onboarding-tasks/trackOnboardingEvent';
import { useOnboardingProgress } from '@/data/onboarding-tasks/useOnboardingProgress';
import { useOnboardingTasks } from '@/data/onboarding-tasks/useOnboardingTasks';
import { useOnboardingTasksV2Enabled } from '@/data/onboarding-tasks/useOnboardingTasksV2Enabled';
import { useUserValue } from '@/data/user/useUserValue';
import { CardCloseButton } from '@/design-system/buttons/CardCloseButton';
import { GlassmorphicBackground } from '@/design-system/cards/GlassmorphicBackground';
import { PressableCard } from '@/design-system/cards/PressableCard';
import { ChevronIcon } from '@/design-system/icons/ChevronIcon';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { Tooltip } from '@/design-system/menus/Tooltip';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Subhead } from '@/design-system/typography/Subhead';
import { countOf } from '@/lib/plural';
import type { ScreenNavigation } from '@/navigation/core/routes';
import { alert } from '@/platform/alert';

interface CardRecord {
  /**
   * Epoch milliseconds of the moment the card was put away. Only its presence is tested here;
   * undefined means that the card was not put away.
   */
  dismissedAt?: number;
  laterAlertShown: boolean;
  tooltipDismissed: boolean;
}

const FRESH: CardRecord = { laterAlertShown: false, tooltipDismissed: false };
const TOOLTIP_AFTER_MS = 600;
/**
 * Typed as `unknown[]` so that `includes` accepts a task's status whatever its exact type.
 */
const OPEN: unknown[] = [OnboardingTaskStatus.Available, OnboardingTaskStatus.InProgress];

/**
 * Skipped tasks do not keep the setup from being complete, so they are looked at first: complete
 * with two skipped gives the line about tasks marked for later, complete with none gives the
 * congratulations. Otherwise the first open task in list order is named. With no open task the
 * result is undefined, and the card leaves the line out.
 */
function nextStep(tasks: readonly OnboardingTask[], isComplete: boolean): string | undefined {
  const skipped = tasks.filter(({ status }) => status === OnboardingTaskStatus.Skipped).length;
  if (isComplete && skipped) return `${countOf(skipped, 'task')} marked for later`;
  if (isComplete) return 'Congrats on completing your setup tasks! 🎉';
  const next = tasks.find(({ status }) => OPEN.includes(status));
  return next && `Next: ${next.title}`;
}

/** Whether the invitation shows. It comes once the card has been there for a moment. */
function useTooltipIsShown(isWanted: boolean): boolean {
  const [isDue, setIsDue] = useState(false);
  // The timer starts when the invitation becomes wanted. If that ends before 600 ms have passed,
  // the timer is cleared and no "Tooltip Shown" event is sent.
  useEffect(() => {
    if (!isWanted) return;
    const timer = setTimeout(() => {
      setIsDue(true);
      trackOnboardingEvent('Tooltip Shown');
    }, TOOLTIP_AFTER_MS);
    // Resetting the flag makes a later invitation wait its full time again instead of appearing at
    // once.
    return () => {
      clearTimeout(timer);
      setIsDue(false);
    };
  }, [isWanted]);
  // `isDue` is still true in the render where `isWanted` turns false, because the cleanup runs
  // after it. Checking both hides the tooltip in that same render.
  return isWanted && isDue;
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
  // Clearing `dismissedAt` makes `isOutdated` false, so the write does not repeat itself. The
  // other fields are kept. Once the new task is done, the card therefore stays with its closing
  // line until it is put away again, this time without the alert.
  useEffect(() => {
    if (isOutdated) setCard((kept) => ({ ...kept, dismissedAt: undefined }));
  }, [isOutdated, setCard]);

  // A dismissal only counts while everything is complete, so the card is back in the very render
  // that finds a new task, before the effect above has cleared the record. With no steps at all
  // there is nothing to show.
  const isShown = isEnabled && totalSteps > 0 && !(isDismissed && isComplete);
  const hasTooltip = useTooltipIsShown(isShown && !isComplete && !card.tooltipDismissed);
  // Has to stay below the last hook, since React needs the same hooks in the same order at each
  // render.
  if (!isShown) return null;
  // Tapping and dismissing differ only in the event that is tracked. Both store the same flag,
  // after which the tooltip is no longer wanted.
  const closeTooltip = (event: string) => {
    trackOnboardingEvent(event);
    setCard((kept) => ({ ...kept, tooltipDismissed: true }));
  };
  const openTasks = () => navigation.navigate('OnboardingTasksV2');
  const dismiss = () => {
    // Tells where the tasks can be found the first time only. The write below sets
    // `laterAlertShown` together with the time, so later dismissals are silent.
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
        onPress={() => {
          // Opening the tasks through the card answers the invitation as well, so it is closed for
          // good and does not wait there on return.
          if (hasTooltip) closeTooltip('Tooltip Dismissed');
          openTasks();
        }}
        style={[styles.card, isComplete && styles.roomForClose]}>
        <View style={styles.light}>
          <GlassmorphicBackground />
        </View>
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
      {hasTooltip && (
        <Tooltip
          arrowPosition="top-center"
          message="Tap here to complete your setup tasks and get the most out of Tidera."
          onDismiss={() => closeTooltip('Tooltip Dismissed')}
          onPress={() => {
            closeTooltip('Tooltip Tapped');
            openTasks();
          }}
          style={styles.tooltip}
          testID="onboarding-tasks-tooltip"
          title="Complete your setup tasks"
        />
      )}
    </View>
  );
}

/**
 * `top: '50%'` with a margin of -100 centres the 200 high light on the card: on a card 80 high it
 * reaches from -60 to 140. The close button is positioned absolutely and takes no room in the row,
 * so `roomForClose` keeps the progress ring out from under it. The tooltip hangs from the lower
 * edge of the frame.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  // The tooltip lies over what follows.
  frame: { justifyContent: 'center', marginHorizontal: spacing.s, marginTop: spacing.m, zIndex: 1 },
  tooltip: { left: '10%', marginTop: spacing.s, position: 'absolute', top: '100%', width: '80%' },
  card: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm, padding: spacing.m },
  // As high on every card, so that the glow looks the same.
  light: { height: 200, left: 0, marginTop: -100, position: 'absolute', right: 0, top: '50%' },
  roomForClose: { paddingRight: 52 },
  texts: { flex: 1, gap: 2 },
  close: { padding: 12, position: 'absolute', right: 4 },
}));
