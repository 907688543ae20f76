/*
 * Three badges all derive from one count, and each button changes that count in its own way. A
 * press on one button therefore moves all three badges, which shows how they redraw when their
 * value changes.
 */
import { useState } from 'react';
import { View } from 'react-native';

import { WithBadge } from '@/design-system/badges/WithBadge';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

/** Badges on buttons that change what they show. */
export function ButtonGallery() {
  const styles = createStyles(useTheme());
  // At 5 the badges are given 5, 10 and 2.5; after "Multiply by 2" the count is 10 and they are
  // given 10, 20 and 5.
  const [count, setCount] = useState(5);
  return (
    <View style={styles.row}>
      <WithBadge style={styles.button} value={count} variant="negative">
        <TideraButton buttonId="badge-example" onPress={() => setCount(count + 1)} title="Add 1" />
      </WithBadge>
      <WithBadge size="small" style={styles.button} value={count * 2} variant="warning">
        <TideraButton
          buttonId="badge-example"
          onPress={() => setCount(count - 1)}
          size="small"
          title="Subtract 1"
        />
      </WithBadge>
      <WithBadge size="small" style={styles.button} value={count / 2} variant="positive">
        <TideraButton
          buttonId="badge-example"
          onPress={() => setCount(count * 2)}
          size="small"
          title="Multiply by 2"
        />
      </WithBadge>
    </View>
  );
}

/**
 * A button that cannot have 200 wraps to the next line, and those on a line share its width
 * equally.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  row: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.m },
  button: { flex: 1, minWidth: 200 },
}));
