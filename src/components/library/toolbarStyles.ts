import { StyleSheet } from 'react-native';

export const toolbarStyles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row' },
  control: { borderRadius: 8, paddingHorizontal: 8, paddingVertical: 4 },
});
