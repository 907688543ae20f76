/*
 * Draws grey blocks in the rough shape of the details, a title with its dates, a card and a
 * section, until the challenge has loaded.
 */
import { View } from 'react-native';

import { TideraContentView } from '@/design-system/cards/TideraContentView';
import { pagePadding } from '@/design-system/layout/pagePadding';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

/** Holds the place of a challenge that is still loading. */
export function DetailsSkeleton() {
  const styles = createStyles(useTheme());
  return (
    <TideraContentView style={styles.content}>
      <View style={styles.section}>
        <Skeleton height={28} radius={4} width={250} />
        <Skeleton height={16} radius={4} width={180} />
      </View>
      <Skeleton height={120} radius={12} />
      <View style={styles.section}>
        <Skeleton height={20} radius={4} width={150} />
        <Skeleton height={60} radius={4} />
      </View>
    </TideraContentView>
  );
}

/**
 * Padding and gaps repeat those of the loaded details, so the content starts in the same place as
 * the blocks. A change there has to be made here too.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  content: { ...pagePadding, gap: spacing.l },
  section: { gap: spacing.s },
}));
