/*
 * Lists the given sentences in their order, each behind a bullet. The sentence doubles as the
 * React key, so the strings must differ from one another.
 */
import { View } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraText } from '@/design-system/typography/TideraText';

/** One line each. */
export function Reasons({ reasons }: { reasons: readonly string[] }) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.reasons}>
      {reasons.map((reason) => (
        <View key={reason} style={styles.reason}>
          <TideraText color="secondary" fontSize={14}>
            •
          </TideraText>
          <TideraText color="secondary" fontSize={14} style={styles.text}>
            {reason}
          </TideraText>
        </View>
      ))}
    </View>
  );
}

/**
 * The flex on the text keeps a long reason wrapping beside its bullet instead of running past the
 * edge.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  reasons: { gap: spacing.xs, paddingLeft: spacing.s },
  reason: { flexDirection: 'row', gap: spacing.s },
  text: { flex: 1 },
}));
