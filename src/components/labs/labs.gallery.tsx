/*
 * Shows the lab and health score components side by side with fixed sample data, so their looks
 * can be compared without an account or a server. The samples are plain renders: presses lead
 * nowhere, and just the theme comes from outside.
 */
import { getScoreColor } from '@/components/health-score/getScoreColor';
import { GradeDistributionBar } from '@/components/health-score/GradeDistributionBar';
import { ScoreRing } from '@/components/health-score/ScoreRing';
import { TrendIndicator } from '@/components/health-score/TrendIndicator';
import { Sample } from '@/design-system/gallery/Sample';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraText } from '@/design-system/typography/TideraText';

import { BiomarkerStatusBadge } from './BiomarkerStatusBadge';
import { LabResultsSummaryCard } from './LabResultsSummaryCard';
import { LabStatusPill } from './LabStatusPill';
import { ProportionalBar } from './ProportionalBar';

/**
 * The parts add up to the total, 8 + 3 + 1 = 12, as the card does not check this. The pills in the
 * first sample repeat the 8 and the 3 by hand, so change them together. The sample of a visit in
 * progress also fits: 12 received and 8 pending make 20 expected.
 */
const COUNTS = { totalBiomarkers: 12, inRangeCount: 8, outOfRangeCount: 3, noRangeCount: 1 };
/**
 * One score per letter, used for both the ring and its colour. The letter is given, not worked out
 * from the score, so a pair must be kept in step by hand. The trend samples use 84 again, the
 * score of the B here.
 */
const GRADES: [grade: string, score: number][] = [
  ['A', 95],
  ['B', 84],
  ['C', 71],
  ['D', 55],
  ['F', 20],
];
/**
 * One handler that does nothing, shared by the samples that need to be pressable.
 */
const press = () => {};

export function LabsGallery() {
  const theme = useTheme();
  return (
    <>
      <Sample name="lab results: in range, out of range, without a range">
        <ProportionalBar {...COUNTS} />
        <LabStatusPill count={8} onPress={press} status="inRange" />
        <LabStatusPill count={3} onPress={press} status="outOfRange" />
      </Sample>
      <Sample name="badges" row>
        {(['small', 'medium', 'large'] as const).map((size) => (
          <BiomarkerStatusBadge isInRange key={size} size={size} />
        ))}
        <BiomarkerStatusBadge isInRange={false} />
      </Sample>
      <Sample name="a visit whose results are still arriving">
        <LabResultsSummaryCard
          {...COUNTS}
          onCardPress={press}
          resultsProgress={{ receivedCount: 12, expectedCount: 20, pendingCount: 8 }}
          showChevron
        />
      </Sample>
      <Sample name="health scores" row>
        {GRADES.map(([grade, score]) => (
          <ScoreRing color={getScoreColor(score, theme)} key={grade} score={score} size={48} strokeWidth={3}>
            <TideraText color={getScoreColor(score, theme)} fontWeight="700">
              {grade}
            </TideraText>
          </ScoreRing>
        ))}
      </Sample>
      <Sample name="grades, and how one has changed">
        <GradeDistributionBar gradeCounts={{ A: 5, B: 4, C: 2, D: 1, F: 1 }} />
        {(['improved', 'declined', 'unchanged'] as const).map((gradeTrend) => (
          <TrendIndicator
            currentLetterGrade="B"
            currentScoreColor={getScoreColor(84, theme)}
            key={gradeTrend}
            trend={{ gradeTrend, previousGrade: 'C' }}
          />
        ))}
      </Sample>
    </>
  );
}
