/*
 * Shows a titled group of biomarkers as pressable rows, joining each one with its trend by
 * `biomarkerKey` and handing the pressed biomarker back to the parent.
 */
import { memo } from 'react';
import { View } from 'react-native';

import type { LabBiomarkerScore } from '@/data/health-score/healthScoreRecords';
import type { BiomarkerTrends } from '@/data/health-score/useHealthScoreDetailTrends';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Subhead } from '@/design-system/typography/Subhead';

import { BiomarkerRow } from './BiomarkerRow';

/**
 * The component is memoized with a shallow comparison, so the arrays, the trends and the callback
 * should keep their identity between renders; a fresh inline callback would render all rows again.
 */
interface BiomarkersListProps {
  title: string;
  biomarkers: readonly LabBiomarkerScore[];
  /** Of the whole area. */
  allBiomarkersCount: number;
  /**
   * Looked up by `biomarkerKey`. A biomarker without an entry gets undefined, and its row then
   * shows no trend.
   */
  biomarkerTrends: BiomarkerTrends;
  onBiomarkerPress: (biomarker: LabBiomarkerScore) => void;
}

/** "Priority Biomarkers (3 of 8)", and one row for each. */
export const BiomarkersList = memo(function BiomarkersList({
  title,
  biomarkers,
  allBiomarkersCount,
  biomarkerTrends,
  onBiomarkerPress,
}: BiomarkersListProps) {
  const styles = createStyles(useTheme());
  // An empty group leaves no heading behind. The check stands after the hook, since hooks must run
  // in the same order on each render.
  if (biomarkers.length === 0) return null;
  // The key of a biomarker also serves as the React key, so it must be unique within the list.
  return (
    <View>
      <Subhead accessibilityRole="header" fontWeight="600">
        {title} ({biomarkers.length} of {allBiomarkersCount})
      </Subhead>
      {biomarkers.map((biomarker, index) => (
        <OpacityButton
          activeOpacity={0.7}
          key={biomarker.biomarkerKey}
          onPress={() => onBiomarkerPress(biomarker)}
          style={index > 0 && styles.line}>
          <BiomarkerRow biomarker={biomarker} trend={biomarkerTrends[biomarker.biomarkerKey]} />
        </OpacityButton>
      ))}
    </View>
  );
});

/**
 * Applied from the second row on, so that lines appear between rows but not under the heading.
 */
const createStyles = stylesFromTheme(({ colors }) => ({
  line: { borderTopColor: colors.glassDivider, borderTopWidth: 1 },
}));
