/*
 * Shows two swipeable pages for the chosen day of a challenge: the habit loops and the food
 * logged. Each page fetches its own data by date and passes it through Loaded, so one can fail or
 * wait without blocking the other. Page gives both the same header and a card of fixed height.
 * Whether the pager appears at all depends on the habits of that day.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { MacrosSummary } from '@/components/food/MacrosSummary';
import { MealCount } from '@/components/food/MealCount';
import {
  HabitLoopsSummaryContent,
  HabitLoopsSummaryContentSkeleton,
} from '@/components/habits/HabitLoopsSummaryContent';
import { useNavigateToNowTab } from '@/components/programs/useNavigateToHabits';
import { Layout } from '@/constants/Layout';
import {
  useHabitProgressQuery,
  useHasHabitsConfiguredForDay,
  useIsHabitProgressLoadingForDay,
} from '@/data/habit-targets/habitHistoryHooks';
import { useFoodLogsOfDay } from '@/data/logs/hooks/useFoodLogsOfDay';
import { InlineTextButton } from '@/design-system/buttons/InlineTextButton';
import { Card } from '@/design-system/cards/Card';
import { createTodayCardStyles } from '@/design-system/cards/createTodayCardStyles';
import { Loaded } from '@/design-system/layout/Loaded';
import { TideraPagerCarousel } from '@/design-system/pagers/TideraPagerCarousel';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Headline } from '@/design-system/typography/Headline';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

/**
 * Used by the skeleton and the loaded rings alike, so the page keeps its layout when the data
 * arrives.
 */
const RING_SIZE = 115;
/**
 * Caps how far the system's text size can enlarge the header, both the title and the link beside
 * it. At a setting of 1.5 they still grow by a tenth at most.
 */
const LARGEST_TEXT = 1.1;

interface DayProps {
  /** "yyyy-MM-dd" */
  date: string;
}

/**
 * The frame sets the height and the card fills it, so children of different sizes leave both pages
 * equally tall. The optional action sits opposite the title.
 */
function Page({ action, children, title }: { action?: ReactNode; children: ReactNode; title: string }) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const { lightCardShadowElevated, lightCardSurface } = createTodayCardStyles(theme);
  return (
    <View style={styles.page}>
      <View style={styles.header}>
        <Headline accessibilityRole="header" maxFontSizeMultiplier={LARGEST_TEXT}>
          {title}
        </Headline>
        {action}
      </View>
      <View style={styles.frame}>
        <Card glass={theme.dark} style={[styles.card, lightCardSurface, lightCardShadowElevated]}>
          {children}
        </Card>
      </View>
    </View>
  );
}

function HabitLoopsPage({ date }: DayProps) {
  const styles = createStyles(useTheme());
  // The loaded value is not used here. The query decides between skeleton, failure and content,
  // and HabitLoopsSummaryContent is given the date instead of the data.
  return (
    <Page title="Habit Loops">
      <Loaded
        failure="Your habits could not be loaded"
        isSmall
        of={useHabitProgressQuery(date)}
        wait={<HabitLoopsSummaryContentSkeleton ringSize={RING_SIZE} />}>
        {() => (
          <View style={styles.habits}>
            <HabitLoopsSummaryContent date={date} ringSize={RING_SIZE} />
          </View>
        )}
      </Loaded>
    </Page>
  );
}

function DailyMacrosPage({ date }: DayProps) {
  const styles = createStyles(useTheme());
  const navigateToNowTab = useNavigateToNowTab();
  // One hook feeds three places: macros drives the loading states and the totals, the meals give
  // the counts, and isLoading holds back the link.
  const { foodLogsWithFoodItems: meals, isLoading, macros } = useFoodLogsOfDay(date);
  // Flattened to count food items across meals: two meals with 2 and 3 items give 5 items and 2
  // meals for MealCount.
  const items = meals.flatMap((meal) => meal.items);
  const openMeals = () => {
    posthogCapture('Challenge Details - Tapped See All Meals');
    // Takes the page's date along, so the food log opens on the day being looked at and not on
    // today.
    navigateToNowTab('DailyFoodLogs', { date });
  };
  // While waiting, MacrosSummary is rendered without macros and a bar stands in for the count.
  // Both sit in the same styles as the loaded content, so nothing jumps.
  return (
    <Page
      action={
        <InlineTextButton
          buttonId="challengeWidgetPager.seeAllMealsButton"
          enabled={!isLoading}
          label="See all meals"
          maxFontSizeMultiplier={LARGEST_TEXT}
          onPress={openMeals}
        />
      }
      title="Daily Macros">
      <Loaded
        failure="Your meals could not be loaded"
        isSmall
        of={macros}
        wait={
          <>
            <MacrosSummary style={styles.macros} type="tiled" />
            <View style={styles.count}>
              <Skeleton height={20} radius={4} width={180} />
            </View>
          </>
        }>
        {(total) => (
          <>
            <MacrosSummary macros={total} style={styles.macros} type="tiled" />
            <View style={styles.count}>
              <MealCount items={items.length} meals={meals.length} whenNone="No meals logged" />
            </View>
          </>
        )}
      </Loaded>
    </Page>
  );
}

/** What the member did on one day of a challenge: the habits, and what was eaten. */
export function ChallengeWidgetPager({ selectedDate }: { selectedDate: string }) {
  const isLoading = useIsHabitProgressLoadingForDay(selectedDate);
  const hasHabits = useHasHabitsConfiguredForDay(selectedDate);
  // Without habits set up for the day the whole pager goes, the macros page included. While
  // loading, the answer about habits is not acted on yet, so the pager stays and its pages show
  // their skeletons. The check has to follow both hooks, which must run on every render.
  if (!isLoading && !hasHabits) return null;
  return (
    <TideraPagerCarousel
      analyticsEventName="Challenge Details Pager"
      persistenceKey="@challengeDetailsPager:"
      showRevealAnimation={false}>
      <HabitLoopsPage date={selectedDate} />
      <DailyMacrosPage date={selectedDate} />
    </TideraPagerCarousel>
  );
}

/**
 * The heights depend on each other: macros at 100 and count at 36 use 136 of the frame's 180,
 * leaving 44 for the margins above and below the macros. Raising one of them means raising the
 * frame too.
 */
const createStyles = stylesFromTheme(({ borderRadii, spacing }) => ({
  page: { gap: spacing.s, paddingHorizontal: Layout.padding.screenHorizontal, paddingVertical: spacing.s },
  header: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  frame: { height: 180 },
  card: { borderRadius: borderRadii.lg, flex: 1, justifyContent: 'center' },
  habits: { paddingHorizontal: spacing.s },
  macros: { height: 100, margin: spacing.s },
  count: { alignItems: 'center', height: 36, justifyContent: 'center' },
}));
