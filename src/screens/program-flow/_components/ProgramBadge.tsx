/*
 * Draws a short text on a small rounded background, in a quiet or an accented look.
 */
import { View } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';

export function ProgramBadge({ text, isAccent = false }: { text: string; isAccent?: boolean }) {
  const styles = createStyles(useTheme());
  // Later styles win in React Native, so accent has to follow badge to replace its background.
  // Without the accent the entry is false, which is ignored.
  return (
    <View style={[styles.badge, isAccent && styles.accent]}>
      <Caption1 color={isAccent ? 'accent' : 'secondary'} fontWeight="600">
        {text}
      </Caption1>
    </View>
  );
}

const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  badge: {
    backgroundColor: colors.overlay,
    borderRadius: borderRadii.md,
    paddingHorizontal: spacing.s,
    paddingVertical: spacing.xxs,
  },
  accent: { backgroundColor: colors.background.accent },
}));
