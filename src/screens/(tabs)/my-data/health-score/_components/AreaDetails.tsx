/*
 * Shows what lies behind one area's score: a note if something is missing, the biomarkers split
 * into those that need work and the healthy ones, and the confidence in the score. Pressing a
 * biomarker in either list records the event and opens its detail screen.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { isBiomarkerHealthy } from '@/data/health-score/biomarkerScores';
import type { LabBiomarkerScore, LabHealthCategoryScore } from '@/data/health-score/healthScoreRecords';
import type { BiomarkerTrends } from '@/data/health-score/useHealthScoreDetailTrends';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { BiomarkersList } from './BiomarkersList';
import { ConfidenceSection } from './ConfidenceSection';
import { IncompleteScore } from './IncompleteScore';

interface AreaDetailsProps {
  area: LabHealthCategoryScore;
  /** Each of them once. */
  biomarkers: readonly LabBiomarkerScore[];
  biomarkerTrends: BiomarkerTrends;
}

export function AreaDetails({ area, biomarkers, biomarkerTrends }: AreaDetailsProps) {
  const styles = createStyles(useTheme());
  const { navigate } = useNavigation();
  // An incomplete area without a message counts as unexplained, so it still gets the general note
  // when it has no biomarkers. With a message, IncompleteScore takes the place of that note, and
  // biomarkers that do exist are listed below it.
  const isExplained = area.incomplete && !!area.incompleteMessage;
  const open = ({ biomarkerKey, biomarkerName }: LabBiomarkerScore) => {
    posthogCapture('Health Score - Biomarker Pressed', { area: area.area, biomarkerKey, biomarkerName });
    navigate('BiomarkerDetail', { biomarkerId: biomarkerKey, biomarkerName });
  };
  // Both lists get the number of all biomarkers, not of their own share. Of 7 biomarkers with 2
  // unhealthy, the lists hold 2 and 5, and each is told 7. One test and its negation make the
  // split, so a biomarker lands in exactly one list.
  const lists = { allBiomarkersCount: biomarkers.length, biomarkerTrends, onBiomarkerPress: open };
  return (
    <View style={styles.details}>
      {isExplained && <IncompleteScore area={area} />}
      {!isExplained && biomarkers.length === 0 && (
        <Callout color="secondary">
          No biomarker breakdown is available for this category in these results. Pull to refresh or check
          back after your lab data has finished processing.
        </Callout>
      )}
      <BiomarkersList
        {...lists}
        biomarkers={biomarkers.filter((biomarker) => !isBiomarkerHealthy(biomarker))}
        title="Priority Biomarkers"
      />
      <BiomarkersList
        {...lists}
        biomarkers={biomarkers.filter(isBiomarkerHealthy)}
        title="Healthy Biomarkers"
      />
      {area.confidence && <ConfidenceSection confidence={area.confidence} reasons={area.confidenceReasons} />}
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  details: { borderTopColor: colors.glassDivider, borderTopWidth: 1, gap: spacing.m, padding: spacing.m },
}));
