/*
 * Puts a heading above its children. Only the title gets side margins; the children set their own,
 * which lets a pager run over the full width of the screen.
 */
import type { PropsWithChildren } from 'react';
import { View } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Headline } from '@/design-system/typography/Headline';

/** One subject of the day under its title. */
export function DayReviewSection({ title, children }: PropsWithChildren<{ title: string }>) {
  const styles = createStyles(useTheme());
  return (
    <View>
      <Headline accessibilityRole="header" style={styles.title}>
        {title}
      </Headline>
      {children}
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  title: { marginBottom: spacing.s, marginHorizontal: spacing.m, marginTop: spacing.l },
}));
