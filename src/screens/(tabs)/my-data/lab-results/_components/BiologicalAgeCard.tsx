/*
 * Shows the member's biological age as a whole number, with a sentence comparing it to the
 * chronological age. Pressing the card reports the press and opens a guide in the browser. The
 * sentence works on the unrounded ages, so the big number and the comparison can differ slightly:
 * 41.6 is shown as 42, yet counts as 0.4 years younger than 42.
 */
import { View } from 'react-native';

import { openBlogInBrowser } from '@/components/blog/openBlogInBrowser';
import { RaisedCard } from '@/design-system/cards/RaisedCard';
import { ChevronIcon } from '@/design-system/icons/ChevronIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraText } from '@/design-system/typography/TideraText';
import { Title3 } from '@/design-system/typography/Title3';
import { formatNumber } from '@/lib/formatNumber';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

/** In years. */
interface Ages {
  biologicalAge: number;
  chronologicalAge: number;
}

/** Below it the two ages would show the same. */
const SMALLEST_DIFFERENCE = 0.05;

/**
 * Gives the end of the sentence that starts with "Your biological age". Ages of 41.2 and 45 differ
 * by 3.8, which reads as younger, while 42 and 41.96 differ by less than 0.05 and read as a match.
 */
function compareAges({ biologicalAge, chronologicalAge }: Ages): string {
  // Positive when the biological age is the lower one. The sign picks the word, and the size is
  // printed without it.
  const difference = chronologicalAge - biologicalAge;
  if (Math.abs(difference) < SMALLEST_DIFFERENCE) return 'matches your chronological age';
  const direction = difference > 0 ? 'younger' : 'older';
  return `is ${formatNumber(Math.abs(difference), 1, 1)} years ${direction} than your chronological age`;
}

export function BiologicalAgeCard(ages: Ages) {
  const styles = createStyles(useTheme());
  // The press is reported first, and opening the browser is not waited for.
  const openGuide = () => {
    posthogCapture('Lab Results - Biological Age Guide Opened');
    void openBlogInBrowser('guide_to_biological_age');
  };
  return (
    <RaisedCard cardId="labResults.biologicalAge" onPress={openGuide} style={styles.card}>
      <View style={styles.header}>
        <Title3>Biological Age</Title3>
        <ChevronIcon color="tertiary" />
      </View>
      <View style={styles.age}>
        <TideraText color="interactive" fontSize={56} fontWeight="600" style={styles.number}>
          {Math.round(ages.biologicalAge)}
        </TideraText>
        <TideraText color="secondary" fontSize={18} fontWeight="500">
          Years
        </TideraText>
      </View>
      <TideraText color="secondary" style={styles.comparison}>
        Your biological age {compareAges(ages)}
      </TideraText>
    </RaisedCard>
  );
}

/**
 * The line height of 60 leaves a little room around the number, whose font size is 56.
 */
const createStyles = stylesFromTheme(({ borderRadii, spacing }) => ({
  card: { borderRadius: borderRadii.lgxl, gap: spacing.xs, padding: spacing.m },
  header: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  age: { alignItems: 'baseline', flexDirection: 'row', gap: spacing.s },
  number: { lineHeight: 60 },
  comparison: { lineHeight: 20 },
}));
