/*
 * Shows the answers of a set-up task in titled sections, with a row for each answer that leads
 * back to its question. Each section carries its own loading state: an error replaces its rows
 * with a retry, while a pending one keeps the rows and hides their values. The button at the end
 * reports the confirmation, marks the task as completed and leaves the flow.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import { NavigationV2 } from '@/components/onboarding-tasks/NavigationV2';
import { OnboardingScrollView } from '@/components/onboarding-tasks/OnboardingScrollView';
import { ScreenWrapperV2, type ScreenWrapperV2Props } from '@/components/onboarding-tasks/ScreenWrapperV2';
import { OnboardingTaskInputStatus, type OnboardingTaskType } from '@/data/gql/enums';
import { trackOnboardingEvent } from '@/data/onboarding-tasks/trackOnboardingEvent';
import { useOnboardingTaskActions } from '@/data/onboarding-tasks/useOnboardingTaskActions';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { CardGroup } from '@/design-system/layout/CardGroup';
import type { Loading } from '@/design-system/layout/Loaded';
import { LoadFailure } from '@/design-system/layout/LoadFailure';
import { Control } from '@/design-system/press/Control';
import { usePressAnimation } from '@/design-system/press/usePressAnimation';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Headline } from '@/design-system/typography/Headline';
import { Subhead } from '@/design-system/typography/Subhead';

import { QuestionTitle } from './QuestionTitle';

/**
 * The label is more than text: it is the key of the row, so it must be unique within its section,
 * and it names the field in the event for a changed answer.
 */
export interface ReviewedAnswer {
  label: string;
  value: string;
  /** Opens the question again. */
  onEdit: () => void;
}

/**
 * The title is the key of the section in the list, so two sections of one review must not share
 * it.
 */
export interface ReviewedSection {
  title: string;
  answers: readonly ReviewedAnswer[];
  /** Until the answers are known, "None" would be a false statement. */
  of: Omit<Loading<unknown>, 'data'>;
}

/**
 * While the answer is pending, a skeleton stands in for the value and the spoken label leaves the
 * value out too, so nothing unconfirmed is shown or read aloud. The row can be pressed in either
 * state.
 */
function ReviewRow({ isLoading, label, value, onEdit }: ReviewedAnswer & { isLoading?: boolean }) {
  const styles = createStyles(useTheme());
  const press = usePressAnimation({ borderRadius: 0 });
  return (
    <Control
      accessibilityHint="Opens the question"
      accessibilityLabel={isLoading ? label : `${label}: ${value}`}
      onActiveStateChange={press.onActiveStateChange}
      onPress={onEdit}>
      <Animated.View style={[styles.row, press.scaleStyle]}>
        <View style={styles.answer}>
          <Subhead color="tertiary">{label}</Subhead>
          {isLoading ? <Skeleton height={22} radius={4} width={120} /> : <Headline>{value}</Headline>}
        </View>
        <TideraIcon color="tertiary" name="edit" size={18} />
        <press.HighlightOverlay />
      </Animated.View>
    </Control>
  );
}

/**
 * The header title and the progress are not used here; they go on to the screen wrapper unchanged.
 */
interface AnswersReviewProps extends Pick<ScreenWrapperV2Props, 'headerTitle' | 'progress'> {
  taskType: OnboardingTaskType;
  sections: readonly ReviewedSection[];
  /** The names of the events for a changed answer and for the end. */
  events: { edit: string; confirm: string };
}

/** All answers of a set-up task. Confirming them completes the task and closes it. */
export function AnswersReview({ taskType, sections, events, ...header }: AnswersReviewProps) {
  const styles = createStyles(useTheme());
  const navigation = useNavigation();
  const { updateTaskStatus } = useOnboardingTaskActions();
  // The status update is not awaited: the screen closes right after it is started, so its outcome
  // is not shown here.
  const confirm = () => {
    trackOnboardingEvent(events.confirm, { taskType });
    updateTaskStatus(taskType, OnboardingTaskInputStatus.Completed);
    // Inside a nested navigator, goBack on the parent leaves the whole flow, where goBack on the
    // navigator itself could just return to the question before. Without a parent, the screen's
    // own navigation is used.
    (navigation.getParent() ?? navigation).goBack();
  };
  return (
    <ScreenWrapperV2 {...header}>
      <OnboardingScrollView contentContainerStyle={styles.content}>
        <QuestionTitle
          subtitle="Tap any field to update it, or confirm to continue."
          title="Review your answers"
        />
        {sections.map(({ title, answers, of }) => (
          <View key={title} style={styles.section}>
            <Subhead accessibilityRole="header" color="secondary">
              {title}
            </Subhead>
            <CardGroup>
              {of.isLoadingError ? (
                <LoadFailure failure="Your answers could not be loaded" isSmall refetch={of.refetch} />
              ) : (
                answers.map((answer) => (
                  <ReviewRow
                    {...answer}
                    isLoading={of.isPending}
                    key={answer.label}
                    onEdit={() => {
                      // The event carries the label of the field and not the answer itself. It is
                      // sent before the question opens.
                      trackOnboardingEvent(events.edit, { field: answer.label });
                      answer.onEdit();
                    }}
                  />
                ))
              )}
            </CardGroup>
          </View>
        ))}
      </OnboardingScrollView>
      <NavigationV2 nextButtonTitle="Confirm" onSubmit={confirm} />
    </ScreenWrapperV2>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  content: { paddingHorizontal: spacing.l, paddingTop: spacing.m },
  section: { gap: spacing.s, marginBottom: spacing.l },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.m, padding: spacing.m },
  answer: { flex: 1, gap: spacing.xxs },
}));
