/*
 * Shows the habit cards of a date once its progress query has loaded, with a skeleton or a failure
 * message in the meantime. The inner component mounts after that and decides between the cards, an
 * introduction for today, and an empty card for another day. Today's targets are loaded
 * separately, to give the habit loops explanation its example.
 */
import { useNavigation } from '@react-navigation/native';
import { memo, useMemo } from 'react';
import { View } from 'react-native';

import { DashboardHabitCards } from '@/components/habits/DashboardHabitCards';
import { DashboardHabitCardsSkeleton } from '@/components/habits/DashboardHabitCardsSkeleton';
import { OtherGoalCards } from '@/components/habits/OtherGoalCards';
import { useNavigateToHabits } from '@/components/programs/useNavigateToHabits';
import { Layout } from '@/constants/Layout';
import { useHabitProgressQuery, useHasHabitsConfiguredForDay } from '@/data/habit-targets/habitHistoryHooks';
import { createMinimalHabitLoopsContext } from '@/data/habit-targets/habitLoopsContext';
import { useHabits } from '@/data/habit-targets/useHabits';
import { HelpButton } from '@/design-system/buttons/HelpButton';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { Loaded } from '@/design-system/layout/Loaded';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Title2 } from '@/design-system/typography/Title2';
import { displayableRelativeDate } from '@/lib/dateHelper/dateTexts';
import { parseDate } from '@/lib/dateHelper/formatDate';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';

import { LoadingOrEmptyCard } from './LoadingOrEmptyCard';

/**
 * The verb follows the day, so a past day reads as its relative date plus "had no data".
 */
const getNoDataMessage = (date: string, isToday: boolean): string =>
  `${displayableRelativeDate(parseDate(date))} ${isToday ? 'has' : 'had'} no data`;

/** What the explanation of habit loops takes as its example. */
function useIntroContext(today: string) {
  const { data: targets, isLoading } = useHabits({ date: today, includeAll: true });
  // Both missing and empty targets give an empty object, so the help flow receives a context in
  // either case. The memo keeps that object the same until the targets change.
  const context = useMemo(() => (targets?.length ? createMinimalHabitLoopsContext(targets) : {}), [targets]);
  return { context, isLoading };
}

/**
 * Shown for today when no habits are configured. The arrow around navigateToHabits calls it
 * without arguments, so nothing that the button passes to onPress can reach it.
 */
function Intro() {
  const styles = createStyles(useTheme());
  const navigateToHabits = useNavigateToHabits();
  return (
    <View style={styles.intro}>
      <Title2 style={styles.centred}>Track your habits with Tidera</Title2>
      <Body color="secondary" style={styles.centred}>
        Set your habit loops to personalize your health journey. Define goals, track progress, and achieve
        your wellness milestones.
      </Body>
      <TideraButton
        buttonId="todayHeroSwiperBody.selectTargetsButton"
        onPress={() => navigateToHabits()}
        title="Start tracking your habits"
        type="tinted"
      />
    </View>
  );
}

/**
 * Serves two waits: the progress query in HabitsPage and today's targets in HabitsOfDay. Its title
 * matches the loaded page, which keeps the heading in place from one to the other.
 */
function HabitsPageSkeleton() {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.page}>
      <Title2 style={styles.header}>Habit Loops</Title2>
      <DashboardHabitCardsSkeleton />
    </View>
  );
}

/** The cards of the day's habits, or what to do when there are none. */
export const HabitsPage = memo(({ date }: { date: string }) => (
  <Loaded
    failure="Your habits could not be loaded"
    of={useHabitProgressQuery(date)}
    wait={<HabitsPageSkeleton />}>
    {() => <HabitsOfDay date={date} />}
  </Loaded>
));

function HabitsOfDay({ date }: { date: string }) {
  const styles = createStyles(useTheme());
  const navigation = useNavigation();
  const navigateToHabits = useNavigateToHabits();
  const today = useTodaysDateStr();
  // Loads by today's date even when the page shows another day, so the explanation uses the
  // current targets and not those of the selected day.
  const { context, isLoading: areTargetsLoading } = useIntroContext(today);
  const isConfigured = useHasHabitsConfiguredForDay(date);
  const isToday = date === today;

  // Must precede the isConfigured checks, so that today goes from skeleton to its final form
  // without showing the introduction first. Another day does not wait for the targets; until they
  // arrive its help button passes an empty context.
  if (isToday && areTargetsLoading) return <HabitsPageSkeleton />;
  if (isToday && !isConfigured) return <Intro />;
  // Today without habits has already returned, so this branch serves other days. Habits cannot be
  // set up for a day gone by, which is why it states the lack of data and offers no button.
  if (!isConfigured)
    return (
      <LoadingOrEmptyCard
        emptyMessage={getNoDataMessage(date, isToday)}
        loading={false}
        style={styles.empty}
      />
    );
  // The habit context goes to the onboarding screen as a parameter of the nested navigation call:
  // the modal is named first, then the screen inside it.
  return (
    <View style={styles.page}>
      <View style={[styles.header, styles.row]}>
        <Title2 accessibilityRole="header">Habit Loops</Title2>
        <HelpButton
          buttonId="habitLoops.today.help"
          onPress={() =>
            navigation.navigate('ProgramFlowModal', {
              screen: 'HabitLoopsOnboarding',
              params: { debugMode: false, habitContext: context },
            })
          }
        />
        <View style={styles.settings}>
          <TideraButton
            buttonId="todayHeroSwiperBody.configureTargetsTextButton"
            onPress={() => navigateToHabits()}
            size="small"
            title="Program Settings"
            type="tinted"
          />
        </View>
      </View>
      <DashboardHabitCards date={date} />
      <OtherGoalCards date={date} />
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  page: { paddingHorizontal: Layout.padding.screenHorizontal },
  header: { marginBottom: spacing.s },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.xs },
  settings: { marginLeft: 'auto' },
  empty: { marginHorizontal: Layout.padding.screenHorizontal },
  intro: { alignItems: 'center', gap: spacing.m, paddingHorizontal: Layout.padding.screenHorizontal },
  centred: { textAlign: 'center' },
}));
