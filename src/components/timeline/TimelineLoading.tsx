/*
 * Shows the loading indicator with some space above and below it.
 */
import { StyleSheet, View } from 'react-native';

import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';

export const TimelineLoading = () => (
  <View style={styles.box}>
    <LoadingIndicator />
  </View>
);

const styles = StyleSheet.create({
  box: { paddingBottom: 16, paddingTop: 8 },
});
