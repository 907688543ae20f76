/*
 * Stacks a small label above its value and takes up the free width of its row, leaving a neighbour
 * such as LastSync's button its own size.
 */
import { StyleSheet, View } from 'react-native';

import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';

/** One fact of the sensor. */
export const SensorRow = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.row}>
    <Footnote color="tertiary">{label}</Footnote>
    <Headline>{value}</Headline>
  </View>
);

const styles = StyleSheet.create({ row: { flex: 1, gap: 4 } });
