/*
 * Shows what the micronutrients did to the score, a cell for each contributor with its impact over
 * its label. Unlike the macronutrient cells, these give no amounts.
 */
import { getAttributeContributors } from '@/data/zones/scoreContributors';
import { ScoreInputType } from '@/data/zones/ScoreInputType';
import type { UiZone } from '@/data/zones/UiZone';
import { Caption2 } from '@/design-system/typography/Caption2';

import { BonusPage, ContributorCell } from './BonusPage';

/** How the quality of the foods moved the score. */
export function MealReviewMicronutrientBonus({ zone: { stats } }: { zone: UiZone }) {
  // The pager leaves the page out on the same condition; here the check also gives bonus a
  // definite number. A score of 0 passes.
  if (stats.attributesScore === undefined) return null;
  return (
    <BonusPage
      bonus={stats.attributesScore}
      buttonId="mealReview.micronutrientBonus"
      scoreInput={ScoreInputType.ATTRIBUTE_DETAILS}
      title="Score contributors - Micronutrients">
      {getAttributeContributors(stats).map(({ impact, label }) => (
        <ContributorCell impact={impact} key={label}>
          <Caption2 color="secondary" maxFontSizeMultiplier={1.2} style={{ textAlign: 'center' }}>
            {label}
          </Caption2>
        </ContributorCell>
      ))}
    </BonusPage>
  );
}
