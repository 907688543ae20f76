/*
 * Sets a fire icon beside a line of accent text, which takes the rest of the row's width, so that
 * a long text wraps instead of pushing past the edge.
 */
import { StyleSheet, View } from 'react-native';

import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { Footnote } from '@/design-system/typography/Footnote';

/** A line about days in a row. */
export const StreakText = ({ text }: { text: string }) => (
  <View style={styles.row}>
    <TideraCommunityIcon color="accentTint" name="fire" size={16} />
    <Footnote color="accent" style={styles.text}>
      {text}
    </Footnote>
  </View>
);

const styles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row', gap: 4 },
  text: { flex: 1 },
});
