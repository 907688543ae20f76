/*
 * Explains in a sheet how confident the overall score is, listing the reasons area by area and
 * leaving out the areas that give none.
 */
import { View } from 'react-native';

import { ExplanationSheet } from '@/components/labs/ExplanationSheet';
import type { ScoreConfidence } from '@/data/gql/enums';
import { getHealthAreaLabel } from '@/data/health-score/healthScoreConstants';
import type { LabHealthCategoryScore } from '@/data/health-score/healthScoreRecords';
import { toTitleCase } from '@/data/health-score/scoreTexts';
import { TideraText } from '@/design-system/typography/TideraText';

import { Reasons } from './Reasons';

interface ConfidenceExplanationModalProps {
  isVisible: boolean;
  onClose: () => void;
  /**
   * Null renders nothing at all, even while `isVisible` is true.
   */
  confidence: ScoreConfidence | null;
  healthAreaScores: readonly LabHealthCategoryScore[];
}

export function ConfidenceExplanationModal({
  confidence,
  healthAreaScores,
  ...sheet
}: ConfidenceExplanationModalProps) {
  if (!confidence) return null;
  // Filters and narrows in one step: an area with null or empty reasons yields no entry, so
  // `reasons` is a filled list afterwards. Three areas with two reasons, none and null give one
  // entry. If no entry is left, the sheet shows only the confidence itself, without the sentence
  // that announces reasons.
  const explained = healthAreaScores.flatMap(({ area, confidenceReasons: reasons }) =>
    reasons?.length ? [{ area, reasons }] : [],
  );
  return (
    <ExplanationSheet {...sheet} closeButtonId="confidenceModal.closeButton" title="Score Confidence">
      <TideraText fontWeight="600">Confidence: {toTitleCase(confidence)}</TideraText>
      {explained.length > 0 && (
        <TideraText color="secondary" fontSize={14}>
          Your confidence has been rated {toTitleCase(confidence).toLowerCase()} due to the following reasons:
        </TideraText>
      )}
      {explained.map(({ area, reasons }) => (
        <View key={area}>
          <TideraText fontWeight="600">{getHealthAreaLabel(area)}</TideraText>
          <Reasons reasons={reasons} />
        </View>
      ))}
    </ExplanationSheet>
  );
}
