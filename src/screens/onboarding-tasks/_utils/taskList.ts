/*
 * Holds the rules for filtering, grouping and stepping through the onboarding tasks. The functions
 * are pure: they return new arrays or an index and leave the given list as it is. Indexes refer to
 * the list passed in, so callers must look them up in that same list.
 */
import { OnboardingTaskStatus } from '@/data/gql/enums';
import type { OnboardingTask } from '@/data/onboarding-tasks/OnboardingTask';

const { Available, Completed, InProgress, NotAvailable, Skipped } = OnboardingTaskStatus;

export type OnboardingTasksListFilter = 'all' | 'to_do' | 'skipped' | 'done';

interface FilterOption {
  value: OnboardingTasksListFilter;
  label: string;
  /**
   * A status may appear under more than one filter: skipped tasks show under both to_do and
   * skipped, while locked ones show just under all.
   */
  keeps: readonly OnboardingTaskStatus[];
  emptyText: string;
}

export const FILTER_OPTIONS: readonly FilterOption[] = [
  {
    value: 'all',
    label: 'All',
    keeps: Object.values(OnboardingTaskStatus),
    emptyText: 'No tasks match this filter',
  },
  {
    value: 'to_do',
    label: 'To Do',
    keeps: [Available, InProgress, Skipped],
    emptyText: "No tasks to do — you're all caught up!",
  },
  {
    value: 'skipped',
    label: 'Marked for Later',
    keeps: [Skipped],
    emptyText: 'No tasks marked for later',
  },
  { value: 'done', label: 'Completed', keeps: [Completed], emptyText: 'No completed tasks yet' },
];
export const DEFAULT_FILTER: OnboardingTasksListFilter = 'to_do';

/**
 * An unknown value falls back to the default option. The recursion ends only because
 * DEFAULT_FILTER is itself in FILTER_OPTIONS, so keep it there.
 */
export const filterOption = (value: string): FilterOption =>
  FILTER_OPTIONS.find((option) => option.value === value) ?? filterOption(DEFAULT_FILTER);

export const filterTasks = (
  tasks: readonly OnboardingTask[],
  filter: OnboardingTasksListFilter,
): OnboardingTask[] => tasks.filter(({ status }) => filterOption(filter).keeps.includes(status));

interface TaskGroup {
  status: OnboardingTaskStatus;
  label: string;
  tasks: OnboardingTask[];
}

/**
 * The order here is the order of the groups on screen. A status without an entry would vanish from
 * the grouped list.
 */
const GROUPS = [
  { status: InProgress, label: 'In Progress' },
  { status: Available, label: 'Up Next' },
  { status: Skipped, label: 'Marked for Later' },
  { status: NotAvailable, label: 'Locked' },
  { status: Completed, label: 'Completed' },
];

export const groupTasksByStatus = (tasks: readonly OnboardingTask[]): TaskGroup[] =>
  GROUPS.map((group) => ({ ...group, tasks: tasks.filter(({ status }) => status === group.status) })).filter(
    (group) => group.tasks.length > 0,
  );

/** Where the member goes on: at what was begun, else at the first open task. -1 when all is done. */
export function findCurrentTask(tasks: readonly OnboardingTask[]): number {
  // A begun task wins even when an available one stands before it. Skipped and locked tasks don't
  // count, so -1 can also mean that only those are left.
  const begun = tasks.findIndex(({ status }) => status === InProgress);
  return begun === -1 ? tasks.findIndex(({ status }) => status === Available) : begun;
}

/** The next open task after a place in the list; past its end, the one where the member goes on. */
export function findNextTask(tasks: readonly OnboardingTask[], after: number): number {
  const isOpen = ({ status }: OnboardingTask) => status === Available || status === InProgress;
  // When nothing open follows, the search starts over, so the result may be at or before the given
  // place. For available, completed, skipped and after 0, the answer is 0 again.
  const next = tasks.findIndex((task, index) => index > after && isOpen(task));
  return next === -1 ? findCurrentTask(tasks) : next;
}
