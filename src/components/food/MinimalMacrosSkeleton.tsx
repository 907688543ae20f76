import { Fragment } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Skeleton } from '@/design-system/skeleton/Skeleton';

import { MacroDivider } from './MacroDivider';

/** The widths of each number and of its name. */
const BLOCKS = [
  [30, 45],
  [25, 40],
  [25, 25],
  [25, 45],
  [25, 35],
  [25, 30],
  [25, 35],
  [25, 50],
] as const;

interface MinimalMacrosSkeletonProps {
  showExtendedMacros: boolean;
  style?: StyleProp<ViewStyle>;
}

/** The row of nutrients while it loads. Its blocks pulse one after another, in reading order. */
export const MinimalMacrosSkeleton = ({ showExtendedMacros, style }: MinimalMacrosSkeletonProps) => (
  <View style={[styles.row, style]}>
    {BLOCKS.slice(0, showExtendedMacros ? 8 : 5).map(([value, label], index) => (
      <Fragment key={index}>
        {index > 0 && <MacroDivider />}
        <View style={styles.item}>
          <Skeleton delay={index * 100} height={16} radius={4} width={value} />
          <Skeleton delay={index * 100 + 50} height={10} radius={4} width={label} />
        </View>
      </Fragment>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-evenly', overflow: 'hidden', paddingVertical: 4 },
  item: { alignItems: 'center', gap: 2 },
});
