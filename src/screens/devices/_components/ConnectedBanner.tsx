/*
 * Draws a highlighted box with a fixed heading above the caller's text. It does not check the
 * connection itself, so the caller must render it only when the heading is true.
 */
import { View } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Headline } from '@/design-system/typography/Headline';

export function ConnectedBanner({ text }: { text: string }) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.banner}>
      <Headline>Your device is connected</Headline>
      <Callout color="secondary">{text}</Callout>
    </View>
  );
}

/**
 * Colours and distances come from the theme of the current render, so the box follows a change of
 * theme.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  banner: {
    backgroundColor: colors.background.positive,
    borderRadius: borderRadii.mdxl,
    gap: spacing.xs,
    padding: spacing.sm,
  },
}));
