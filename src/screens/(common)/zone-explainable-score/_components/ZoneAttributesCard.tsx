/*
 * Draws the attributes' part of a score as a slider for the total and a grid with one cell per
 * contributor. Total and contributors both come from the zone's stats, and a press on the card
 * leads to the page on attributes.
 */
import { View } from 'react-native';

import { BonusSlider } from '@/components/zones/BonusSlider';
import { ImpactTriangle } from '@/components/zones/ImpactTriangle';
import { getAttributeContributors, type ScoreContributor } from '@/data/zones/scoreContributors';
import { ScoreInputType } from '@/data/zones/ScoreInputType';
import type { UiZone } from '@/data/zones/UiZone';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';

import { ContributorGrid } from './ContributorGrid';
import { ScoreCard } from './ScoreCard';

/** How the quality of the foods moved the score. */
export function ZoneAttributesCard({ zone: { stats } }: { zone: UiZone }) {
  // Only a missing score hides the card. A score of 0 is a result and still gets its slider.
  if (stats.attributesScore === undefined) return null;
  return (
    <ScoreCard
      buttonId="ZoneAttributesCard.MoreDetailsButton"
      cardId="zone explainable score - attributes"
      label="More details"
      scoreInput={ScoreInputType.ATTRIBUTE_DETAILS}
      title="Attributes">
      <BonusSlider barHeight={20} bonus={stats.attributesScore} />
      <ContributorGrid>
        {getAttributeContributors(stats).map((contributor) => (
          <AttributesValue key={contributor.label} {...contributor} />
        ))}
      </ContributorGrid>
    </ScoreCard>
  );
}

/**
 * An impact of 0 shows as a dash, while 0.3 shows as it is. The cell is one element for a screen
 * reader, so figure and label are read together.
 */
function AttributesValue({ impact, label }: ScoreContributor) {
  const styles = createStyles(useTheme());
  return (
    <View accessible style={styles.cell}>
      <Callout maxFontSizeMultiplier={1.2}>{impact || '-'}</Callout>
      <ImpactTriangle height={12} impact={impact} width={20} />
      <Footnote color="secondary" maxFontSizeMultiplier={1.2} style={styles.label}>
        {label}
      </Footnote>
    </View>
  );
}

/**
 * Three cells of 33% take 99% of the row, so they fit without wrapping.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  cell: { alignItems: 'center', gap: spacing.xs, marginTop: spacing.s, width: '33%' },
  label: { textAlign: 'center' },
}));
