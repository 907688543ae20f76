/*
 * Lays out a picture and a bold label in a row that can be pressed. Its colours are fixed and
 * don't follow the theme; buttonStyle and textStyle come last and can replace them.
 */
import type { PropsWithChildren } from 'react';
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  type ViewStyle,
} from 'react-native';

import { UnsizedText } from '@/design-system/typography/older/UnsizedText';

import { OpacityButton } from './OpacityButton';

interface ButtonProps extends PropsWithChildren {
  iconSrc: ImageSourcePropType;
  onPress?: () => void;
  buttonStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
}

/** An older white button with a picture before its label. */
export const Button = ({ buttonStyle, children, iconSrc, onPress, textStyle }: ButtonProps) => (
  <OpacityButton onPress={onPress} style={[styles.button, buttonStyle]}>
    <Image source={iconSrc} style={styles.picture} />
    <UnsizedText style={[styles.label, textStyle]}>{children}</UnsizedText>
  </OpacityButton>
);

/**
 * With the padding of 10, the picture's margins of 10 and 30 and its width of 28, the label starts
 * 78 points from the left edge.
 */
const styles = StyleSheet.create({
  button: { alignItems: 'center', backgroundColor: 'white', flexDirection: 'row', height: 50, padding: 10 },
  picture: { height: 28, marginLeft: 10, marginRight: 30, width: 28 },
  label: { color: '#2c2c2c', fontSize: 16, fontWeight: 'bold', textAlign: 'left' },
});
