import { Text, type TextProps } from 'react-native-svg';

export interface MeasuredSvgTextProps extends Omit<TextProps, 'children' | 'onLayout'> {
  children: string;
  fontFamily: string;
  fontSize: number;
  fontWeight: string;
  /** Hears how wide the text is, at first and when that changes. */
  onWidth(width: number): void;
}

/** A text within a drawing that tells its width. */
export const MeasuredSvgText = ({ onWidth, ...text }: MeasuredSvgTextProps) => (
  <Text {...text} onLayout={({ nativeEvent }) => onWidth(nativeEvent.layout.width)} />
);
