/*
 * Draws the card for a challenge that has not begun: an icon with the start date in a headline,
 * then a fixed line of advice. Both dates come in as props and go to the formatter together, so
 * the component reads no clock and the wording follows whatever day the caller passes as today.
 */
import { View } from 'react-native';

import { createProgramCardStyles } from '@/components/programs/createProgramCardStyles';
import { formatChallengeStart } from '@/data/challenges/challengeTexts';
import { Card } from '@/design-system/cards/Card';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Headline } from '@/design-system/typography/Headline';

/** Both "yyyy-MM-dd". */
export function UpcomingSummary({ startDate, today }: { startDate: string; today: string }) {
  const theme = useTheme();
  // The local card style comes after the shared one in the style array, so its gap and padding win
  // where both set them.
  const styles = createStyles(theme);
  return (
    <Card glass={theme.dark} style={[createProgramCardStyles(theme).card, styles.card]}>
      <View style={styles.row}>
        <TideraCommunityIcon color="accentTint" name="calendar-clock" />
        <Headline
          style={styles.text}>{`Starts ${formatChallengeStart(startDate, today, 'EEEE, MMM d')}`}</Headline>
      </View>
      <Body color="secondary">
        You're enrolled and ready to go! Prepare by reviewing the daily requirements.
      </Body>
    </Card>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  card: { gap: spacing.s, padding: spacing.m },
  row: { alignItems: 'center', flexDirection: 'row', gap: spacing.s },
  text: { flex: 1 },
}));
