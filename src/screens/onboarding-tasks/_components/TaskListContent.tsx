/*
 * Renders the scrollable body of the task list from the tasks, filter and grouping that its parent
 * passes in, and holds no state of its own. The tasks are first narrowed by the filter, then
 * either split into status groups or wrapped as one single group, so the same markup draws both
 * layouts. Rows report presses through onTaskPress, while pulling down and the button at the foot
 * call back to the parent.
 */
import { View } from 'react-native';

import type { OnboardingTask } from '@/data/onboarding-tasks/OnboardingTask';
import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { CardGroup } from '@/design-system/layout/CardGroup';
import { pagePadding } from '@/design-system/layout/pagePadding';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { usePullToRefresh } from '@/design-system/layout/usePullToRefresh';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Caption1 } from '@/design-system/typography/Caption1';

import {
  filterOption,
  filterTasks,
  findCurrentTask,
  groupTasksByStatus,
  type OnboardingTasksListFilter,
} from '../_utils/taskList';
import { TaskListItem } from './TaskListItem';

interface TaskListContentProps {
  tasks: readonly OnboardingTask[];
  filter: OnboardingTasksListFilter;
  /**
   * With a narrow filter and grouping both on, the filter runs first, so the groups hold just the
   * tasks that passed it.
   */
  isGrouped: boolean;
  onTaskPress: (task: OnboardingTask) => void;
  onShowAll: () => void;
  onRefresh: () => Promise<unknown>;
}

/** The tasks in groups by how they stand, or one after the other. */
export function TaskListContent(props: TaskListContentProps) {
  const { filter, isGrouped, onRefresh, onShowAll, onTaskPress, tasks } = props;
  const styles = createStyles(useTheme());
  const shown = filterTasks(tasks, filter);
  const { emptyText, label } = filterOption(filter);
  // The flat layout is one made-up group whose status serves as nothing but a React key. Its label
  // is blank under the all filter, which drops the caption. This group can be empty, which is why
  // the render below checks the length again.
  const groups = isGrouped
    ? groupTasksByStatus(shown)
    : [{ label: filter === 'all' ? '' : label, status: 'all', tasks: shown }];
  // Looked up in the full list, not in the shown one, because the rows below compare it with their
  // index in tasks. It is -1 when no task is in progress or available, and then no row is marked.
  const current = findCurrentTask(tasks);
  // Numbers are places in the full list, so they run without gaps just when nothing is filtered
  // out or regrouped.
  const isNumbered = !isGrouped && filter === 'all';
  // With 7 tasks, of which 2 are completed and 1 is locked, the to_do filter shows 4 and this is
  // 3.
  const hidden = tasks.length - shown.length;
  return (
    <TideraScrollView
      contentContainerStyle={styles.content}
      refreshControl={usePullToRefresh(onRefresh)}
      showsVerticalScrollIndicator={false}>
      {shown.length === 0 && (
        <Callout color="tertiary" style={styles.empty}>
          {emptyText}
        </Callout>
      )}
      {groups.map(
        (group) =>
          group.tasks.length > 0 && (
            <View key={group.status} style={styles.group}>
              {!!group.label && (
                <Caption1 accessibilityRole="header" color="tertiary" style={styles.caption}>
                  {`${group.label} · ${group.tasks.length}`.toUpperCase()}
                </Caption1>
              )}
              <CardGroup dividerLeftIndent={60}>
                {group.tasks.map((task) => {
                  // Matches by object identity, which works because filtering and grouping pass on
                  // the same task objects. Copying tasks on the way would give -1 here and break
                  // both the numbers and the current mark.
                  const index = tasks.indexOf(task);
                  return (
                    <TaskListItem
                      isCurrent={index === current}
                      key={task.type}
                      onPress={onTaskPress}
                      ordinal={isNumbered ? index + 1 : undefined}
                      task={task}
                    />
                  );
                })}
              </CardGroup>
            </View>
          ),
      )}
      {filter !== 'all' && hidden > 0 && (
        <InlineTextButton
          buttonId="onboarding.showAllTasks"
          label={`${hidden} hidden · Show all`}
          onPress={onShowAll}
          style={styles.showAll}
        />
      )}
    </TideraScrollView>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  content: { ...pagePadding, gap: spacing.m },
  group: { gap: spacing.s },
  caption: { letterSpacing: 0.5, marginLeft: spacing.s },
  empty: { paddingVertical: spacing.xl, textAlign: 'center' },
  showAll: { alignSelf: 'center', padding: spacing.s },
}));
