import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';

import { Footnote } from '@/design-system/typography/Footnote';

interface CapsuleTagProps {
  label: string;
  color: string;
  style?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** Fill and edge in the colour of the text. A colour that is not written in three or six digits stays as it is. */
function tintsOf(color: string): { backgroundColor: string; borderColor: string } {
  const [, digits] = /^#([\da-f]{3}|[\da-f]{6})$/i.exec(color) ?? [];
  if (!digits) return { backgroundColor: color, borderColor: color };
  const whole = digits.length === 3 ? digits.replace(/./g, '$&$&') : digits;
  const channels = [0, 2, 4].map((start) => parseInt(whole.slice(start, start + 2), 16)).join(', ');
  return { backgroundColor: `rgba(${channels}, 0.2)`, borderColor: `rgba(${channels}, 0.5)` };
}

/** A small word in a pill of its own colour. */
export const CapsuleTag = ({ label, color, style, textStyle }: CapsuleTagProps) => (
  <View style={[styles.pill, tintsOf(color), style]}>
    <Footnote style={[{ color }, textStyle]}>{label}</Footnote>
  </View>
);

const styles = StyleSheet.create({
  pill: {
    borderRadius: 999,
    borderWidth: 1,
    paddingHorizontal: 10,
    paddingVertical: 3,
  },
});
