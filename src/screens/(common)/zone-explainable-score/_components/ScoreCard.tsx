/*
 * Gives the cards for glucose, macros and attributes their common frame: a title, a button beside
 * it and the caller's content below. A press on the card or on the button runs the same function,
 * which opens the details for scoreInput.
 */
import { useNavigation } from '@react-navigation/native';
import type { ReactNode } from 'react';
import { View } from 'react-native';

import type { ScoreInputType } from '@/data/zones/ScoreInputType';
import { InlineButtonWithChevron } from '@/design-system/buttons/InlineButtonWithChevron';
import { RaisedCard } from '@/design-system/cards/RaisedCard';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Headline } from '@/design-system/typography/Headline';

interface ScoreCardProps {
  cardId: string;
  buttonId: string;
  title: string;
  /** On the button that explains more. */
  label: string;
  /**
   * Goes along as the route's parameter, where it picks the page to show.
   */
  scoreInput: ScoreInputType;
  children: ReactNode;
}

/** One input of a score. The card and its button open what explains it. */
export function ScoreCard({ cardId, buttonId, title, label, scoreInput, children }: ScoreCardProps) {
  const styles = createStyles(useTheme());
  const navigation = useNavigation();
  // Without a scoreType the details screen falls back to ScoreType.ZONE.
  const explain = () => navigation.navigate('ZoneStatsShowDetails', { scoreInput });
  return (
    <RaisedCard cardId={cardId} holdsControls onPress={explain} style={styles.card}>
      <View style={styles.title}>
        <Headline accessibilityRole="header" style={styles.name}>
          {title}
        </Headline>
        <InlineButtonWithChevron buttonId={buttonId} label={label} onPress={explain} />
      </View>
      {children}
    </RaisedCard>
  );
}

/**
 * The name may shrink, so a long title wraps instead of pushing the button out of the row.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  card: { gap: spacing.sm, padding: spacing.m },
  title: { alignItems: 'center', flexDirection: 'row', gap: spacing.s, justifyContent: 'space-between' },
  name: { flexShrink: 1 },
}));
