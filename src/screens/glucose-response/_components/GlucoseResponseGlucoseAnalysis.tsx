/*
 * Lists the glucose side of the score, a row with a bar for each contributor.
 * getGlucoseContributors turns the zone's stats into pairs of input and score, and each pair
 * becomes a card that opens the explanation of its input when pressed.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';

import { ScoreBar } from '@/components/zones/ScoreBar';
import { getScoreFigure } from '@/data/zones/getScoreFigure';
import { getGlucoseContributors } from '@/data/zones/scoreContributors';
import type { ScoreInputType } from '@/data/zones/ScoreInputType';
import type { UiZone } from '@/data/zones/UiZone';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';

import { ContributorsTitle } from './ContributorsTitle';

/** How steep, how high and how long the response was. */
export const GlucoseResponseGlucoseAnalysis = ({ zone }: { zone: UiZone }) => (
  <>
    <ContributorsTitle>Score contributors - Glucose</ContributorsTitle>
    {getGlucoseContributors(zone.stats).map(([input, score]) => (
      <ZoneStatCard key={input} score={score} statTextDescription={input} />
    ))}
  </>
);

interface ZoneStatCardProps {
  score?: number;
  /**
   * One value does four jobs: the visible text, the spoken label, the end of the button's id and
   * the route param. A change to its wording reaches all of them.
   */
  statTextDescription: ScoreInputType;
}

function ZoneStatCard({ score, statTextDescription: title }: ZoneStatCardProps) {
  const styles = createStyles(useTheme());
  const navigation = useNavigation();
  // Only an absent score hides the row; a score of 0 keeps it. The check follows the hooks, whose
  // order must be the same on each render.
  if (score === undefined) return null;
  // The spoken label puts the bar into words: where getScoreFigure gives 7, it ends in "7 of 10".
  return (
    <OpacityButton
      accessibilityHint="Explains it"
      accessibilityLabel={`${title}, ${getScoreFigure(score)} of 10`}
      buttonId={`mealReview.zoneStat.${title}`}
      onPress={() => navigation.navigate('ZoneStatsShowDetails', { scoreInput: title })}
      style={styles.row}>
      <View style={styles.stat}>
        <Footnote color="secondary" maxFontSizeMultiplier={1.1}>
          {title}
        </Footnote>
        <ScoreBar height={8} score={score} style={styles.track} />
      </View>
      <TideraIcon color="secondary" name="chevron-right" size={20} />
    </OpacityButton>
  );
}

/**
 * The text and the bar take the width that the chevron leaves, so the bars of all rows are equally
 * long and can be compared.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  row: {
    alignItems: 'center',
    borderColor: colors.glassDivider,
    borderBottomWidth: 0.5,
    flexDirection: 'row',
    gap: spacing.sm,
    minHeight: 56,
  },
  stat: { flex: 1, gap: spacing.xs },
  track: { backgroundColor: colors.background.quaternary },
}));
