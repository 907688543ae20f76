/*
 * Draws the bar above the task list: a progress ring, a title with a line that depends on
 * progress, a menu for filtering and grouping, and a close button. The filter and grouping live in
 * the parent. The menu gets its ticks from the props, and a choice goes back through onFilter or
 * onToggleGroups, so a tick moves once the parent passes new props.
 */
import { View } from 'react-native';

import { OnboardingProgressRing } from '@/components/onboarding-tasks/OnboardingProgressRing';
import { GlassCloseButton } from '@/design-system/buttons/GlassCloseButton';
import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { pagePadding } from '@/design-system/layout/pagePadding';
import { ContextMenu } from '@/design-system/menus/ContextMenu';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Subhead } from '@/design-system/typography/Subhead';
import { Title2 } from '@/design-system/typography/Title2';
import { countOf } from '@/lib/plural';

import { FILTER_OPTIONS, type OnboardingTasksListFilter } from '../_utils/taskList';

interface TaskListHeaderProps {
  completedCount: number;
  totalSteps: number;
  isComplete: boolean;
  skippedCount: number;
  filter: OnboardingTasksListFilter;
  isGrouped: boolean;
  onFilter: (filter: OnboardingTasksListFilter) => void;
  onToggleGroups: () => void;
  onClose: () => void;
}

/**
 * Serves both as the text in the menu and as the value a press is matched against, so the two
 * can't drift apart.
 */
const GROUPED_LABEL = 'Group by Status';

/**
 * The order of the checks matters: skipped tasks are mentioned only once isComplete is true. With
 * isComplete false and 2 skipped the member still reads that they can finish now or later; with
 * isComplete true and 2 skipped, the count is shown.
 */
function subtitle({ isComplete, skippedCount }: TaskListHeaderProps): string {
  if (!isComplete) return 'Finish now or come back anytime';
  if (!skippedCount) return 'All done! Nice work.';
  return `${countOf(skippedCount, 'task')} marked for later`;
}

/** How far the member is, and which tasks the list shows. */
export function TaskListHeader(props: TaskListHeaderProps) {
  const { completedCount, filter, isGrouped, onClose, onFilter, onToggleGroups, totalSteps } = props;
  const styles = createStyles(useTheme());
  // Lights up the filter button. This compares with the all filter and not with DEFAULT_FILTER, so
  // the button is also lit under to_do.
  const isNarrowed = filter !== 'all' || isGrouped;
  // Two inline sections: one entry for each filter, with the active one ticked, and an untitled
  // section with the grouping switch. The ids are not used when a press is handled; the titles
  // are.
  const actions = [
    {
      title: 'Filter',
      inlineChildren: true,
      actions: FILTER_OPTIONS.map(({ label, value }) => ({
        id: `filter_${value}`,
        title: label,
        selected: value === filter,
      })),
    },
    {
      title: '',
      inlineChildren: true,
      actions: [{ id: 'grouped', title: GROUPED_LABEL, selected: isGrouped }],
    },
  ];
  // The press arrives as the title of the chosen entry, so it is mapped back to a filter by label.
  // Choosing Completed, for instance, finds the option with the value done and calls onFilter with
  // it. Filter labels must therefore differ from one another and from GROUPED_LABEL, since filters
  // are tried first. A name that matches nothing, or undefined, is ignored.
  const choose = (name: string | undefined) => {
    const option = FILTER_OPTIONS.find(({ label }) => label === name);
    if (option) onFilter(option.value);
    else if (name === GROUPED_LABEL) onToggleGroups();
  };
  return (
    <View style={styles.header}>
      <OnboardingProgressRing completedCount={completedCount} totalSteps={totalSteps} />
      <View style={styles.texts}>
        <Title2 accessibilityRole="header">My Setup Tasks</Title2>
        <Subhead color="tertiary">{subtitle(props)}</Subhead>
      </View>
      <ContextMenu
        accessibilityLabel="Filter tasks"
        actions={actions}
        buttonId="onboarding.filterButton"
        dropdownMenuMode
        onPress={({ nativeEvent }) => choose(nativeEvent.name)}>
        <GlassBorder borderRadius={22} style={styles.filter}>
          <View style={[styles.disc, isNarrowed && styles.narrowed]}>
            <TideraIcon color={isNarrowed ? 'white' : 'secondary'} name="filter-list" size={20} />
          </View>
        </GlassBorder>
      </ContextMenu>
      <GlassCloseButton buttonId="onboarding.listCloseButton" onPress={onClose} />
    </View>
  );
}

/**
 * Each radius is half of its side, 22 of 44 and 18 of 36, which keeps both the button and the disc
 * within it round; change them together.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  header: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.s,
    ...pagePadding,
  },
  texts: { flex: 1 },
  filter: {
    alignItems: 'center',
    backgroundColor: colors.background.glass,
    height: 44,
    justifyContent: 'center',
    width: 44,
  },
  disc: { alignItems: 'center', borderRadius: 18, height: 36, justifyContent: 'center', width: 36 },
  narrowed: { backgroundColor: colors.buttons.filled.background },
}));
