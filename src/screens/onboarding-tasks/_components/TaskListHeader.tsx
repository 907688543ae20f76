import { View } from 'react-native';

import { OnboardingProgressRing } from '@/components/onboarding-tasks/OnboardingProgressRing';
import { GlassCloseButton } from '@/design-system/buttons/GlassCloseButton';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { ContextMenu } from '@/design-system/menus/ContextMenu';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Subhead } from '@/design-system/typography/Subhead';
import { Title2 } from '@/design-system/typography/Title2';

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

const GROUPED_LABEL = 'Group by Status';

function subtitle({ isComplete, skippedCount }: TaskListHeaderProps): string {
  if (!isComplete) return 'Finish now or come back anytime';
  if (!skippedCount) return 'All done! Nice work.';
  return `${skippedCount} ${skippedCount > 1 ? 'tasks' : 'task'} marked for later`;
}

/** How far the member is, and which tasks the list shows. */
export function TaskListHeader(props: TaskListHeaderProps) {
  const { completedCount, filter, isGrouped, onClose, onFilter, onToggleGroups, totalSteps } = props;
  const styles = createStyles(useTheme());
  const actions = [
    ...FILTER_OPTIONS.map(({ label, value }) => ({
      id: `filter_${value}`,
      title: label,
      selected: value === filter,
    })),
    { id: 'grouped', title: GROUPED_LABEL, selected: isGrouped },
  ];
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
        dropdownMenuMode
        onPress={({ nativeEvent }) => choose(nativeEvent.name)}>
        <View style={styles.filter}>
          <TideraIcon color="secondary" name="filter-list" />
        </View>
      </ContextMenu>
      <GlassCloseButton buttonId="onboarding.listCloseButton" onPress={onClose} />
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  header: { alignItems: 'center', flexDirection: 'row', gap: spacing.sm, padding: spacing.m },
  texts: { flex: 1 },
  filter: {
    alignItems: 'center',
    backgroundColor: colors.background.glass,
    borderRadius: 22,
    height: 44,
    justifyContent: 'center',
    width: 44,
  },
}));
