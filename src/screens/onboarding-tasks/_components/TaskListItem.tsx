/*
 * Draws one row of the task list: a status icon, the title with an optional number, and an
 * estimate of the time it takes. A press hands the whole task back to the parent, which decides
 * what to open.
 */
import { View } from 'react-native';

import { TaskStatusIcon } from '@/components/onboarding-tasks/TaskStatusIcon';
import { OnboardingTaskStatus } from '@/data/gql/enums';
import type { OnboardingTask } from '@/data/onboarding-tasks/OnboardingTask';
import { ListItem } from '@/design-system/lists/ListItem';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Caption1 } from '@/design-system/typography/Caption1';

interface TaskListItemProps {
  task: OnboardingTask;
  /** Its place in the whole list, where rows are numbered. */
  ordinal?: number;
  /**
   * Decided by the parent, since a row sees its own task and can't tell which one in the list
   * comes first.
   */
  isCurrent: boolean;
  onPress: (task: OnboardingTask) => void;
}

const { Completed, InProgress, NotAvailable } = OnboardingTaskStatus;

export function TaskListItem({ isCurrent, onPress, ordinal, task }: TaskListItemProps) {
  const styles = createStyles(useTheme());
  const { estimatedMinutes, status, title, type } = task;
  // Completed and locked tasks are toned down but can still be pressed; the parent gets the task
  // either way.
  const isQuiet = status === Completed || status === NotAvailable;
  // The comparison yields a boolean, so an estimate of 0 leaves the line out. Using the bare
  // number with && would hand React Native a 0 to render outside a text element.
  const showsTime = status !== Completed && estimatedMinutes > 0;
  return (
    <ListItem
      buttonId={`onboarding.task.${type}`}
      contentStyle={styles.row}
      LeftComponent={<TaskStatusIcon isCurrent={isCurrent} status={status} />}
      onPress={() => onPress(task)}>
      <View style={styles.texts}>
        <Body color={isQuiet ? 'tertiary' : 'primary'} fontWeight={status === InProgress ? '600' : undefined}>
          {ordinal ? `${ordinal}. ${title}` : title}
        </Body>
        {showsTime && <Caption1 color="tertiary">{`about ${estimatedMinutes} min`}</Caption1>}
      </View>
    </ListItem>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  row: { alignItems: 'center', gap: spacing.m, padding: spacing.m },
  texts: { flex: 1, gap: 2 },
}));
