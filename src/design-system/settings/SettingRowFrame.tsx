import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

interface SettingRowFrameProps {
  /** Takes the width that the accessories leave. */
  children: ReactNode;
  accessories?: ReactNode;
  /** Between the two. */
  gap?: number;
}

/** The line on which a setting stands. */
export const SettingRowFrame = ({ children, accessories, gap = 12 }: SettingRowFrameProps) => (
  <View style={[styles.row, { gap }]}>
    <View style={styles.content}>{children}</View>
    {accessories}
  </View>
);

const styles = StyleSheet.create({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    minHeight: 56,
    paddingHorizontal: 16,
    paddingVertical: 10,
  },
  content: { flex: 1, gap: 2 },
});
