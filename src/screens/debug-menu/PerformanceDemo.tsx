/*
 * Shows the entries of type measure from the performance timeline as a two-column table of name
 * and seconds. A hook subscribes to the timeline when the screen mounts and puts what is delivered
 * into state, which the list takes as its data. The header and the rows share the same styles, so
 * their columns line up.
 */
import { useEffect, useState } from 'react';
import { FlatList, View } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Title2 } from '@/design-system/typography/Title2';
import { formatNumber } from '@/lib/formatNumber';
import { useFloatingTabBarHeight } from '@/navigation/core/floatingTabBar';

function usePerformanceMeasures(): PerformanceEntryList {
  const [measures, setMeasures] = useState<PerformanceEntryList>([]);
  // The empty dependency list makes one observer for the life of the screen.
  useEffect(() => {
    const observer = new PerformanceObserver((delivered) => setMeasures(delivered.getEntries()));
    // Those from before are delivered first.
    observer.observe({ type: 'measure', buffered: true });
    // Without this the observer would go on calling setMeasures after the screen has gone.
    return () => observer.disconnect();
  }, []);
  return measures;
}

/** How long the app has taken for what it times. */
export function PerformanceDemo() {
  const styles = createStyles(useTheme());
  // The bottom padding overrides the list's general padding on that side only, so the other three
  // sides keep spacing.m.
  const paddingBottom = useFloatingTabBarHeight();
  return (
    <FlatList
      contentContainerStyle={[styles.list, { paddingBottom }]}
      data={usePerformanceMeasures()}
      keyExtractor={({ name, startTime }, index) => `${name} ${startTime} ${index}`}
      ListHeaderComponent={
        <View style={styles.row}>
          <Title2 style={styles.name}>Name</Title2>
          <Title2 style={styles.time}>Time(s)</Title2>
        </View>
      }
      renderItem={({ item: { duration, name } }) => (
        <View style={styles.row}>
          <Callout style={styles.name}>{name}</Callout>
          <Callout style={styles.time}>{`${formatNumber(duration / 1000, 3, 3)}s`}</Callout>
        </View>
      )}
    />
  );
}

/**
 * The widths add up to the full row, 70% and 30%. Durations arrive in milliseconds and are divided
 * by 1000, so 1250 becomes 1.25 before it is formatted; tabular figures give each digit the same
 * width, which keeps the times in line.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  list: { padding: spacing.m },
  row: { flexDirection: 'row', paddingVertical: spacing.s },
  name: { paddingRight: spacing.s, width: '70%' },
  time: { fontVariant: ['tabular-nums'], width: '30%' },
}));
