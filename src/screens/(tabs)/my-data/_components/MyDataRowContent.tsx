/*
 * Chooses the component for one row from the row's type. Metric and macro rows carry their own
 * data and also take the duration. Summary rows share a single type, so the section they stand in
 * decides which card is drawn.
 */
import { type ComponentType, memo } from 'react';

import type { TrendsDuration } from '@/data/trends/trendsDuration';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Subhead } from '@/design-system/typography/Subhead';

import type { MyDataRow, MyDataSection } from '../_data/useMyDataSections';
import { MyHealthCard } from '../_my-health/MyHealthCard';
import { ItemContent } from './ItemContent';
import { LabResultsCard } from './LabResultsCard';
import { NutritionSummary } from './NutritionSummary';
import { RecommendationsSummaryCard } from './RecommendationsSummaryCard';

interface MyDataRowContentProps {
  row: MyDataRow;
  /** The section that it stands in. */
  sectionType: MyDataSection['type'];
  duration: TrendsDuration;
}

/**
 * These cards are rendered without props, so each has to fetch what it shows. A section that is
 * not listed gets no summary card.
 */
const SUMMARY_CARDS: Partial<Record<MyDataSection['type'], ComponentType>> = {
  myHealth: MyHealthCard,
  labResults: LabResultsCard,
  recommendations: RecommendationsSummaryCard,
};

/** One row of My Data, whatever its kind. */
export const MyDataRowContent = memo(function MyDataRowContent({
  duration,
  row,
  sectionType,
}: MyDataRowContentProps) {
  const styles = createStyles(useTheme());
  switch (row.type) {
    case 'metricTrends':
      return <ItemContent duration={duration} item={row} />;
    case 'macros':
      return <NutritionSummary duration={duration} macros={row.macros} />;
    case 'subheader':
      return (
        <Subhead color="secondary" style={styles.subheader}>
          {row.label}
        </Subhead>
      );
    // For example, a summary row in the labResults section becomes the LabResultsCard.
    case 'todayDaySummary': {
      // The capital letter matters: JSX would take a lowercase name for a built-in element and not
      // for this variable.
      const Card = SUMMARY_CARDS[sectionType];
      return Card ? <Card /> : null;
    }
  }
});

const createStyles = stylesFromTheme(({ spacing }) => ({
  subheader: { marginTop: spacing.xs },
}));
