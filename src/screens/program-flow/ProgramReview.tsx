/*
 * The last look at the new program before it starts. The title and description come from the
 * program's definition, the habits from the draft store, and the sections on former habits and
 * check-ins fetch what they need themselves, as they are given no props. Pressing a habit opens
 * its configuration in a sheet, and the footer hands over to useProgramSubmit, which does the
 * actual start.
 */
import { View } from 'react-native';

import { FlowFooter } from '@/components/programs/FlowFooter';
import {
  selectSelectedHabits,
  useHabitsConfigDraftStore,
} from '@/data/habit-targets/habits-config-draft/store';
import { listTargets } from '@/data/habit-targets/listTargets';
import { GLP1_PROGRAM_TYPE } from '@/data/programs/programTypes';
import { useProgramDefinition } from '@/data/programs/useProgramDefinitions';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { pagePadding } from '@/design-system/layout/pagePadding';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Title2 } from '@/design-system/typography/Title2';

import { FormerCheckIns } from './_components/FormerCheckIns';
import { FormerHabits } from './_components/FormerHabits';
import { GLP1EnrollmentSummary } from './_components/GLP1EnrollmentSummary';
import { HabitLoopsIntroOffer } from './_components/HabitLoopsIntroOffer';
import { ProgramCheckInsSection } from './_components/ProgramCheckInsSection';
import { ReviewedHabits } from './_components/ReviewedHabits';
import { useProgramFlow } from './_data/programFlowContext';
import { useHabitDraftEditBottomSheet } from './_data/useHabitDraftEditBottomSheet';
import { useProgramSubmit } from './_data/useProgramSubmit';

/** All that begins and ends with the new program, before it starts. */
export function ProgramReview() {
  useNewScreenHeaderStyle('Review Your Program');
  const styles = createStyles(useTheme());
  const { run } = useProgramFlow();
  // May be undefined, without a run or before the definition is there. The title and description
  // are then left out, while the rest of the page is still drawn.
  const { data: definition } = useProgramDefinition(run?.programType);
  // isSubmitting both disables the button and changes its title, so a second press can't start the
  // program again while the first is under way.
  const { submit, isSubmitting } = useProgramSubmit();
  // This subscribes the screen to the draft, so a habit that is changed or removed there is
  // redrawn here. The list and the intro offer are both built from this one selection and can't
  // differ.
  const habits = useHabitsConfigDraftStore(selectSelectedHabits);
  const { openHabitConfiguration, bottomSheet } = useHabitDraftEditBottomSheet();
  // The GLP-1 summary appears for that program type alone. The sheet is placed outside the scroll
  // view, so it doesn't move with the content. The start button needs a run but not the
  // definition, and the outcome of submit isn't awaited here.
  return (
    <View style={styles.screen}>
      <TideraScrollView contentContainerStyle={styles.content}>
        {definition && (
          <View style={styles.title}>
            <TideraCommunityIcon color="interactiveTint" name={definition.icon} size={24} />
            <Title2 accessibilityRole="header">{definition.title}</Title2>
          </View>
        )}
        {definition && <Body color="secondary">{definition.description}</Body>}
        {run?.programType === GLP1_PROGRAM_TYPE && <GLP1EnrollmentSummary />}
        <ReviewedHabits
          habits={listTargets(habits)}
          onPressHabit={openHabitConfiguration}
          title="Habit Loops"
        />
        <HabitLoopsIntroOffer habits={listTargets(habits)} />
        <FormerHabits />
        <ProgramCheckInsSection programType={run?.programType} />
        <FormerCheckIns />
      </TideraScrollView>
      {bottomSheet}
      <FlowFooter
        buttonId="programReview.start"
        disabled={isSubmitting || !run}
        onPress={() => void submit()}
        title={isSubmitting ? 'Starting...' : 'Start Program'}
      />
    </View>
  );
}

/**
 * The screen fills the height, so the content scrolls above a footer that stays visible. The gap
 * spaces the sections evenly, and those that draw nothing take up no room.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  screen: { flex: 1 },
  content: { ...pagePadding, gap: spacing.m },
  title: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
}));
