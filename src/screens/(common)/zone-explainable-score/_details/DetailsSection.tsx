/*
 * Gives the parts of a details page one look: a heading, which screen readers can jump to, and the
 * content below it.
 */
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Title2 } from '@/design-system/typography/Title2';

/** A title with what belongs to it. */
export function DetailsSection({ title, children }: PropsWithChildren<{ title: string }>) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.section}>
      <Title2 accessibilityRole="header">{title}</Title2>
      {children}
    </View>
  );
}

/**
 * The space to the next section is part of each one, so pages stack them without a gap of their
 * own.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  section: { gap: spacing.sm, marginBottom: spacing.l },
}));
