import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { OnboardingTaskInputStatus, OnboardingTaskStatus, OnboardingTaskType } from '@/data/gql/enums';
import type { OnboardingTask } from '@/data/onboarding-tasks/OnboardingTask';
import { trackOnboardingEvent } from '@/data/onboarding-tasks/trackOnboardingEvent';
import { useOnboardingTaskActions } from '@/data/onboarding-tasks/useOnboardingTaskActions';
import { useOnboardingTasksQuery } from '@/data/onboarding-tasks/useOnboardingTasksQuery';
import { GlassBackButton } from '@/design-system/buttons/GlassBackButton';
import { GlassCircleButton } from '@/design-system/buttons/GlassCircleButton';
import { GlassCloseButton } from '@/design-system/buttons/GlassCloseButton';
import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { ScreenNotice } from '@/design-system/layout/ScreenNotice';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { usePersistedBoolean } from '@/lib/persisted-state/usePersistedBoolean';
import { usePersistedString } from '@/lib/persisted-state/usePersistedString';
import type { RouteOf, ScreenNavigation } from '@/navigation/core/routes';

import { TaskDetailCard } from './_components/TaskDetailCard';
import { TaskListContent } from './_components/TaskListContent';
import { TaskListHeader } from './_components/TaskListHeader';
import { DEFAULT_FILTER, filterOption, findCurrentTask, findNextTask } from './_utils/taskList';
import { useNavigateToTaskScreen } from './_utils/useNavigateToTaskScreen';

const NONE: readonly OnboardingTask[] = [];

/** The card that is open moves on by itself once its task is done. */
function useOpenTask(tasks: readonly OnboardingTask[], initialType: string | undefined) {
  const [type, setType] = useState(initialType);
  const place = tasks.findIndex((task) => task.type === type);
  const status = tasks[place]?.status;
  const last = useRef({ type, status });
  useEffect(() => {
    const wasOpen = last.current.type === type && last.current.status !== status && !!last.current.status;
    last.current = { type, status };
    const isDone = status === OnboardingTaskStatus.Completed || status === OnboardingTaskStatus.Skipped;
    if (wasOpen && isDone) setType(tasks[findNextTask(tasks, place)]?.type ?? tasks.at(-1)?.type);
  }, [place, status, tasks, type]);
  return { place, open: setType };
}

/** What is left to do until Tidera is set up: as a list, and each task on a card of its own. */
export function OnboardingTasksV2() {
  const styles = createStyles(useTheme());
  const { bottom, top } = useSafeAreaInsets();
  const navigation = useNavigation<ScreenNavigation>();
  const initialType = useRoute<RouteOf<'OnboardingTasksV2'>>().params?.initialTaskType;
  const { data, isError, refetch } = useOnboardingTasksQuery();
  const tasks = data?.tasks ?? NONE;
  const [storedFilter, setFilter] = usePersistedString('onboarding_tasks_filter', DEFAULT_FILTER);
  const [isGrouped, setIsGrouped] = usePersistedBoolean('onboarding_tasks_grouped', true);
  const filter = filterOption(storedFilter).value;
  const { open, place } = useOpenTask(tasks, initialType);
  const { updateTaskStatus } = useOnboardingTaskActions();
  const openTaskScreen = useNavigateToTaskScreen();
  const skippedTasks = tasks.filter(({ status }) => status === OnboardingTaskStatus.Skipped);
  const task = tasks[place];

  const start = (started: OnboardingTask) => {
    trackOnboardingEvent('Task Started', { taskType: started.type });
    if (started.type === OnboardingTaskType.OnboardingComplete)
      navigation.popTo('MainTabs', { screen: 'NowTab' });
    else if (started.type === OnboardingTaskType.Welcome)
      updateTaskStatus(started.type, OnboardingTaskInputStatus.Completed);
    else openTaskScreen(started);
  };
  const screen = [styles.screen, { paddingTop: top }];
  if (!data)
    return (
      <View style={screen}>
        <View style={styles.closeRow}>
          <GlassCloseButton buttonId="onboarding.closeButton" onPress={navigation.goBack} />
        </View>
        {isError ? (
          <ScreenNotice
            button={{ buttonId: 'onboarding.retry', title: 'Try again', onPress: () => void refetch() }}
            message="Check your connection and try again."
            title="Your tasks could not be loaded"
          />
        ) : (
          <LoadingIndicator />
        )}
      </View>
    );
  if (!task)
    return (
      <View style={screen}>
        <TaskListHeader
          completedCount={data.completedCount}
          filter={filter}
          isComplete={data.isComplete}
          isGrouped={isGrouped}
          onClose={navigation.goBack}
          onFilter={setFilter}
          onToggleGroups={() => setIsGrouped(!isGrouped)}
          skippedCount={skippedTasks.length}
          totalSteps={data.totalSteps}
        />
        <TaskListContent
          filter={filter}
          isGrouped={isGrouped}
          onShowAll={() => setFilter('all')}
          onTaskPress={({ type }) => open(type)}
          tasks={tasks}
        />
      </View>
    );
  return (
    <View style={[screen, { paddingBottom: bottom + 16 }]}>
      <View style={styles.bar}>
        <GlassBackButton buttonId="onboarding.backButton" onPress={() => open(undefined)} />
        <View style={styles.stepper}>
          <GlassCircleButton
            accessibilityLabel="Previous task"
            buttonId="onboarding.previous"
            disabled={place === 0}
            icon="chevron-left"
            onPress={() => open(tasks[place - 1]?.type)}
          />
          <InlineTextButton
            buttonId="onboarding.openList"
            label={`Step ${place + 1} of ${tasks.length}`}
            onPress={() => open(undefined)}
          />
          <GlassCircleButton
            accessibilityLabel="Next task"
            buttonId="onboarding.next"
            disabled={place === tasks.length - 1}
            icon="chevron-right"
            onPress={() => open(tasks[place + 1]?.type)}
          />
        </View>
        <GlassCloseButton buttonId="onboarding.closeButton" onPress={navigation.goBack} />
      </View>
      <TaskDetailCard
        isCurrent={place === findCurrentTask(tasks)}
        key={task.type}
        onNavigateToTask={({ type }) => open(type)}
        onSkip={({ type }) => updateTaskStatus(type, OnboardingTaskInputStatus.Skipped)}
        onStart={start}
        skippedTasks={skippedTasks}
        task={task}
      />
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  screen: { backgroundColor: colors.background.primary, flex: 1 },
  closeRow: { alignItems: 'flex-end', padding: spacing.m },
  bar: {
    alignItems: 'center',
    flexDirection: 'row',
    justifyContent: 'space-between',
    padding: spacing.m,
  },
  stepper: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm },
}));
