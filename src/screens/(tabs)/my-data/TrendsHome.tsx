/*
 * Builds the searchable overview of the member's data. Summaries for the chosen duration are
 * joined with today's targets and progress into metric data, from which the sections are made; the
 * search then narrows them to what the list draws. Loading and failure appear in the footer of the
 * list, and a search without matches in its empty state. The screen also tells the assistant what
 * is on view and marks recommendations as viewed on focus.
 */
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

import { Layout } from '@/constants/Layout';
import { useShowAssistant } from '@/data/assistant/useShowAssistant';
import { useHabitProgressForDay } from '@/data/habit-targets/habitHistoryHooks';
import { useHabits } from '@/data/habit-targets/useHabits';
import { useRecommendationsNotification } from '@/data/recommendations/useRecommendationsNotification';
import { useTrendsSelectedDuration } from '@/data/trends/useTrendsSelectedDuration';
import { SearchInput } from '@/design-system/inputs/SearchInput';
import { LoadFailure } from '@/design-system/layout/LoadFailure';
import { TideraSectionList } from '@/design-system/lists/TideraSectionList';
import { useRowSteps } from '@/design-system/lists/useRowSteps';
import { useStickyHeaderBlur } from '@/design-system/lists/useStickyHeaderBlur';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { LargeTitle } from '@/design-system/typography/LargeTitle';
import { useTodaysDateStr } from '@/lib/hooks/useTodaysDateStr';
import { SampledViewProfiler } from '@/lib/instrumentation/SampledViewProfiler';
import { PINNED_HEADERS_MAKE_WAY } from '@/platform/pinnedHeaders';

import { EmptySearchState } from './_components/EmptySearchState';
import { HealthDataImportConnectBanner } from './_components/HealthDataImportConnectBanner';
import { MetricCardsSkeleton } from './_components/MetricCardsSkeleton';
import { MyDataRowContent } from './_components/MyDataRowContent';
import { MyDataSectionHeader } from './_components/MyDataSectionHeader';
import { MyDataSectionHeaderWithDurationPicker } from './_components/MyDataSectionHeaderWithDurationPicker';
import { useFilteredSections } from './_data/useFilteredSections';
import { useMetricsData } from './_data/useMetricsData';
import { useMyDataNavigation } from './_data/useMyDataNavigation';
import { type MyDataRow, type MyDataSection, useMyDataSections } from './_data/useMyDataSections';
import { useMyDataSummaries } from './_data/useMyDataSummaries';
import { useSearchedData } from './_data/useSearchedData';

/**
 * One shared array: a new one on each render would look like changed progress to whatever compares
 * it by identity.
 */
const NO_ATTAINMENTS: { metric: string }[] = [];
const FIRST_ROWS = 15;

/**
 * Type and title together, so that two sections of the same type stay apart by their titles.
 */
const keyOfSection = ({ title, type }: MyDataSection) => `${type}-${title}`;
/**
 * The key follows the position. When a search removes a row, a later one of the same type can take
 * over its key, so state kept inside a row belongs to the place and not to the metric.
 */
const keyOfRow = ({ type }: MyDataRow, index: number) => `${type}-${index}`;

/** The first screen of My Data: the member's averages over a period, each leading to its trend. */
export function TrendsHome() {
  const styles = createStyles(useTheme());
  // The same day is used for the targets and for the progress, so the two are compared for one
  // date.
  const today = useTodaysDateStr();
  const [chosenDuration, setDuration] = useTrendsSelectedDuration();
  const [searchQuery, setSearchQuery] = useState('');
  // The duration that comes back here goes to the rows along with the summaries. The pickers use
  // chosenDuration instead, so they respond before new data has arrived.
  const { duration, hadGlucose, hasFailed, hasReadingToday, metricSummaries, refresh } =
    useMyDataSummaries(chosenDuration);
  const { data: targetsForToday } = useHabits({ date: today, includeAll: true });
  const attainments = useHabitProgressForDay(today) ?? NO_ATTAINMENTS;
  const metricsData = useMetricsData({ metricSummaries, targetsForToday, attainments });
  const navigationHandlers = useMyDataNavigation();
  // Made from the complete data, before the search. The query is applied afterwards, so typing
  // does not change what the sections are built from.
  const sections = useMyDataSections({ ...metricsData, targetsForToday, navigationHandlers });
  const searchedData = useSearchedData(metricsData.allMetricData);
  const filteredSections = useFilteredSections(sections, searchQuery, searchedData);
  // Counts rows, not sections: three sections with 3, 5 and 4 rows give 12. The count is taken
  // after the search, so it follows what is really listed.
  const rowSteps = useRowSteps(filteredSections.flatMap(({ data }) => data).length, FIRST_ROWS);
  useShowAssistant({
    screen: 'my-data',
    title: 'My Data Overview',
    data: { hadGlucose, hasRecentGlucose: hasReadingToday, viewType: 'overview' },
  });
  const { markRecommendationsAsViewed } = useRecommendationsNotification();
  // It changes when others come, so that those count as viewed at once.
  useFocusEffect(markRecommendationsAsViewed);
  // keyOfSection tells the hook which section is which. The hook also needs the height or place of
  // the list header, which is why onListHeaderLayout has to stay on the header's outer view.
  const { isSectionSticky, onListHeaderLayout, sectionListProps } = useStickyHeaderBlur(keyOfSection);

  // Keeps its identity while typing in the search, as it depends only on the duration and the
  // styles. Both have to stay in the dependencies, or rows would go on using the old period or
  // theme.
  const renderItem = useCallback(
    ({ item, section }: { item: MyDataRow; section: MyDataSection }) => (
      <View style={styles.row}>
        <MyDataRowContent duration={duration} row={item} sectionType={section.type} />
      </View>
    ),
    [duration, styles],
  );
  // Sections of nutrition and data carry a picker, and both set the one stored duration, so a
  // choice in either applies to both. A header counts as sticky only where PINNED_HEADERS_MAKE_WAY
  // holds, the same constant that turns sticky headers on in the list below.
  const renderSectionHeader = ({ section }: { section: MyDataSection }) => {
    const header = {
      title: section.title,
      rightComponentTitle: section.action.title,
      rightComponentAction: section.action.onPress,
      isSticky: PINNED_HEADERS_MAKE_WAY && isSectionSticky(section),
    };
    return section.type === 'nutrition' || section.type === 'data' ? (
      <MyDataSectionHeaderWithDurationPicker
        {...header}
        duration={chosenDuration}
        setNewDuration={setDuration}
      />
    ) : (
      <MyDataSectionHeader {...header} />
    );
  };

  // The footer is drawn with or without sections, so loading and failure can show beneath those
  // already there. Summaries are asked for first: once there are some, a later failure does not
  // bring up the error.
  return (
    <SampledViewProfiler id="TrendsHome" isViewReady={!!metricSummaries} samplePercentage={30}>
      <SafeAreaView edges={['top']} style={styles.screen} testID="TrendsHome-screen">
        <TideraSectionList
          {...rowSteps}
          {...sectionListProps}
          ItemSeparatorComponent={Gap}
          keyboardDismissMode="on-drag"
          keyboardShouldPersistTaps="handled"
          keyExtractor={keyOfRow}
          ListEmptyComponent={<EmptySearchState searchQuery={searchQuery} />}
          ListFooterComponent={
            metricSummaries ? null : hasFailed ? (
              <LoadFailure failure="Your data could not be loaded" refetch={refresh} />
            ) : (
              <View style={styles.row}>
                <MetricCardsSkeleton />
              </View>
            )
          }
          ListHeaderComponent={
            <View onLayout={onListHeaderLayout} style={styles.header}>
              <LargeTitle accessibilityRole="header" maxFontSizeMultiplier={1}>
                My Data
              </LargeTitle>
              <SearchInput
                accessibilityLabel="Search My Data"
                clearable
                // The hint is longer than most of what is typed, and would be cut on a small phone.
                maxFontSizeMultiplier={searchQuery ? undefined : 1.1}
                onChangeText={setSearchQuery}
                onClear={() => setSearchQuery('')}
                placeholder="Search metrics, labs, nutrition..."
                value={searchQuery}
              />
              <HealthDataImportConnectBanner />
            </View>
          }
          renderItem={renderItem}
          renderSectionFooter={SectionGap}
          renderSectionHeader={renderSectionHeader}
          sections={filteredSections}
          stickySectionHeadersEnabled={PINNED_HEADERS_MAKE_WAY}
        />
      </SafeAreaView>
    </SampledViewProfiler>
  );
}

const Gap = () => <View style={{ height: 12 }} />;
/**
 * Passed as the function that renders the footer of a section, so the list calls it directly
 * instead of mounting it as a component. It should therefore stay free of hooks.
 */
const SectionGap = () => <View style={{ height: 20 }} />;

/**
 * Rows and header take the same side padding from Layout, which keeps the title, the search field
 * and the cards in line.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  screen: { backgroundColor: colors.background.primary, flex: 1 },
  row: { paddingHorizontal: Layout.padding.screenHorizontal },
  header: {
    gap: spacing.sm,
    paddingBottom: spacing.s,
    paddingHorizontal: Layout.padding.screenHorizontal,
    paddingTop: spacing.s,
  },
}));
