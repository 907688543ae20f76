/*
 * Draws the macros' part of a score: a slider for the total, a caption, and a grid where each
 * nutrient has its amount and its impact. Total and contributors come from the zone's stats, and a
 * press on the card leads to the page on macros.
 */
import { View } from 'react-native';

import { BonusSlider } from '@/components/zones/BonusSlider';
import { ImpactTriangle } from '@/components/zones/ImpactTriangle';
import { getMacroContributors, type MacroContributor } from '@/data/zones/scoreContributors';
import { ScoreInputType } from '@/data/zones/ScoreInputType';
import type { UiZone } from '@/data/zones/UiZone';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';
import { Title2 } from '@/design-system/typography/Title2';

import { ContributorGrid } from './ContributorGrid';
import { ScoreCard } from './ScoreCard';

/** How the nutrients of what was eaten moved the score. */
export function ZoneMacrosCard({ zone: { stats } }: { zone: UiZone }) {
  // The hook inside has to run before the return below, as React wants the same hooks in each
  // render, whether or not there is a score.
  const styles = createStyles(useTheme());
  // A score of 0 is not undefined, so it still shows the card.
  if (stats.macrosScore === undefined) return null;
  return (
    <ScoreCard
      buttonId="ZoneMacrosCard.moreDetailsButton"
      cardId="zone explainable score - macros"
      label="More details"
      scoreInput={ScoreInputType.MACROS_DETAILS}
      title="Macros">
      <BonusSlider barHeight={20} bonus={stats.macrosScore} />
      <Callout color="secondary" style={styles.caption}>
        Macros that affected your score
      </Callout>
      <ContributorGrid>
        {getMacroContributors(stats).map((contributor) => (
          <MacroValue key={contributor.label} {...contributor} />
        ))}
      </ContributorGrid>
    </ScoreCard>
  );
}

/**
 * Grams are rounded to whole ones: 12.6 becomes 13g and 0.4 becomes 0g, while an unknown amount
 * shows as "- g". An impact of 0 shows as a dash. The cell is read out as one element, and its
 * text grows to at most 1.2 times its size, so that three cells still fit side by side.
 */
function MacroValue({ grams, impact, label }: MacroContributor) {
  const styles = createStyles(useTheme());
  return (
    <View accessible style={styles.cell}>
      <View style={styles.row}>
        <Title2 maxFontSizeMultiplier={1.2}>{grams === undefined ? '- g' : `${Math.round(grams)}g`}</Title2>
        <View style={styles.impact}>
          <Footnote maxFontSizeMultiplier={1.2}>{impact || '-'}</Footnote>
          <ImpactTriangle height={12} impact={impact} width={20} />
        </View>
      </View>
      <Footnote color="secondary" maxFontSizeMultiplier={1.2}>
        {label}
      </Footnote>
    </View>
  );
}

/**
 * The width of 33% is what puts three cells in a row of ContributorGrid.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  caption: { marginTop: spacing.s, textAlign: 'center' },
  cell: { alignItems: 'center', width: '33%' },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
  impact: { alignItems: 'center', gap: spacing.xxs },
}));
