/*
 * Switches between three views of the setup tasks: a loading or failure view while there is no
 * data, the list when no task is open, and the cards when one is. The type of the open task is the
 * state that decides this, and its position is worked out from the current tasks on each render.
 * Handlers change either that type or a task's status. When a new status arrives with the query's
 * data and the open task has become done, an effect chooses the next card.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

import { OnboardingTaskInputStatus, OnboardingTaskStatus, OnboardingTaskType } from '@/data/gql/enums';
import type { OnboardingTask } from '@/data/onboarding-tasks/OnboardingTask';
import { trackOnboardingEvent } from '@/data/onboarding-tasks/trackOnboardingEvent';
import { useOnboardingTaskActions } from '@/data/onboarding-tasks/useOnboardingTaskActions';
import { useOnboardingTasksQuery } from '@/data/onboarding-tasks/useOnboardingTasksQuery';
import { GlassCloseButton } from '@/design-system/buttons/GlassCloseButton';
import { Loaded } from '@/design-system/layout/Loaded';
import { LoadFailure } from '@/design-system/layout/LoadFailure';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { usePersistedBoolean } from '@/lib/persisted-state/usePersistedBoolean';
import { usePersistedString } from '@/lib/persisted-state/usePersistedString';
import type { RouteOf, ScreenNavigation } from '@/navigation/core/routes';

import { TaskCards } from './_components/TaskCards';
import { TaskListContent } from './_components/TaskListContent';
import { TaskListHeader } from './_components/TaskListHeader';
import { DEFAULT_FILTER, filterOption, findNextTask } from './_utils/taskList';
import { useNavigateToTaskScreen } from './_utils/useNavigateToTaskScreen';

/**
 * Shared by Loaded and LoadFailure below, so that a failure looks the same whichever of them shows
 * it.
 */
const FAILURE = { buttonId: 'onboarding.retry', failure: 'Your tasks could not be loaded' };
/**
 * One lasting array for the time without data. A fresh [] on each render would count as a changed
 * list and run the effect in useOpenTask each time.
 */
const NONE: readonly OnboardingTask[] = [];

/**
 * A skipped task counts as done here, so skipping moves on to another card just as completing
 * does.
 */
const isDone = ({ status }: OnboardingTask) =>
  status === OnboardingTaskStatus.Completed || status === OnboardingTaskStatus.Skipped;

/** The card that is open moves on by itself once its task is done, and to the all-set card when nothing is left. */
function useOpenTask(tasks: readonly OnboardingTask[], initialType: string | undefined) {
  // The type is kept and not the index, so the same task stays open if a refetch changes the
  // order. The initial type is read on the first render alone; undefined means the list.
  const [type, setType] = useState(initialType);
  // Gives -1 both when no type is open and when the tasks do not contain it, for instance before
  // they have loaded.
  const place = tasks.findIndex((task) => task.type === type);
  // Holds the tasks as the effect last saw them. A ref, because writing it must not cause another
  // render.
  const last = useRef(tasks);
  useEffect(() => {
    const before = last.current;
    // Stored before any return below, so that the next run compares with this list and not with an
    // older one.
    last.current = tasks;
    const task = tasks[place];
    const known = before.find((one) => one.type === task?.type);
    // Moves on just when the open task was seen before with another status and is now done. On the
    // first load it was not known, and on opening another card the old and the new list are the
    // same, so a task that is already done can be opened and looked at without being left at once.
    if (!task || !known || known.status === task.status || !isDone(task)) return;
    const allSet = tasks.find((one) => one.type === OnboardingTaskType.OnboardingComplete);
    // The all-set task comes first once it is done itself. Otherwise findNextTask searches from
    // the current place.
    const next = allSet && isDone(allSet) ? allSet : tasks[findNextTask(tasks, place)];
    // If no next task is found, the last one in the list opens; with an empty list the type would
    // be undefined, which means the list view.
    setType((next ?? tasks.at(-1))?.type);
  }, [place, tasks]);
  return { place, open: setType };
}

/** What is left to do until Tidera is set up: as a list, and each task on a card of its own. */
export function OnboardingTasksV2() {
  const styles = createStyles(useTheme());
  const { top } = useSafeAreaInsets();
  const navigation = useNavigation<ScreenNavigation>();
  const initialType = useRoute<RouteOf<'OnboardingTasksV2'>>().params?.initialTaskType;
  const query = useOnboardingTasksQuery();
  const { data, refetch } = query;
  const tasks = data?.tasks ?? NONE;
  const [storedFilter, setFilter] = usePersistedString('onboarding_tasks_filter', DEFAULT_FILTER);
  const [isGrouped, setIsGrouped] = usePersistedBoolean('onboarding_tasks_grouped', true);
  // The stored value is a plain string, so it is matched to an option first, and the header and
  // the list both get that option's value.
  const filter = filterOption(storedFilter).value;
  const { open, place } = useOpenTask(tasks, initialType);
  const { updateTaskStatus } = useOnboardingTaskActions();
  const openTaskScreen = useNavigateToTaskScreen();
  // Taken from the full set of tasks, so the chosen filter does not change the count in the header
  // or what the cards receive.
  const skippedTasks = tasks.filter(({ status }) => status === OnboardingTaskStatus.Skipped);
  // Opening undefined leads to place -1 and so to the list. The setter never changes, so this
  // callback keeps its identity too.
  const openList = useCallback(() => open(undefined), [open]);

  // Two types have no screen of their own to open. The all-set task leaves onboarding for the
  // NowTab, and Welcome is completed on the spot, after which the effect in useOpenTask moves on.
  // Any other task goes to its own screen.
  const start = (started: OnboardingTask) => {
    trackOnboardingEvent('Task Started', { taskType: started.type });
    if (started.type === OnboardingTaskType.OnboardingComplete)
      navigation.popTo('MainTabs', { screen: 'NowTab' });
    else if (started.type === OnboardingTaskType.Welcome)
      updateTaskStatus(started.type, OnboardingTaskInputStatus.Completed);
    else openTaskScreen(started);
  };
  const screen = [styles.screen, { paddingTop: top }];
  // Stands after the hooks, which must run on each render. The close button is there in this view
  // as well, so the member can leave while loading or after a failure. As data is missing here,
  // the child function also renders a failure with a retry.
  if (!data)
    return (
      <View style={screen}>
        <View style={styles.closeRow}>
          <GlassCloseButton buttonId="onboarding.closeButton" onPress={navigation.goBack} />
        </View>
        <Loaded {...FAILURE} of={query}>
          {() => <LoadFailure {...FAILURE} refetch={refetch} />}
        </Loaded>
      </View>
    );
  // Covers a closed card and an open type that the tasks do not contain. From here on place is a
  // valid index.
  if (place < 0)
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
          onRefresh={refetch}
          onShowAll={() => setFilter('all')}
          onTaskPress={({ type }) => open(type)}
          tasks={tasks}
        />
      </View>
    );
  // An index outside the tasks has no type, so onMove then opens the list: with 5 tasks, index 5
  // gives undefined, and place becomes -1. Skipping just updates the status; the card changes when
  // the new status comes back in the tasks.
  return (
    <View style={screen}>
      <TaskCards
        onClose={navigation.goBack}
        onMove={(index) => open(tasks[index]?.type)}
        onOpenList={openList}
        onSkip={({ type }) => updateTaskStatus(type, OnboardingTaskInputStatus.Skipped)}
        onStart={start}
        place={place}
        skippedTasks={skippedTasks}
        tasks={tasks}
      />
    </View>
  );
}

/**
 * The top inset is not part of these styles, since it is known at render time and added to the
 * screen style there.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  screen: { backgroundColor: colors.background.primary, flex: 1 },
  closeRow: { alignItems: 'flex-end', padding: spacing.m },
}));
