/*
 * Draws the card for the overall score, with a ring around the letter grade, the trend, the
 * counts, the grade bar, the confidence and the critical areas. The overall rating and the visit
 * time arrive ready in the props, while counts, confidence, grade shares and critical areas are
 * worked out from the area scores during render. One piece of state says which of two explanations
 * is open. The help buttons set it through a shared function that also reports the press, and
 * closing either modal clears it.
 */
import { memo, useState } from 'react';
import { View } from 'react-native';

import { getScoreColor } from '@/components/health-score/getScoreColor';
import { GradeDistributionBar } from '@/components/health-score/GradeDistributionBar';
import { GradeDistributionExplanationModal } from '@/components/health-score/GradeDistributionExplanationModal';
import { ScoreRing } from '@/components/health-score/ScoreRing';
import { TrendIndicator } from '@/components/health-score/TrendIndicator';
import type { HealthArea } from '@/data/gql/enums';
import {
  calculateBiomarkerCounts,
  calculateOverallConfidence,
  calculateOverallGradeCounts,
} from '@/data/health-score/biomarkerScores';
import { findCriticalAreas } from '@/data/health-score/healthAreas';
import type { HealthScoreTrend, LabResultsScore } from '@/data/health-score/healthScoreRecords';
import { describeBiomarkerCounts, toTitleCase } from '@/data/health-score/scoreTexts';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { RaisedCard } from '@/design-system/cards/RaisedCard';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraText } from '@/design-system/typography/TideraText';
import { Title3 } from '@/design-system/typography/Title3';
import { formatNaturalTimeAgo } from '@/lib/dateHelper/dateTexts';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { ConfidenceExplanationModal } from './ConfidenceExplanationModal';
import { CriticalAreas } from './CriticalAreas';

interface OverallHealthScoreProps {
  labResultsScore: LabResultsScore;
  /**
   * Null leaves the trend indicator out, and the rest of the card stays as it is.
   */
  overallTrend: HealthScoreTrend | null;
  /**
   * Handed on unchanged to the critical areas. The component is memoized and compares props by
   * reference, so a new function from the parent on a render makes the whole card render again.
   */
  onAreaPress: (area: HealthArea) => void;
}

/**
 * Names the two explanations. Each value is matched by the isVisible test of one modal below.
 */
type Explained = 'confidence' | 'grades';

/** The score of the latest lab visit, what it is made of and how it has changed. */
export const OverallHealthScore = memo(function OverallHealthScore({
  labResultsScore: { overallScore, visitTimestamp, healthAreaScores: areas },
  overallTrend,
  onAreaPress,
}: OverallHealthScoreProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  // Undefined means that no explanation is open. Since a single value drives both modals, they
  // can't be visible at the same time.
  const [explained, setExplained] = useState<Explained>();
  // Without an overall score nothing is drawn, not even the modals. The check stands after the
  // hooks because React needs them to run in the same order on each render, and before the
  // destructuring that needs a score.
  if (!overallScore) return null;

  const { label, letterGrade, score } = overallScore;
  // Taken from the numeric score, not from the letter, and shared by the ring, the letter and the
  // trend so that they match.
  const color = getScoreColor(score, theme);
  // Used twice: as the label of the help button and inside the explanation. When it is empty the
  // button is missing, so that explanation can't be opened.
  const confidence = calculateOverallConfidence(areas);
  // A total of 0 hides the line with the counts.
  const { priorityBiomarkersCount, totalBiomarkersCount } = calculateBiomarkerCounts(areas);
  // The event is the middle part of the reported name, so 'Confidence' is sent as "Health Score -
  // Confidence Help Pressed". Changing the argument changes the name under which the presses are
  // counted.
  const explain = (what: Explained, event: string) => {
    posthogCapture(`Health Score - ${event} Help Pressed`);
    setExplained(what);
  };
  // Shared by the bar and the icon beside it, so both report the same event and open the same
  // modal.
  const explainGrades = () => explain('grades', 'Grade Distribution');
  const close = () => setExplained(undefined);
  return (
    <>
      <RaisedCard style={styles.card}>
        <ScoreRing color={color} score={score} size={80} strokeWidth={4}>
          <TideraText color={color} fontSize={32} fontWeight="700">
            {letterGrade}
          </TideraText>
        </ScoreRing>
        <View style={styles.details}>
          <View style={styles.title}>
            <Title3>{toTitleCase(label)}</Title3>
            {overallTrend && (
              <TrendIndicator
                currentLetterGrade={letterGrade}
                currentScoreColor={color}
                fontSize={14}
                trend={overallTrend}
              />
            )}
          </View>
          {!!visitTimestamp && (
            <TideraText color="tertiary" fontSize={12} style={styles.age}>
              Based on results from {formatNaturalTimeAgo(visitTimestamp)}
            </TideraText>
          )}
          {totalBiomarkersCount > 0 && (
            <TideraText color="secondary" fontSize={14}>
              {describeBiomarkerCounts(totalBiomarkersCount, priorityBiomarkersCount)}
            </TideraText>
          )}
          <View style={styles.help}>
            <GradeDistributionBar
              gradeCounts={calculateOverallGradeCounts(areas)}
              onPress={explainGrades}
              style={styles.bar}
            />
            <OpacityButton accessibilityLabel="About the grades" activeOpacity={0.7} onPress={explainGrades}>
              <TideraIcon color="secondary" name="help-outline" size={16} />
            </OpacityButton>
          </View>
          {confidence && (
            <OpacityButton
              activeOpacity={0.7}
              onPress={() => explain('confidence', 'Confidence')}
              style={styles.help}>
              <TideraText color="secondary" fontSize={14} fontWeight="500">
                Confidence: {toTitleCase(confidence)}
              </TideraText>
              <TideraIcon color="secondary" name="help-outline" size={16} />
            </OpacityButton>
          )}
          <CriticalAreas areas={findCriticalAreas(areas)} onAreaPress={onAreaPress} />
        </View>
      </RaisedCard>
      <ConfidenceExplanationModal
        confidence={confidence}
        healthAreaScores={areas ?? []}
        isVisible={explained === 'confidence'}
        onClose={close}
      />
      <GradeDistributionExplanationModal isVisible={explained === 'grades'} onClose={close} />
    </>
  );
});

/**
 * The help style serves two rows, the grade bar with its icon and the confidence button. The flex
 * of details and bar lets them take the width that the ring and the icon leave.
 */
const createStyles = stylesFromTheme(({ borderRadii, spacing }) => ({
  card: {
    alignItems: 'center',
    borderRadius: borderRadii.lgxl,
    flexDirection: 'row',
    gap: spacing.m,
    padding: spacing.m,
  },
  details: { flex: 1, gap: spacing.xs },
  title: { alignItems: 'baseline', columnGap: spacing.s, flexDirection: 'row', flexWrap: 'wrap' },
  age: { fontStyle: 'italic' },
  help: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
  bar: { flex: 1 },
}));
