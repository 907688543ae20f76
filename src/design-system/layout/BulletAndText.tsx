/*
 * Draws one list item as a row: a bullet that screen readers skip, and the text, which takes the
 * remaining width so that its wrapped lines stay clear of the bullet.
 */
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';

import { Body } from '@/design-system/typography/Body';

export const BulletAndText = ({ text, style }: { text: string; style?: StyleProp<ViewStyle> }) => (
  <View style={[styles.bulletAndTextContainer, style]}>
    <Body aria-hidden style={styles.bullet}>
      •
    </Body>
    <Body style={styles.bulletText}>{text}</Body>
  </View>
);

const styles = StyleSheet.create({
  bulletAndTextContainer: { alignItems: 'flex-start', flexDirection: 'row' },
  bullet: { marginRight: 8 },
  bulletText: { flex: 1 },
});
