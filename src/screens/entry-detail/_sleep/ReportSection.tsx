/*
 * Provides the frame of the sleep report: a titled section with an optional element at the right
 * of its heading, and a padded raised card to put inside it. The two are independent, so a section
 * can hold other content and a card sets no heading.
 */
import type { PropsWithChildren, ReactNode } from 'react';
import { View } from 'react-native';

import { RaisedCard } from '@/design-system/cards/RaisedCard';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Title3 } from '@/design-system/typography/Title3';

/** A part of the report under its heading. */
export function ReportSection({
  title,
  right,
  children,
}: PropsWithChildren<{ title: string; right?: ReactNode }>) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.section}>
      <View style={styles.heading}>
        <Title3 accessibilityRole="header">{title}</Title3>
        {right}
      </View>
      {children}
    </View>
  );
}

/**
 * A label turns the card into one accessible element read by that label in place of its texts, so
 * don't give one to a card that holds buttons. Without a label, or with an empty one, the children
 * stay separately reachable.
 */
export function ReportCard({
  accessibilityLabel,
  children,
}: PropsWithChildren<{ accessibilityLabel?: string }>) {
  const styles = createStyles(useTheme());
  return (
    <RaisedCard>
      <View accessibilityLabel={accessibilityLabel} accessible={!!accessibilityLabel} style={styles.card}>
        {children}
      </View>
    </RaisedCard>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  section: { gap: spacing.sm },
  heading: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
  card: { gap: spacing.m, padding: spacing.m },
}));
