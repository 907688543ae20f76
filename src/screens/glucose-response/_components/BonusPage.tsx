/*
 * Lays out one page of score contributors: a title, a slider for the bonus and a block of cells,
 * all inside one button. The caller supplies the cells as children, built with ContributorCell, so
 * one frame serves both macronutrients and micronutrients. A press on the page opens the details
 * of the input that the caller named.
 */
import { useNavigation } from '@react-navigation/native';
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

import { BonusSlider } from '@/components/zones/BonusSlider';
import { ImpactTriangle } from '@/components/zones/ImpactTriangle';
import type { ScoreInputType } from '@/data/zones/ScoreInputType';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { FootnoteStrong } from '@/design-system/typography/FootnoteStrong';

import { ContributorsTitle } from './ContributorsTitle';

interface BonusPageProps extends PropsWithChildren {
  buttonId: string;
  title: string;
  bonus: number;
  /**
   * Goes unchanged into the route params, so it decides which explanation a press opens.
   */
  scoreInput: ScoreInputType;
}

/** How the foods moved the score, with what moved it. A press explains it. */
export function BonusPage({ buttonId, title, bonus, scoreInput, children }: BonusPageProps) {
  const styles = createStyles(useTheme());
  const navigation = useNavigation();
  return (
    <OpacityButton
      accessibilityHint="Explains it"
      buttonId={buttonId}
      onPress={() => navigation.navigate('ZoneStatsShowDetails', { scoreInput })}>
      <View style={styles.title}>
        <ContributorsTitle>{title}</ContributorsTitle>
        <TideraIcon color="secondary" name="chevron-right" size={20} />
      </View>
      <BonusSlider barHeight={15} bonus={bonus} style={styles.slider} />
      <View style={styles.cells}>{children}</View>
    </OpacityButton>
  );
}

/** The impact of one contributor over what it is. */
export function ContributorCell({ impact, children }: PropsWithChildren<{ impact?: number }>) {
  // An impact of 0 prints a dash just as an absent one does, because the figure falls back on
  // anything falsy. The triangle gets the raw value and can still tell the two apart.
  const styles = createStyles(useTheme());
  return (
    <View accessible style={styles.cell}>
      <View style={styles.impact}>
        <FootnoteStrong color="secondary" maxFontSizeMultiplier={1.2}>
          {impact || '-'}
        </FootnoteStrong>
        <ImpactTriangle height={6} impact={impact} width={10} />
      </View>
      {children}
    </View>
  );
}

/**
 * Three cells of 33% take 99% of a row, so the fourth wraps: five cells make a row of three and a
 * centred row of two. Wider cells would leave room for only two in a row.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  title: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  slider: { marginTop: spacing.m },
  cells: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    marginTop: spacing.m,
    rowGap: spacing.sm,
  },
  cell: { alignItems: 'center', paddingHorizontal: spacing.xxs, width: '33%' },
  impact: { alignItems: 'center', flexDirection: 'row', gap: spacing.xs },
}));
