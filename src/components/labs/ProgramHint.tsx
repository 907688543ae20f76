/*
 * A line of text beside a star icon, set off from what lies above it by a thin divider. It has no
 * press handler of its own, and the caller decides whether it appears at all.
 */
import { View } from 'react-native';

import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';

/** At the foot of a card: a program fits what the card shows. */
export function ProgramHint({ text }: { text: string }) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.hint}>
      <TideraCommunityIcon name="star-four-points" size={18} style={styles.icon} />
      <Footnote color="interactive" style={styles.text}>
        {text}
      </Footnote>
    </View>
  );
}

/**
 * The flex on the text gives it the width left by the icon, so a long hint wraps instead of
 * running past the edge.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  hint: {
    alignItems: 'center',
    borderTopColor: colors.glassDivider,
    borderTopWidth: 1,
    flexDirection: 'row',
    gap: spacing.s,
    paddingTop: spacing.sm,
  },
  icon: { color: colors.text.interactive },
  text: { flex: 1 },
}));
