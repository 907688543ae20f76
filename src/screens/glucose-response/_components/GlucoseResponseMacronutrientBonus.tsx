/*
 * Shows what the macronutrients did to the score: a cell for each contributor, with its impact
 * above and its grams below.
 */
import { getMacroContributors } from '@/data/zones/scoreContributors';
import { ScoreInputType } from '@/data/zones/ScoreInputType';
import type { UiZone } from '@/data/zones/UiZone';
import { Caption2 } from '@/design-system/typography/Caption2';

import { BonusPage, ContributorCell } from './BonusPage';

/**
 * Rounds to whole grams, 12.4 to 12. Only an absent amount becomes a dash, so "0 g" means a known
 * zero.
 */
const gramsText = (grams?: number) => (grams === undefined ? '-' : Math.round(grams));

/** How the nutrients of what was eaten moved the score. */
export function GlucoseResponseMacronutrientBonus({ zone: { stats } }: { zone: UiZone }) {
  // A score of 0 is a result and keeps its page. The check also narrows the type for bonus.
  if (stats.macrosScore === undefined) return null;
  return (
    <BonusPage
      bonus={stats.macrosScore}
      buttonId="glucoseResponse.macronutrientBonus"
      scoreInput={ScoreInputType.MACROS_DETAILS}
      title="Score contributors - Macronutrients">
      {getMacroContributors(stats).map(({ grams, impact, label }) => (
        <ContributorCell impact={impact} key={label}>
          <Caption2
            maxFontSizeMultiplier={1.2}
            style={{ textAlign: 'center' }}>{`${gramsText(grams)} g ${label.toLowerCase()}`}</Caption2>
        </ContributorCell>
      ))}
    </BonusPage>
  );
}
