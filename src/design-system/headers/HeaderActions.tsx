import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

import { HEADER_INSET } from '@/platform/headerInset';

/** The controls at the right of a header, side by side. */
export const HeaderActions = ({ children }: PropsWithChildren) => (
  <View style={styles.actions}>{children}</View>
);

const styles = StyleSheet.create({
  actions: { alignItems: 'center', flexDirection: 'row', gap: 16, marginRight: HEADER_INSET },
});
