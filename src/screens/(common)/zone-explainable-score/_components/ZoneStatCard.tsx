/*
 * Shows one glucose score twice in a ScoreCard: as a figure on the button and as a bar below.
 */
import { ScoreBar } from '@/components/zones/ScoreBar';
import { getScoreFigure } from '@/data/zones/getScoreFigure';
import type { ScoreInputType } from '@/data/zones/ScoreInputType';
import { useTheme } from '@/design-system/theme/useTheme';

import { ScoreCard } from './ScoreCard';

interface ZoneStatCardProps {
  /** From 0 to 1, the best. */
  score?: number;
  /**
   * Also the title and a part of both ids, so a new text for it changes these as well.
   */
  statTextDescription: ScoreInputType;
}

/** One part of the glucose response as a figure from 1 to 10. */
export function ZoneStatCard({ score, statTextDescription: title }: ZoneStatCardProps) {
  const { overlay } = useTheme().colors;
  // Hides the card only without a score; 0, the worst, is still shown.
  if (score === undefined) return null;
  return (
    <ScoreCard
      buttonId={`ZoneStatCard.${title}MoreDetailsButton`}
      cardId={`zone explainable score - ${title}`}
      label={String(getScoreFigure(score))}
      scoreInput={title}
      title={title}>
      <ScoreBar height={12} score={score} style={{ backgroundColor: overlay }} />
    </ScoreCard>
  );
}
