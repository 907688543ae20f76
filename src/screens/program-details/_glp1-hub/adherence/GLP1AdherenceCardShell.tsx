/*
 * Lays out the frame that the adherence card keeps in every state: a header, a middle part, and
 * the symptom section at the bottom. The middle is whatever the caller passes as children, and a
 * skeleton takes its place when there are none. Props other than the stale flag and the children
 * are handed on untouched to the symptom section, so its callbacks work while the schedule is
 * still loading.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';

import { createProgramCardStyles } from '@/components/programs/createProgramCardStyles';
import { Card } from '@/design-system/cards/Card';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';
import { Eyebrow } from '@/design-system/typography/Eyebrow';
import { Footnote } from '@/design-system/typography/Footnote';
import { getTextLetterSpacingFromPercentage } from '@/design-system/typography/getTextLetterSpacingFromPercentage';

import { SymptomSection } from './SymptomSection';

interface GLP1AdherenceCardShellProps {
  /**
   * Adds a badge beside the title and changes nothing else: the rows stay visible and usable.
   */
  isStaleCache: boolean;
  onLogSymptom: () => void;
  onViewSymptomHistory: () => void;
  /** Without any the schedule is loading. */
  children?: ReactNode;
}

/** The card "Consistency", whose rows may still be loading. */
export function GLP1AdherenceCardShell({ isStaleCache, children, ...symptoms }: GLP1AdherenceCardShellProps) {
  // The theme is kept in a variable because two style factories need it: the shared one for
  // program cards and the local one, whose gap and padding come later in the style array and
  // therefore win.
  const theme = useTheme();
  const styles = createStyles(theme);
  return (
    <Card style={[createProgramCardStyles(theme).card, styles.card]} testID="glp1-adherence-card">
      <View style={styles.header}>
        <View style={styles.texts}>
          <Eyebrow accessibilityRole="header" style={styles.title}>
            Consistency
          </Eyebrow>
          <Footnote color="secondary">Your recent rhythm</Footnote>
        </View>
        {isStaleCache && (
          <View style={styles.badge}>
            <TideraCommunityIcon color="tertiary" name="cloud-sync-outline" size={14} />
            <Caption1 color="tertiary">Updates when online</Caption1>
          </View>
        )}
      </View>
      {children ?? <AdherenceLoading />}
      <SymptomSection {...symptoms} />
    </Card>
  );
}

/**
 * Three pairs of bars, a taller one above a lower one, stand in for the header and the track of
 * three rows.
 */
function AdherenceLoading() {
  const { borderRadii, spacing } = useTheme();
  return (
    <View style={{ gap: spacing.m }}>
      {[0, 1, 2].map((row) => (
        <View key={row} style={{ gap: spacing.s }}>
          <Skeleton height={38} radius={borderRadii.md} />
          <Skeleton height={28} radius={borderRadii.md} />
        </View>
      ))}
      <Caption1 color="tertiary">Loading your schedule…</Caption1>
    </View>
  );
}

/**
 * Used for the font size and again for the letter spacing, which is worked out as a percentage of
 * it. Both have to change together.
 */
const TITLE_SIZE = 15;

const createStyles = stylesFromTheme(({ spacing }) => ({
  card: { gap: spacing.m, padding: spacing.m },
  header: { alignItems: 'flex-start', flexDirection: 'row', gap: spacing.s },
  texts: { flex: 1, gap: spacing.xxs },
  title: {
    fontSize: TITLE_SIZE,
    letterSpacing: getTextLetterSpacingFromPercentage({ fontSize: TITLE_SIZE, spacingPercent: 9 }),
    lineHeight: 20,
  },
  badge: { alignItems: 'center', flexDirection: 'row', gap: spacing.xs },
}));
