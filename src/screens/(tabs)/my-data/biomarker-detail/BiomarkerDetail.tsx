/*
 * Shows one biomarker, chosen by the route's id: a picker, a historical view and the list of
 * records. Three queries feed it. The biomarker's results and the definitions are merged into one
 * history for the view and the list, while the member's full lab results go to the picker alone.
 * Pulling down and the retry button run the same refetch of all three.
 */
import { useRoute } from '@react-navigation/native';

import { Layout } from '@/constants/Layout';
import { useEnrichedBiomarkerResults } from '@/data/labs/useEnrichedBiomarkerResults';
import { useGetAllBiomarkerDefinitions } from '@/data/labs/useGetAllBiomarkerDefinitions';
import { useGetAllResultsForBiomarker } from '@/data/labs/useGetAllResultsForBiomarker';
import { useLabsResultsForUser } from '@/data/labs/useLabsResultsForUser';
import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { useTransparentHeader } from '@/design-system/headers/useTransparentHeader';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { ScreenNotice } from '@/design-system/layout/ScreenNotice';
import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { usePullToRefresh } from '@/design-system/layout/usePullToRefresh';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import type { RouteOf } from '@/navigation/core/routes';

import { BiomarkerAllRecords } from './_components/BiomarkerAllRecords';
import { BiomarkerHistoricalView } from './_components/BiomarkerHistoricalView';
import { BiomarkerPicker } from './_components/BiomarkerPicker';

/** All that the member has of one biomarker. */
export function BiomarkerDetail() {
  const styles = createStyles(useTheme());
  const { biomarkerId } = useRoute<RouteOf<'BiomarkerDetail'>>().params;
  const { headerHeight, headerOptions, ScrollFadeGradient, scrollViewProps } = useTransparentHeader();
  useNewScreenHeaderStyle('Biomarker Detail', headerOptions);

  const results = useGetAllResultsForBiomarker(biomarkerId);
  const definitions = useGetAllBiomarkerDefinitions();
  const all = useLabsResultsForUser();
  // Called on each render, even while either input is still undefined, because hooks must run in
  // the same order each time.
  const history = useEnrichedBiomarkerResults(results.data, definitions.data);
  // Joined into one promise, so a pull to refresh can wait for all three queries and not just the
  // first to finish.
  const refetch = () => Promise.all([results.refetch(), definitions.refetch(), all.refetch()]);
  const refreshControl = usePullToRefresh(refetch);
  // Has to stay below the last hook. Only the definitions hold back the whole screen; while the
  // results load, the indicator stands under the picker, which is already there.
  if (definitions.isLoading) return <LoadingIndicator />;

  // A failed refetch does not replace the screen as long as earlier data is held. The full lab
  // results are left out, so their failure alone does not bring up the notice.
  const hasFailed = [results, definitions].some(({ data, isError }) => isError && !data);
  // A biomarker whose results are all non-numeric still gets its list of records, but no
  // historical view. That view is keyed by the biomarker's type, so another type mounts it afresh
  // and no local state carries over.
  const { enrichedResults, latestBiomarkerResult: latest, hasAnyNumericData } = history;
  return (
    <>
      <ScrollFadeGradient />
      <TideraScrollView
        {...scrollViewProps}
        contentContainerStyle={[styles.content, { paddingTop: headerHeight }]}
        refreshControl={refreshControl}>
        {hasFailed ? (
          <ScreenNotice
            button={{
              buttonId: 'biomarkerDetail.retry',
              title: 'Try again',
              // The button does not wait for the promise; progress and failure show through the
              // state of the queries.
              onPress: () => void refetch(),
            }}
            message="Please try again."
            title="Failed to load biomarker data"
          />
        ) : (
          <>
            <BiomarkerPicker biomarkerId={biomarkerId} displayName={latest?.displayName} results={all.data} />
            {results.isLoading && <LoadingIndicator />}
            {latest && hasAnyNumericData && (
              <BiomarkerHistoricalView
                biomarker={latest}
                historicalResults={enrichedResults}
                key={latest.type}
              />
            )}
            {latest && <BiomarkerAllRecords historicalResults={enrichedResults} />}
            {!latest && !results.isLoading && (
              <Body color="tertiary" style={styles.notice}>
                Biomarker not found or no data available.
              </Body>
            )}
          </>
        )}
      </TideraScrollView>
    </>
  );
}

/**
 * The top padding is not set here, because the height of the header that lies over the content is
 * known only while rendering.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  content: { paddingBottom: spacing.l, paddingHorizontal: Layout.padding.screenHorizontal },
  notice: { marginTop: spacing.xxl, textAlign: 'center' },
}));
