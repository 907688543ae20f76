/*
 * Stands in for the symptom history while it loads: a short bar where a heading goes, two rows on
 * the rail, and a caption that names what is awaited. It takes no props and reads only the theme.
 */
import { View } from 'react-native';

import { pagePadding } from '@/design-system/layout/pagePadding';
import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';

import { TimelineRail } from './TimelineRail';

export function TimelineSkeleton() {
  const styles = createStyles(useTheme());
  // The array gives each row its hasNext: true for the first, false for the last, so that the rail
  // can end there. The same values serve as keys, so a third row would need another key.
  return (
    <View style={styles.list} testID="glp1-symptom-history-loading">
      <Skeleton height={11} radius={4} width={64} />
      <View>
        {[true, false].map((hasNext) => (
          <TimelineRail hasNext={hasNext} key={String(hasNext)}>
            <Skeleton height={10} radius={4} width={56} />
            <Skeleton height={26} radius={8} />
          </TimelineRail>
        ))}
      </View>
      <Caption1 color="tertiary">Loading your symptom history…</Caption1>
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({ list: { ...pagePadding, gap: spacing.s } }));
