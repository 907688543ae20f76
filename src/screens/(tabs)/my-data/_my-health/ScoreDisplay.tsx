/*
 * Shows the overall grade in a ring, with its label, trend and the biomarkers behind it at the
 * side. The overall record supplies the letter, label and score, while the counts and the
 * distribution bar are both derived from the scores of the health areas. The age of the visit
 * decides whether a note about old results appears. The only state that changes is whether the
 * explanation of the distribution is open, which the help button and the modal share.
 */
import { differenceInMonths } from 'date-fns/differenceInMonths';
import { useState } from 'react';
import { View } from 'react-native';

import { getScoreColor } from '@/components/health-score/getScoreColor';
import { GradeDistributionBar } from '@/components/health-score/GradeDistributionBar';
import { GradeDistributionExplanationModal } from '@/components/health-score/GradeDistributionExplanationModal';
import { ScoreRing } from '@/components/health-score/ScoreRing';
import { TrendIndicator } from '@/components/health-score/TrendIndicator';
import { calculateBiomarkerCounts, calculateOverallGradeCounts } from '@/data/health-score/biomarkerScores';
import { HEALTH_SCORE_CONSTANTS } from '@/data/health-score/healthScoreConstants';
import type {
  HealthScoreTrend,
  LabOverallScore,
  LabResultsScore,
} from '@/data/health-score/healthScoreRecords';
import { describeBiomarkerCounts, toTitleCase } from '@/data/health-score/scoreTexts';
import { HelpButton } from '@/design-system/buttons/HelpButton';
import { ChevronIcon } from '@/design-system/icons/ChevronIcon';
import { ControlFace } from '@/design-system/press/ControlFace';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';
import { Title2 } from '@/design-system/typography/Title2';
import { formatNaturalTimeAgo } from '@/lib/dateHelper/dateTexts';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

interface ScoreDisplayProps {
  labScore: LabResultsScore;
  overall: LabOverallScore;
  /**
   * Null leaves out the indicator beside the label.
   */
  trend: HealthScoreTrend | null;
}

const { STALE_RESULTS_WARNING_MONTHS } = HEALTH_SCORE_CONSTANTS;

/** The grade in its ring, beside what it rests on. */
export function ScoreDisplay({
  labScore: { healthAreaScores, visitTimestamp },
  overall: { label, letterGrade, score },
  trend,
}: ScoreDisplayProps) {
  // One colour, taken from the score, is used for the ring, the letter and the trend indicator.
  const theme = useTheme();
  const styles = createStyles(theme);
  const [isExplained, setIsExplained] = useState(false);
  const color = getScoreColor(score, theme);
  const counts = calculateBiomarkerCounts(healthAreaScores);
  // Date.now is passed as a function, so React calls it for the first render and then keeps the
  // result. Later renders compare with the same moment, and rendering does not depend on a moving
  // clock.
  const [now] = useState(Date.now);
  // Without a timestamp the results never count as old, so the note below can rely on having one
  // to write about. Only full months count: from 15 January to 14 April there are two, and the
  // third is complete on 15 April. A visit exactly at the limit already counts as old.
  const isOld = !!visitTimestamp && differenceInMonths(now, visitTimestamp) >= STALE_RESULTS_WARNING_MONTHS;

  // Opening is reported as an event, closing is not.
  const explain = () => {
    posthogCapture('Health Score - Grade Distribution Help Pressed');
    setIsExplained(true);
  };
  // The letter does not grow with the system's font size, because the ring around it has a fixed
  // size of 64. The line of counts is left out when there are no biomarkers, while the
  // distribution bar is drawn in any case.
  return (
    <View style={styles.row}>
      <ControlFace>
        <ScoreRing color={color} score={score} size={64} strokeWidth={3}>
          <Title2 color={color} maxFontSizeMultiplier={1}>
            {letterGrade}
          </Title2>
        </ScoreRing>
      </ControlFace>
      <View style={styles.details}>
        <View style={styles.label}>
          <Headline>{toTitleCase(label)}</Headline>
          {trend && (
            <TrendIndicator
              currentLetterGrade={letterGrade}
              currentScoreColor={color}
              fontSize={14}
              trend={trend}
            />
          )}
        </View>
        {isOld && (
          <Footnote color="tertiary">Based on results from {formatNaturalTimeAgo(visitTimestamp)}</Footnote>
        )}
        {counts.totalBiomarkersCount > 0 && (
          <Footnote color="secondary">
            {describeBiomarkerCounts(counts.totalBiomarkersCount, counts.priorityBiomarkersCount)}
          </Footnote>
        )}
        <View style={styles.grades}>
          <GradeDistributionBar
            gradeCounts={calculateOverallGradeCounts(healthAreaScores)}
            height={8}
            style={styles.bar}
          />
          <HelpButton
            buttonId="myHealthCard.gradeDistributionHelp"
            iconProps={{ color: 'tertiary', size: 16 }}
            onPress={explain}
          />
        </View>
      </View>
      <ChevronIcon color="tertiary" size={20} />
      <GradeDistributionExplanationModal isVisible={isExplained} onClose={() => setIsExplained(false)} />
    </View>
  );
}

/**
 * Label and trend may wrap onto two lines when the text is large. The details and the bar take the
 * room that is left, which keeps the chevron and the help button at the right edge.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.m, padding: spacing.m },
  details: { flex: 1, gap: spacing.xxs },
  label: { alignItems: 'baseline', columnGap: spacing.s, flexDirection: 'row', flexWrap: 'wrap' },
  grades: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
  bar: { flex: 1 },
}));
