/*
 * Shows the member's active program, in one of two layouts. Members of the GLP-1 program get a hub
 * that handles the program query's result itself; the others get cards, a header and a body that
 * wait for the query through Loaded. The body adapts to three cases: no program, an explore
 * program, or one with metrics and progress. A chosen day drives the habits, check-ins and date
 * callout, and a button further up can scroll down to that daily part.
 */
import { useIsFocused } from '@react-navigation/native';
import { type RefObject, useEffect, useRef } from 'react';
import { type ScrollView, View } from 'react-native';

import { CalendarButton } from '@/components/calendar/CalendarButton';
import { MyChallenges } from '@/components/challenges/MyChallenges';
import { CheckInsSection } from '@/components/check-ins/CheckInsSection';
import { RelatedContentCarousel } from '@/components/library/RelatedContentCarousel';
import { HabitLoopsSection } from '@/components/programs/HabitLoopsSection';
import { ProgramProgressSection } from '@/components/programs/ProgramProgressSection';
import { useAreChallengesShown } from '@/data/challenges/useChallenges';
import { useIsInGLP1Program } from '@/data/glp1/useIsInGLP1Program';
import { ProgramType } from '@/data/gql/enums';
import type { RelatedAppScreenTag } from '@/data/library/records/RelatedAppScreenTag';
import { isExploreProgram } from '@/data/programs/programTypes';
import { useActiveCoachRecommendation } from '@/data/programs/useActiveCoachRecommendation';
import { type ActiveProgram, useActiveProgram } from '@/data/programs/useActiveProgram';
import { useGetProgressForActiveGoalQuery } from '@/data/programs/useGetProgressForActiveGoalQuery';
import { TideraContentView } from '@/design-system/cards/TideraContentView';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { Loaded } from '@/design-system/layout/Loaded';
import { scrollToView } from '@/design-system/layout/scrollToView';
import { SeparatorWithoutMargin } from '@/design-system/layout/SeparatorWithoutMargin';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Title3 } from '@/design-system/typography/Title3';
import { useChosenDay } from '@/lib/hooks/useChosenDay';

import { BaselineCard } from './_components/BaselineCard';
import { CoachRecommendationCard } from './_components/CoachRecommendationCard';
import { ProgramDateCallout } from './_components/ProgramDateCallout';
import { ProgramHeader } from './_components/ProgramHeader';
import { ProgramMetricsSection } from './_components/ProgramMetricsSection';
import { ShareFeedbackSection } from './_components/ShareFeedbackSection';
import { GLP1ProgramHub } from './_glp1-hub/GLP1ProgramHub';

/** Under which articles are found that go with a program. */
const CONTENT_TAGS: Readonly<Partial<Record<ProgramType, RelatedAppScreenTag>>> = {
  [ProgramType.HeartHealth]: 'PROGRAMS-HEART-HEALTH',
  [ProgramType.WeightManagement]: 'PROGRAMS-WEIGHT-CHANGE',
  [ProgramType.GlucoseHealth]: 'PROGRAMS-GLUCOSE-HEALTH',
  [ProgramType.Glp1Program]: 'PROGRAMS-GLP1',
};

/** The program that the member follows, and how she does in it. */
export function ProgramDetailsScreen() {
  useNewScreenHeaderStyle('My Program');
  const styles = createStyles(useTheme());
  const { markAsViewed } = useActiveCoachRecommendation();
  const isFocused = useIsFocused();
  // Runs on each return to the screen, not just on mount, since a screen in a stack stays mounted
  // beneath others. The recommendation is not marked while the screen is out of focus.
  useEffect(() => {
    if (isFocused) markAsViewed();
  }, [isFocused, markAsViewed]);
  const query = useActiveProgram();
  const isHub = useIsInGLP1Program();
  // Used by the hub layout alone; ProgramBody calls the same hook for its own calendar.
  const [selectedDate, setSelectedDate] = useChosenDay();
  // Attached in the second layout, where ProgramBody needs it for scrolling. In the hub layout it
  // stays null.
  const scrollView = useRef<ScrollView>(null);
  // Placed after all the hooks, so that their order stays the same when isHub changes between
  // renders. The hub gets the data as it is, possibly undefined, along with the loading flag.
  if (isHub)
    return (
      <TideraScrollView flashScrollIndicatorsOnMount={false}>
        <TideraContentView style={styles.content}>
          <GLP1ProgramHub
            activeProgram={query.data}
            isActiveProgramLoading={query.isLoading}
            onDateSelected={setSelectedDate}
            selectedDate={selectedDate}
          />
        </TideraContentView>
      </TideraScrollView>
    );
  // The baseline and recommendation cards stand outside Loaded, so they don't wait for the program
  // and stay when it fails to load. While it loads, the header is rendered without a program to
  // hold its place.
  return (
    <TideraScrollView flashScrollIndicatorsOnMount={false} ref={scrollView}>
      <TideraContentView style={styles.content}>
        <BaselineCard />
        <CoachRecommendationCard />
        <Loaded
          buttonId="programDetails.retry"
          failure="Your program could not be loaded"
          of={query}
          wait={<ProgramHeader />}>
          {(program) => (
            <>
              <ProgramHeader program={program} />
              <ProgramBody program={program} scrollView={scrollView} />
            </>
          )}
        </Loaded>
      </TideraContentView>
    </TideraScrollView>
  );
}

interface ProgramBodyProps {
  /** A member without one finds here what the open program has. */
  program: ActiveProgram | null;
  /**
   * Passed as a ref and not as the view itself, because the view is not attached yet when the body
   * first renders.
   */
  scrollView: RefObject<ScrollView | null>;
}

function ProgramBody({ program, scrollView }: ProgramBodyProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const [selectedDate, setSelectedDate] = useChosenDay();
  // Marks the heading of the daily part as the target for scrolling. It sits on a plain View, as
  // that can be measured.
  const dailyProgress = useRef<View>(null);
  // True for a missing program, too. Where it is false there is a program, which is what lets the
  // metrics section below receive one that is not null.
  const isExploreMetabolism = !program || isExploreProgram(program.programType);
  // The daily part is shown with or without a program, while related content and feedback need
  // one. A program type that has no entry in CONTENT_TAGS passes undefined as the tag. The refs
  // are read when the jump is pressed, by which time both views are attached.
  return (
    <>
      {!isExploreMetabolism && <ProgramMetricsSection program={program} />}
      <SeparatorWithoutMargin />
      <ChallengesOrProgress
        hasProgress={!isExploreMetabolism}
        onJumpToDailyProgress={() => scrollToView(scrollView.current, dailyProgress.current, theme.spacing.m)}
      />
      <View ref={dailyProgress} style={styles.dailyHeader}>
        <Title3 accessibilityRole="header" style={styles.dailyTitle}>
          Daily Program Progress
        </Title3>
        <CalendarButton onDateChange={setSelectedDate} selectedDate={selectedDate} />
      </View>
      <HabitLoopsSection isExploreMetabolism={isExploreMetabolism} selectedDate={selectedDate} />
      <CheckInsSection selectedDate={selectedDate} />
      <ProgramDateCallout selectedDate={selectedDate} />
      {program && (
        <>
          <RelatedContentCarousel
            contentTag={CONTENT_TAGS[program.programType]}
            paddingLeft={0}
            SectionTitle={
              <Title3 accessibilityRole="header" style={styles.related}>
                Related Content
              </Title3>
            }
          />
          <ShareFeedbackSection programTitle={program.definition.title} />
        </>
      )}
    </>
  );
}

/**
 * What ChallengesOrProgress can't find out by itself: whether the program counts days, and how to
 * reach the daily part of the page.
 */
interface ChallengesOrProgressProps {
  /** The open program has no days to win. */
  hasProgress: boolean;
  /**
   * Used by the challenges alone; the program's own progress section has no such jump.
   */
  onJumpToDailyProgress: () => void;
}

/** The days of a challenge come before those of the program. */
function ChallengesOrProgress({ hasProgress, onJumpToDailyProgress }: ChallengesOrProgressProps) {
  // Queried even when challenges are shown or the program has no progress, as the hook has to run
  // on each render.
  const { data, isLoading } = useGetProgressForActiveGoalQuery();
  const areChallengesShown = useAreChallengesShown();
  // Without an answer there is nothing to wait for.
  if (!areChallengesShown && !(hasProgress && (data || isLoading))) return null;
  // Challenges win whenever they are shown, even for a program that has progress. Otherwise the
  // progress section appears while its data loads or once it is there. The separator belongs to
  // this block, so it disappears along with it and no double line is left.
  return (
    <>
      {areChallengesShown ? (
        <MyChallenges onJumpToDailyProgress={onJumpToDailyProgress} />
      ) : (
        <ProgramProgressSection isProgressDataLoading={isLoading} progressData={data} />
      )}
      <SeparatorWithoutMargin />
    </>
  );
}

/**
 * The gap in content spaces the blocks evenly, so the sections need no outer margins of their own
 * between them; related adds a little on top for its title.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  content: { gap: spacing.m, padding: spacing.m },
  dailyHeader: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
  dailyTitle: { flex: 1 },
  related: { marginTop: spacing.s },
}));
