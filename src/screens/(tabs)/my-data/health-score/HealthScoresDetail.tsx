/*
 * Shows the latest health score in a scrolling screen under a transparent header. The outer
 * component loads the scores, sets up the header and owns the explanation sheet, and Loaded
 * decides between waiting, failure and content. Score is a component of its own, so its hooks for
 * trends and scrolling run only once there is a score to give them. The scroll view's ref is made
 * outside and handed down, which lets a press on an area inside Score move the whole screen.
 */
import { useMemo, useRef, useState } from 'react';
import { type ScrollView, View } from 'react-native';

import { NoLabResults } from '@/components/labs/NoLabResults';
import { Layout } from '@/constants/Layout';
import { separatePriorityAreas } from '@/data/health-score/healthAreas';
import { HEALTH_SCORE_CONSTANTS } from '@/data/health-score/healthScoreConstants';
import type { LabHealthCategoryScore, LabResultsScore } from '@/data/health-score/healthScoreRecords';
import { useHealthScoreDetailTrends } from '@/data/health-score/useHealthScoreDetailTrends';
import { useLatestHealthScores } from '@/data/health-score/useLatestHealthScores';
import { HelpButton } from '@/design-system/buttons/HelpButton';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { useTransparentHeader } from '@/design-system/headers/useTransparentHeader';
import { Loaded } from '@/design-system/layout/Loaded';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { usePullToRefresh } from '@/design-system/layout/usePullToRefresh';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Title3 } from '@/design-system/typography/Title3';

import { ContributingAreas } from './_components/ContributingAreas';
import { HealthAreaSection } from './_components/HealthAreaSection';
import { HealthScoreExplanation } from './_components/HealthScoreExplanation';
import { OldResultsCallout } from './_components/OldResultsCallout';
import { OverallHealthScore } from './_components/OverallHealthScore';
import { isVisitDismissed } from './_data/dismissedVisits';
import { useHealthScoreScroll } from './_data/useHealthScoreScroll';

/** The health score of the latest lab visit, area by area. */
export function HealthScoresDetail() {
  const styles = createStyles(useTheme());
  const { headerHeight, headerOptions, ScrollFadeGradient, scrollViewProps } = useTransparentHeader();
  const [isExplaining, setIsExplaining] = useState(false);
  // Without the memo each render would build a new options object and a new headerRight, and the
  // header hook would be given changed options each time. The state setter keeps its identity in
  // React, so it need not be listed as a dependency.
  const header = useMemo(
    () => ({
      ...headerOptions,
      headerRight: () => (
        <HelpButton
          accessibilityLabel="About the health score"
          buttonId="health-scores.explanation"
          onPress={() => setIsExplaining(true)}
        />
      ),
    }),
    [headerOptions],
  );
  useNewScreenHeaderStyle('My Health', header);
  const scrollView = useRef<ScrollView>(null);
  // A load can succeed without a score, which leads to NoLabResults and not to the failure message
  // with its retry button. The same refetch serves both that button and the pull to refresh.
  const { currentScore, previousScore, isLoading, isLoadingError, refetch } = useLatestHealthScores();
  const refreshControl = usePullToRefresh(refetch);
  return (
    <>
      <ScrollFadeGradient />
      <TideraScrollView
        {...scrollViewProps}
        contentContainerStyle={[styles.content, { paddingTop: headerHeight }]}
        ref={scrollView}
        refreshControl={refreshControl}>
        <Loaded
          buttonId="health-scores.retry"
          failure="Your health score could not be loaded"
          of={{
            data: currentScore,
            isPending: isLoading,
            isLoadingError,
            refetch,
          }}>
          {(score) =>
            score ? (
              <Score
                currentScore={score}
                headerHeight={headerHeight}
                previousScore={previousScore}
                scrollView={scrollView}
              />
            ) : (
              <NoLabResults />
            )
          }
        </Loaded>
      </TideraScrollView>
      <HealthScoreExplanation isVisible={isExplaining} onClose={() => setIsExplaining(false)} />
    </>
  );
}

interface ScoreProps {
  currentScore: LabResultsScore;
  previousScore?: LabResultsScore | null;
  scrollView: React.RefObject<ScrollView | null>;
  headerHeight: number;
}

/**
 * A month counts as 30 days, or 2,592,000,000 milliseconds, so a threshold of 2 months would mean
 * 60 days and not two calendar months. Results exactly as old as the threshold already count as
 * old. The timestamp has to be in milliseconds to match Date.now().
 */
const MONTH_MS = 30 * 86_400_000;
const isOld = (visitTimestamp: number) =>
  Date.now() - visitTimestamp >= HEALTH_SCORE_CONSTANTS.OLD_RESULTS_THRESHOLD_MONTHS * MONTH_MS;

function Score({ currentScore, previousScore, scrollView, headerHeight }: ScoreProps) {
  const styles = createStyles(useTheme());
  const { overallTrend, healthAreaTrends, biomarkerTrends } = useHealthScoreDetailTrends({
    currentScore,
    previousScore,
  });
  // React Native measures a layout against the parent view. An area's place inside the list is
  // therefore not enough to scroll to it, and the list reports its own layout too. The header's
  // height goes along because the header lies over the top of the scroll view.
  const { expanded, toggleArea, scrollToArea, onListLayout, onAreaLayout } = useHealthScoreScroll(
    scrollView,
    headerHeight,
  );
  const { overallScore, healthAreaScores, visitTimestamp } = currentScore;
  // The value is thrown away on purpose: whether a visit was dismissed is asked of
  // isVisitDismissed. Setting the state only causes a render in which that question is put again
  // and the callout can go.
  const [, setHasDismissed] = useState(false);
  // Without an overall score there are no top priorities to pass on. When no area comes back as a
  // priority, both headings are left out and the areas stand in one plain list.
  const { priorityAreas, otherAreas } = separatePriorityAreas(healthAreaScores, overallScore?.topPriorities);
  // Both groups are drawn by this one function. The area's own key serves as the React key, as the
  // index into the trends and as the entry in the expanded set, so it must be unique among the
  // scores.
  const renderArea = (area: LabHealthCategoryScore) => (
    <HealthAreaSection
      area={area}
      areaTrend={healthAreaTrends[area.area]}
      biomarkerTrends={biomarkerTrends}
      isExpanded={expanded.has(area.area)}
      key={area.area}
      onLayout={onAreaLayout}
      onToggle={toggleArea}
    />
  );
  return (
    <>
      {!!visitTimestamp && isOld(visitTimestamp) && !isVisitDismissed(visitTimestamp) && (
        <OldResultsCallout onDismiss={() => setHasDismissed(true)} visitTimestamp={visitTimestamp} />
      )}
      <OverallHealthScore
        labResultsScore={currentScore}
        onAreaPress={scrollToArea}
        overallTrend={overallTrend}
      />
      <ContributingAreas labResultsScore={currentScore} onAreaPress={scrollToArea} />
      <View onLayout={onListLayout} style={styles.areas}>
        {priorityAreas.length > 0 && <Title3 accessibilityRole="header">Work on first</Title3>}
        {priorityAreas.map(renderArea)}
        {priorityAreas.length > 0 && otherAreas.length > 0 && (
          <Title3 accessibilityRole="header">Other areas</Title3>
        )}
        {otherAreas.map(renderArea)}
      </View>
    </>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  content: { gap: spacing.l, paddingBottom: spacing.l, paddingHorizontal: Layout.padding.screenHorizontal },
  areas: { gap: spacing.sm },
}));
