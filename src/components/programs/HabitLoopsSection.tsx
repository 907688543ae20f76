/*
 * Loads the habit history for a day and lists how each habit stands on it. The outer component
 * asks for the history to reach back to the selected day and passes the query to Loaded, which
 * handles waiting and failure. The inner one then reads the day's progress, decides whether it may
 * be edited and connects the rows to the sheet that changes a target.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { View } from 'react-native';

import { useHabitEditTargetValueBottomSheet } from '@/components/habits/useHabitEditTargetValueBottomSheet';
import {
  useHabitProgressQuery,
  useSetEarliestHabitHistoryDateToLoad,
} from '@/data/habit-targets/habitHistoryHooks';
import { useOnboardingNotCompletedGate } from '@/data/onboarding-tasks/useOnboardingNotCompletedGate';
import { useProgramProgressForDate } from '@/data/programs/useProgramProgressForDate';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { CardGroup } from '@/design-system/layout/CardGroup';
import { Loaded } from '@/design-system/layout/Loaded';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Title3 } from '@/design-system/typography/Title3';
import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';

import { createProgramCardStyles } from './createProgramCardStyles';
import { HabitLoopItem } from './HabitLoopItem';

interface HabitLoopsSectionProps {
  /** "yyyy-MM-dd" */
  selectedDate: string;
  /** The open program lets the member choose other habits. */
  isExploreMetabolism?: boolean;
  /**
   * Blocks editing even for today, for both the rows and the Configure button.
   */
  isReadOnly?: boolean;
  /** Stands under the heading. */
  description?: string;
}

/** How the member's habits stand on a day. Those of today can be changed. */
export function HabitLoopsSection(props: HabitLoopsSectionProps) {
  const { selectedDate } = props;
  const setEarliestDateToLoad = useSetEarliestHabitHistoryDateToLoad();
  // Runs after render whenever the day changes, so choosing an earlier day tells the history store
  // how far back it has to load.
  useEffect(() => setEarliestDateToLoad(selectedDate), [selectedDate, setEarliestDateToLoad]);
  return (
    <Loaded failure="Your habits could not be loaded" isSmall of={useHabitProgressQuery(selectedDate)}>
      {() => <HabitLoops {...props} />}
    </Loaded>
  );
}

/**
 * Kept apart from the section so that its hooks first run when Loaded calls the render function,
 * not while the section is still waiting for the history.
 */
function HabitLoops({
  selectedDate,
  isExploreMetabolism = false,
  isReadOnly = false,
  description,
}: HabitLoopsSectionProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { navigate } = useNavigation();
  const habits = useProgramProgressForDate(selectedDate);
  // One sheet serves all the rows: a press opens it with that row's metric, and the element is
  // rendered once below the card.
  const { openHabitConfiguration, bottomSheet } = useHabitEditTargetValueBottomSheet({
    allowSecondaryHabits: false,
  });
  const { isGated } = useOnboardingNotCompletedGate();
  // Both dates are compared as text, so selectedDate has to be in the very format that
  // getTodaysDateFormatted returns. Unfinished onboarding blocks editing as well.
  const isEditable = !isReadOnly && !isGated && selectedDate === getTodaysDateFormatted();
  // Stands after the hooks because React needs them to run in the same order on each render.
  // Without habits the heading and the description disappear too.
  if (!habits.length) return null;
  return (
    <View style={styles.section}>
      <View style={styles.header}>
        <Title3 accessibilityRole="header" style={styles.title}>
          Habit Loops
        </Title3>
        {isEditable && isExploreMetabolism && (
          <TideraButton
            buttonId="habitLoops.editHabits"
            onPress={() => navigate('HabitSelection', {})}
            size="small"
            title="Configure"
            type="tinted"
          />
        )}
      </View>
      {description && <Body color="secondary">{description}</Body>}
      <CardGroup
        dividerLeftIndent={theme.spacing.l}
        dividerRightIndent={theme.spacing.l}
        style={createProgramCardStyles(theme).card}>
        {habits.map((habit) => (
          <HabitLoopItem
            key={habit.metric}
            {...habit}
            onPress={isEditable ? () => openHabitConfiguration(habit.metric) : undefined}
          />
        ))}
      </CardGroup>
      {bottomSheet}
    </View>
  );
}

/**
 * The minimum height keeps the heading row at 32 points or more, whether or not the Configure
 * button is in it.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  section: { gap: spacing.s },
  header: { alignItems: 'center', flexDirection: 'row', minHeight: 32 },
  title: { flex: 1 },
}));
