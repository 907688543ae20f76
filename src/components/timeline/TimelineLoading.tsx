import { StyleSheet, View } from 'react-native';

import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';

export const TimelineLoading = () => (
  <View style={styles.box}>
    <LoadingIndicator style={styles.indicator} />
  </View>
);

const styles = StyleSheet.create({
  box: { marginBottom: 8, marginHorizontal: 8 },
  indicator: { marginBottom: 8 },
});
