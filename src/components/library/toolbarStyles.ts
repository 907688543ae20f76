import { StyleSheet } from 'react-native';

/** Of the row of controls with which a piece of content is rated, kept and shared. */
export const toolbarStyles = StyleSheet.create({
  row: { alignItems: 'center', flexDirection: 'row' },
  control: { borderRadius: 8, paddingHorizontal: 8, paddingVertical: 4 },
});
