/*
 * Presents the night's score beside its label and helper text. A known score fills an animated
 * ring with the number in its middle, and a null score puts an "Unavailable" badge there instead.
 * Screen readers get the whole block as one sentence made of label, score and helper.
 */
import { View } from 'react-native';

import { Ring } from '@/components/habits/rings/Ring';
import type { SleepReport } from '@/data/sleep/SleepReport';
import { pagePadding } from '@/design-system/layout/pagePadding';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';
import { Eyebrow } from '@/design-system/typography/Eyebrow';
import { Footnote } from '@/design-system/typography/Footnote';
import { FootnoteStrong } from '@/design-system/typography/FootnoteStrong';
import { Title1 } from '@/design-system/typography/Title1';

/**
 * Sizes both the ring and the box that centres the number in it, so the two stay equal.
 */
const RING = 92;
const FILLING_MS = 700;

/** How good the night was, at a glance. */
export function SleepScoreHero({ score: { helper, label, value } }: Pick<SleepReport, 'score'>) {
  const theme = useTheme();
  const styles = createStyles(theme);
  // The test is for null, so a score of 0 still gets a ring, an empty one. A score of 84 gives a
  // progress of 0.84. Font scaling is off for the texts in the ring because its size is fixed and
  // larger type would run over it.
  return (
    <View
      accessible
      accessibilityLabel={`${label}. Sleep score ${value ?? 'unavailable'}. ${helper}`}
      style={styles.hero}>
      <View style={styles.texts}>
        <Eyebrow color="secondary">SLEEP REPORT</Eyebrow>
        <Title1>{label}</Title1>
        <Footnote color="secondary">{helper}</Footnote>
      </View>
      {value === null ? (
        <View style={styles.badge}>
          <Caption1 color="secondary">Score</Caption1>
          <FootnoteStrong>Unavailable</FootnoteStrong>
        </View>
      ) : (
        <View style={styles.ring}>
          <Ring
            durationMs={FILLING_MS}
            progress={value / 100}
            ringColors={theme.colors.ringColors.sleep_duration}
            size={RING}
            strokeWidth={7}
            trackColor={theme.colors.ringBackground}
          />
          <Title1 allowFontScaling={false}>{value}</Title1>
          <Caption1 allowFontScaling={false} color="secondary">
            score
          </Caption1>
        </View>
      )}
    </View>
  );
}

/**
 * The texts take the width that is left, so a long helper wraps instead of pushing the ring out of
 * the row.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  hero: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.m,
    ...pagePadding,
  },
  texts: { flex: 1, gap: spacing.xs },
  badge: {
    alignItems: 'center',
    backgroundColor: colors.ringBackground,
    borderRadius: borderRadii.mdxl,
    padding: spacing.sm,
  },
  ring: { alignItems: 'center', height: RING, justifyContent: 'center', width: RING },
}));
