/*
 * Renders one short coloured line that compares a grade with the one before. The kind of trend
 * selects the arrow, the word and the colour, while the grade and colour of the current score
 * refine that choice. Since memo compares props shallowly, a parent that builds a new trend object
 * on each render makes this render again, too.
 */
import { memo } from 'react';

import { getTrendArrow } from '@/data/health-score/compareScores';
import type { GradeTrend } from '@/data/health-score/healthScoreRecords';
import type { Theme } from '@/design-system/theme/Theme';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraText } from '@/design-system/typography/TideraText';

interface TrendIndicatorProps {
  trend: GradeTrend;
  currentLetterGrade: string;
  currentScoreColor: string;
  fontSize?: number;
}

/** A decline to a grade that is still good looks milder. */
function getTrendColors(currentLetterGrade: string, { colors, dangerouslyUsePaletteColors, dark }: Theme) {
  const { green, orange, yellow } = dangerouslyUsePaletteColors;
  // Looks at the first letter only, in either case and after any spaces: "B+" and " a-" still
  // count as good, "C+" does not.
  const isStillGood = /^\s*[AB]/i.test(currentLetterGrade);
  return dark
    ? { improved: green[300], declined: isStillGood ? yellow[200] : orange[300] }
    : {
        improved: colors.text.interactive,
        declined: isStillGood ? colors.text.warning : colors.text.negative,
      };
}

/** "↗ was C": the grade of the visit before. */
export const TrendIndicator = memo(function TrendIndicator({
  trend: { gradeTrend, previousGrade },
  currentLetterGrade,
  currentScoreColor,
  fontSize = 12,
}: TrendIndicatorProps) {
  const theme = useTheme();
  // The keys have to match the values of gradeTrend. An unchanged grade borrows the colour of the
  // current score, as it is neither a gain nor a loss.
  const color = { ...getTrendColors(currentLetterGrade, theme), unchanged: currentScoreColor }[gradeTrend];
  return (
    <TideraText color={color} fontSize={fontSize} fontWeight="600">
      {getTrendArrow(gradeTrend)} {gradeTrend === 'unchanged' ? 'still' : 'was'} {previousGrade}
    </TideraText>
  );
});
