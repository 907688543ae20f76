import { StyleSheet, View } from 'react-native';

import { TideraIcon, type TideraIconProps } from '@/design-system/icons/TideraIcon';

/** The glyph of notes and of logs like them. */
export const NoteIcon = ({ name = 'notes', ...props }: Partial<TideraIconProps>) => (
  <View style={styles.centred}>
    <TideraIcon name={name} {...props} />
  </View>
);

const styles = StyleSheet.create({ centred: { alignItems: 'center', justifyContent: 'center' } });
