/*
 * Renders the compact overview in both states, with real macros or with zeros whose numbers are
 * hidden, and lays a skeleton over it while there are none. Since the same tiles stay mounted, the
 * layout holds when the values arrive.
 */
import { startOfToday } from 'date-fns/startOfToday';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Skeleton } from '@/design-system/skeleton/Skeleton';
import { useTheme } from '@/design-system/theme/useTheme';
import type { Macros } from '@/lib/macros/Macros';

import { NutritionOverview } from './NutritionOverview';

/**
 * Gives the tiles numbers to lay out while loading; hideValues keeps these zeros from being seen
 * as real amounts.
 */
const NOTHING_YET: Macros = {
  calories: 0,
  protein: 0,
  fat: 0,
  carbs: 0,
  fiber: 0,
  sugar: 0,
  saturatedFat: 0,
};

/** The nutrients as tiles, which hold their places until the values are known. */
export const TiledMacrosSummary = ({
  macros,
  style,
}: {
  /**
   * Null and undefined both mean still loading.
   */
  macros?: Macros | null;
  style?: StyleProp<ViewStyle>;
}) => (
  <View style={style}>
    <NutritionOverview
      hideValues={!macros}
      mode="compact"
      overview={{ macros: macros ?? NOTHING_YET, timestamp: startOfToday().getTime() }}
    />
    {!macros && <TiledMacrosSkeletonOverlay />}
  </View>
);

function TiledMacrosSkeletonOverlay() {
  const { overlay } = useTheme().colors;
  const tile = (index: number) => (
    <View key={index} style={styles.tile}>
      <Skeleton backgroundColor={overlay} height={18} radius={4} width={40} />
    </View>
  );
  // The overlay covers the tiles but lets touches through to them.
  return (
    <View pointerEvents="none" style={[StyleSheet.absoluteFill, styles.rows]}>
      <View style={styles.row}>{[0, 1, 2, 3].map(tile)}</View>
      <View style={styles.row}>{[4, 5, 6, 7].map(tile)}</View>
    </View>
  );
}

/**
 * Two equal rows of four mirror the tiles beneath, with each bar at the bottom, where the number
 * goes.
 */
const styles = StyleSheet.create({
  rows: { gap: 4 },
  row: { flex: 1, flexDirection: 'row', gap: 4 },
  tile: { flex: 1, justifyContent: 'flex-end', paddingHorizontal: 8, paddingVertical: 4 },
});
