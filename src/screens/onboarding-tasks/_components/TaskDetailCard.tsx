/*
 * Shows a task with its picture, status, texts and the buttons that its status allows. Type and
 * status together choose everything: describe picks the text, Actions the buttons, and the card
 * itself decides on the list of skipped tasks and the confetti. The closing task is the special
 * case, for once completed it leads to Today and offers what was left for later. No status is
 * changed here; presses go to the parent through onStart, onSkip and onNavigateToTask.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';

import { OnboardingTaskIllustration } from '@/components/onboarding-tasks/OnboardingTaskIllustration';
import { getTaskIllustration } from '@/components/onboarding-tasks/taskIllustrations';
import { TaskStatusIcon } from '@/components/onboarding-tasks/TaskStatusIcon';
import { OnboardingTaskStatus, OnboardingTaskType } from '@/data/gql/enums';
import type { OnboardingTask } from '@/data/onboarding-tasks/OnboardingTask';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { ListItem } from '@/design-system/lists/ListItem';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Callout } from '@/design-system/typography/Callout';
import { Headline } from '@/design-system/typography/Headline';
import { Title2 } from '@/design-system/typography/Title2';

import { useConfettiOnAllSet } from '../_utils/useConfettiOnAllSet';
import { TideraConfetti } from './TideraConfetti';

interface TaskDetailCardProps {
  task: OnboardingTask;
  /**
   * Only passed on to the status icon; the card can be current without being the one on the
   * screen.
   */
  isCurrent: boolean;
  /** It is the card that is shown. */
  isFocused: boolean;
  onStart: (task: OnboardingTask) => void;
  onSkip: (task: OnboardingTask) => void;
  /** What was left for later, offered once all else is done. */
  skippedTasks: readonly OnboardingTask[];
  /**
   * Moves to the card of a skipped task without starting it.
   */
  onNavigateToTask: (task: OnboardingTask) => void;
}

/**
 * Read from the enum when the module loads, so the enums have to be real objects at run time.
 */
const { Available, Completed, InProgress, NotAvailable, Skipped } = OnboardingTaskStatus;
const { OnboardingComplete, Welcome } = OnboardingTaskType;

/**
 * Both parts are needed: other tasks can be Completed as well, and the closing task can have
 * another status before that.
 */
const isAllSet = ({ status, type }: OnboardingTask) => type === OnboardingComplete && status === Completed;

/**
 * The task's own description is used until all is set. After that the count chooses the text: with
 * 2 skipped tasks it mentions the remaining ones, with 0 it points to Today.
 */
function describe(task: OnboardingTask, skippedCount: number): string {
  if (!isAllSet(task)) return task.description;
  return skippedCount
    ? "You're ready to explore Tidera. Finish the remaining setup tasks now or come back to them anytime."
    : "You're ready to start using Tidera. Your Today screen has the next step.";
}

/**
 * Goes through the cases from the most special to the most general, and later branches rely on the
 * earlier ones having returned. Moving the check for Completed to the top, for example, would give
 * the closing task a "Review" button in place of "Go to Today".
 */
function Actions({ onSkip, onStart, task }: Pick<TaskDetailCardProps, 'onSkip' | 'onStart' | 'task'>) {
  const styles = createStyles(useTheme());
  const { actionButtonTitle, notAvailableReason, skippable, status, type } = task;
  // All its buttons call onStart with the same task; only the title, look and id differ. The id
  // keeps the presses apart, so a review is reported as onboardingTask.review followed by the
  // type.
  const start = (title: string, kind: 'filled' | 'tinted', id = 'start') => (
    <TideraButton
      buttonId={`onboardingTask.${id}.${type}`}
      onPress={() => onStart(task)}
      size="large"
      title={title}
      type={kind}
    />
  );
  // Comes first because the closing task also has the status Completed, which is handled
  // differently below.
  if (isAllSet(task)) return start('Go to Today', 'filled');
  // A task under way says "Continue" whatever its own title is; otherwise an empty or missing
  // title falls back to "Start". "Later" needs a skippable task and is withheld from the closing
  // one even if it is marked skippable.
  if (status === Available || status === InProgress)
    return (
      <>
        {start(status === InProgress ? 'Continue' : actionButtonTitle || 'Start', 'filled')}
        {skippable && type !== OnboardingComplete && (
          <TideraButton
            buttonId={`onboardingTask.skip.${type}`}
            onPress={() => onSkip(task)}
            size="large"
            title="Later"
            type="grey"
          />
        )}
      </>
    );
  // The completed and the open closing task have returned above, so this catches the remaining
  // states, such as Skipped, for which it shows no buttons. NotAvailable goes on, to show its
  // reason below.
  if (type === OnboardingComplete && status !== NotAvailable) return null;
  // The welcome task has nothing to review, so once completed it gets no button.
  if (status === Completed) return type === Welcome ? null : start('Review', 'tinted', 'review');
  // Skipped and NotAvailable arrive here. A skipped task can still be started; an unavailable one
  // gets only its reason, if there is one. Any other status would read as "Not Yet Available".
  return (
    <>
      <Headline color="tertiary" style={styles.centred}>
        {status === Skipped ? 'Marked for Later' : 'Not Yet Available'}
      </Headline>
      {status === Skipped && start('Complete Now', 'filled', 'complete')}
      {status === NotAvailable && !!notAvailableReason && (
        <Body color="tertiary" style={styles.centred}>
          {notAvailableReason}
        </Body>
      )}
    </>
  );
}

/** One set-up task as a large card, with what can be done about it. */
export function TaskDetailCard(props: TaskDetailCardProps) {
  const { isCurrent, isFocused, onNavigateToTask, skippedTasks, task } = props;
  const styles = createStyles(useTheme());
  // The list appears on the closing card alone, and not before that card is available. An empty
  // list gives false, so no box with a lone heading is drawn.
  const offersSkipped =
    task.type === OnboardingComplete && task.status !== NotAvailable && skippedTasks.length > 0;
  // Called on every render, as hooks must be, with flags that are false for ordinary tasks;
  // isFocused lets it tell the shown card from those beside it.
  const { confettiTrigger, replay, showConfetti } = useConfettiOnAllSet(isAllSet(task), isFocused);
  // Decides between two looks: an illustration suppresses the header image and starts the content
  // at the top, while without one the content is centred.
  const hasIllustration = !!getTaskIllustration(task.type);
  // Kept in a variable because it is shown either plain or, once all is set, inside a button that
  // replays the confetti.
  const description = (
    <Body color="secondary" style={styles.centred}>
      {describe(task, skippedTasks.length)}
    </Body>
  );
  // The order is also the drawing order: the header image comes first and lies behind the text,
  // the confetti last and above all else. The confetti waits until no skipped tasks are offered.
  // The actions stand outside the scroll view, so they stay visible under a long description.
  return (
    <GlassBorder borderRadius={40} style={styles.card}>
      {!!task.headerImageUrl && !hasIllustration && (
        <View aria-hidden style={styles.headerImage}>
          <Image contentFit="cover" source={task.headerImageUrl} style={StyleSheet.absoluteFill} />
          <View style={[StyleSheet.absoluteFill, styles.shade]} />
        </View>
      )}
      <TideraScrollView
        contentContainerStyle={[styles.content, hasIllustration && styles.fromTop]}
        flashScrollIndicatorsOnMount={false}>
        <OnboardingTaskIllustration accessibilityLabel="" height={168} taskType={task.type} />
        <TaskStatusIcon isCurrent={isCurrent} size={48} status={task.status} />
        <Title2 accessibilityRole="header" style={styles.centred}>
          {task.title}
        </Title2>
        {isAllSet(task) ? (
          <OpacityButton activeOpacity={0.7} buttonId="onboardingTask.replayConfetti" onPress={replay}>
            {description}
          </OpacityButton>
        ) : (
          description
        )}
        {!!task.note && (
          <View style={[styles.box, styles.note]}>
            <TideraIcon color="interactiveTint" name="info-outline" size={18} />
            <Callout color="secondary" style={styles.noteText}>
              {task.note}
            </Callout>
          </View>
        )}
        {offersSkipped && (
          <View style={styles.box}>
            <Callout color="tertiary">Still available when you are:</Callout>
            {skippedTasks.map((skipped) => (
              <ListItem
                buttonId={`onboarding.skippedTask.${skipped.type}`}
                contentStyle={styles.skipped}
                key={skipped.type}
                LeftComponent={<TideraIcon color="tertiary" name="radio-button-unchecked" size={16} />}
                onPress={() => onNavigateToTask(skipped)}>
                <Callout color="secondary" style={styles.noteText}>
                  {skipped.title}
                </Callout>
              </ListItem>
            ))}
          </View>
        )}
      </TideraScrollView>
      <View style={styles.actions}>
        <Actions {...props} />
      </View>
      {showConfetti && !offersSkipped && <TideraConfetti trigger={confettiTrigger} />}
    </GlassBorder>
  );
}

/**
 * Hiding the overflow cuts the header image and the confetti to the round corners of the card.
 * Growing the content to the full height is what lets a short text stand in the middle, while a
 * longer one scrolls.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, dark, spacing }) => ({
  card: {
    backgroundColor: dark ? colors.background.glass : colors.background.secondary,
    flex: 1,
    marginHorizontal: spacing.m,
    overflow: 'hidden',
  },
  headerImage: { height: '50%', left: 0, position: 'absolute', right: 0, top: 0 },
  shade: { backgroundColor: colors.black + HexOpacity.percent25 },
  content: {
    alignItems: 'center',
    flexGrow: 1,
    gap: spacing.sm,
    justifyContent: 'center',
    paddingHorizontal: spacing.l,
    paddingVertical: spacing.m,
  },
  fromTop: { justifyContent: 'flex-start' },
  centred: { textAlign: 'center' },
  box: {
    alignSelf: 'stretch',
    backgroundColor: dark ? colors.background.glass : colors.background.tertiary,
    borderRadius: borderRadii.lg,
    padding: spacing.m,
  },
  note: { flexDirection: 'row', gap: spacing.s },
  noteText: { flex: 1 },
  skipped: { gap: spacing.s, minHeight: 44 },
  actions: {
    gap: spacing.sm,
    paddingBottom: spacing.l,
    paddingHorizontal: spacing.l,
    paddingTop: spacing.sm,
  },
}));
