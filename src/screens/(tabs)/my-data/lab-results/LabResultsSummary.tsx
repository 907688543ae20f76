/*
 * Shows lab results for the chosen visit, or for all visits when none is chosen. The visit id is
 * the shared state: it steers the results and progress queries and goes along to the biomarker
 * list. Results and categories are joined into one summary that feeds the summary card and the
 * category section. Loading or failing results replace the whole screen, whereas failing
 * categories affect just their own section.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { useEffect, useState } from 'react';

import { BiomarkerProgramSuggestion } from '@/components/labs/BiomarkerProgramSuggestion';
import { LabResultsSummaryCard } from '@/components/labs/LabResultsSummaryCard';
import { Layout } from '@/constants/Layout';
import { useGetCategoriesWithBiomarkerKeysForUser } from '@/data/labs/useGetCategoriesWithBiomarkerKeysForUser';
import { useGetLabResultsProgress } from '@/data/labs/useGetLabResultsProgress';
import { useLabsResultsForUser } from '@/data/labs/useLabsResultsForUser';
import { usePriorityProgramSuggestion } from '@/data/labs/useProgramSuggestions';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { useTransparentHeader } from '@/design-system/headers/useTransparentHeader';
import { Loaded } from '@/design-system/layout/Loaded';
import { LoadFailure } from '@/design-system/layout/LoadFailure';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { usePullToRefresh } from '@/design-system/layout/usePullToRefresh';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import type { RouteOf, Routes } from '@/navigation/core/routes';

import { BiologicalAgeCard } from './_components/BiologicalAgeCard';
import { CategoriesSection } from './_components/CategoriesSection';
import { VisitSelector } from './_components/VisitSelector';
import { useBiologicalAge } from './_data/useBiologicalAge';
import { useLabSummary } from './_data/useLabSummary';

/** The results of one lab visit, or of all. */
export function LabResultsSummary() {
  const styles = createStyles(useTheme());
  const { navigate } = useNavigation();
  const openedVisitId = useRoute<RouteOf<'LabResultsSummary'>>().params?.visitId;
  // Undefined stands for all visits. The route gives the first value, and the selector can change
  // it afterwards without touching the route.
  const [visitId, setVisitId] = useState(openedVisitId);
  // The initial state is read on the first render only, so a new visit id in the params of a
  // mounted screen would otherwise be ignored. A choice made in the selector lasts until the param
  // changes.
  useEffect(() => setVisitId(openedVisitId), [openedVisitId]);

  const { headerHeight, headerOptions, ScrollFadeGradient, scrollViewProps } = useTransparentHeader();
  useNewScreenHeaderStyle('Lab Results', headerOptions);

  const results = useLabsResultsForUser(undefined, visitId);
  const categories = useGetCategoriesWithBiomarkerKeysForUser();
  // Progress belongs to a single visit, so the query stays off while all visits are shown.
  const progress = useGetLabResultsProgress(visitId, { enabled: !!visitId });
  const biologicalAge = useBiologicalAge();
  // Both arguments may still be undefined here, and the hook then treats them as empty lists.
  const summary = useLabSummary(results.data, categories.data);
  const { suggestion } = usePriorityProgramSuggestion(results.data);
  // Serves both pull-to-refresh and the retry button. Progress joins in just when a visit is
  // chosen, in step with its enabled flag above.
  const refetch = () =>
    Promise.all([
      results.refetch(),
      categories.refetch(),
      biologicalAge.refetch(),
      ...(visitId ? [progress.refetch()] : []),
    ]);
  const refreshControl = usePullToRefresh(refetch);

  // These early returns must stay below the hooks, or the number of hooks would differ between
  // renders.
  if (results.isLoading) return <LoadingIndicator />;
  // The top margin keeps the message clear of the transparent header, which lies over the content.
  if (results.isError) {
    return (
      <LoadFailure
        buttonId="labResults.retry"
        failure="Unable to load lab results"
        refetch={refetch}
        style={{ marginTop: headerHeight }}
      />
    );
  }

  const { totalBiomarkers, inRangeCount, outOfRangeCount } = summary;
  // Reports the press, then opens the biomarker list. The in-range button, for example, sends "Lab
  // Results - In Range Filter Pressed" and navigates with the filter 'in-range' plus the visit id.
  // The id is written after the spread, so the list covers the same visit as this screen whatever
  // the params hold.
  const showList = (event: string, details: object, params: Routes['BiomarkersList'] = {}) => {
    posthogCapture(`Lab Results - ${event}`, { ...details });
    navigate('BiomarkersList', { ...params, visitId });
  };
  // Passes no params, so the list opens without a filter or category but still with the chosen
  // visit.
  const showAll = () =>
    showList('View All Biomarkers Pressed', { totalBiomarkers, categoriesCount: summary.categories.length });
  return (
    <>
      <ScrollFadeGradient />
      <TideraScrollView
        {...scrollViewProps}
        contentContainerStyle={[styles.content, { paddingTop: headerHeight }]}
        refreshControl={refreshControl}>
        <VisitSelector onVisitChange={setVisitId} selectedVisitId={visitId} />
        <LabResultsSummaryCard
          {...summary}
          isEmpty={totalBiomarkers === 0}
          onCardPress={() => showList('Lab Results Summary Card Pressed', {})}
          onInRangePress={() =>
            showList('In Range Filter Pressed', { inRangeCount, totalBiomarkers }, { filter: 'in-range' })
          }
          onOutOfRangePress={() =>
            showList(
              'Out of Range Filter Pressed',
              { outOfRangeCount, totalBiomarkers },
              { filter: 'out-of-range' },
            )
          }
          resultsProgress={visitId ? progress.data : undefined}
          showChevron
          title="Lab Results"
        />
        {biologicalAge.ages && <BiologicalAgeCard {...biologicalAge.ages} />}
        {suggestion && <BiomarkerProgramSuggestion suggestion={suggestion} />}
        {totalBiomarkers > 0 && (
          <Loaded failure="Your categories could not be loaded" isSmall of={categories}>
            {() => (
              <CategoriesSection
                categories={summary.categories}
                onCategoryPress={({ key: categoryId, name: categoryName, biomarkers }) =>
                  showList(
                    'Category Selected',
                    { categoryKey: categoryId, categoryName, biomarkersInCategory: biomarkers.length },
                    { categoryId, categoryName },
                  )
                }
                onViewAllPress={showAll}
                totalBiomarkers={totalBiomarkers}
              />
            )}
          </Loaded>
        )}
      </TideraScrollView>
    </>
  );
}

/**
 * The top padding is missing here because it depends on the measured header height and is added at
 * render.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  content: { gap: spacing.m, paddingBottom: spacing.l, paddingHorizontal: Layout.padding.screenHorizontal },
}));
