import type { PropsWithChildren } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';

interface SampleProps extends PropsWithChildren {
  /** What the sample shows: "disabled", "a title that is too long". */
  name: string;
  /** Side by side, as many as fit. */
  row?: boolean;
  style?: StyleProp<ViewStyle>;
}

/** One state of a shared piece in the gallery, under its name. */
export function Sample({ name, children, row = false, style }: SampleProps) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.sample}>
      <Caption1 color="tertiary">{name}</Caption1>
      <View style={[row ? styles.row : styles.column, style]}>{children}</View>
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  sample: { gap: spacing.s },
  column: { gap: spacing.sm },
  row: { alignItems: 'center', flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
}));
