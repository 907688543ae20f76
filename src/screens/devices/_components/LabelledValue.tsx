/*
 * Lays a strong label beside its value in one row, where the value takes the remaining width and
 * wraps within it.
 */
import { StyleSheet, View } from 'react-native';

import { Footnote } from '@/design-system/typography/Footnote';
import { FootnoteStrong } from '@/design-system/typography/FootnoteStrong';

export const LabelledValue = ({ label, value }: { label: string; value: string }) => (
  <View style={styles.row}>
    <FootnoteStrong>{label}</FootnoteStrong>
    <Footnote style={styles.value}>{value}</Footnote>
  </View>
);

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: 6 }, value: { flex: 1 } });
