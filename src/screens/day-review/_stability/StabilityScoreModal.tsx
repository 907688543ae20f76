/*
 * Shows the long explanation of a stability score in a sheet, with the score in its own colour in
 * the title and a fun fact below. It keeps no state: the parent decides whether it is visible and
 * has to react to closeModal.
 */
import { getColorsForStabilityMetric } from '@/design-system/theme/getColorsForStabilityMetric';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { TideraText } from '@/design-system/typography/TideraText';
import { Title1 } from '@/design-system/typography/Title1';
import { Title3 } from '@/design-system/typography/Title3';

import { MetricExplanationSheet } from '../_components/MetricExplanationSheet';
import { getStabilityScoreEvaluation } from './getStabilityScoreEvaluation';

interface StabilityScoreModalProps {
  isToday: boolean;
  /** 0 for a day without one. */
  score: number;
  modalVisible: boolean;
  closeModal: () => void;
}

export function StabilityScoreModal({ isToday, score, modalVisible, closeModal }: StabilityScoreModalProps) {
  const theme = useTheme();
  // Must get the same score and isToday as the card that opens the sheet, or the two would
  // describe different bands.
  const { longDescription, funFact } = getStabilityScoreEvaluation({ score, isToday });
  // Worked out for 0 as well, but then unused, since the title shows a plain dash instead of a
  // coloured figure.
  const { color } = getColorsForStabilityMetric({ value: score, theme });
  return (
    <MetricExplanationSheet
      isVisible={modalVisible}
      onClose={closeModal}
      title={
        <Title1 accessibilityRole="header">
          Stability Score: {score ? <TideraText style={{ color }}>{score}</TideraText> : '–'}
        </Title1>
      }>
      <Body>{longDescription}</Body>
      <Title3 accessibilityRole="header">Fun Fact</Title3>
      <Body>{funFact}</Body>
    </MetricExplanationSheet>
  );
}
