import type { Ref } from 'react';
import { Text, type TextProps } from 'react-native';

import { keepUnits } from './keepUnits';
import { MOST_TEXT_GROWTH } from './mostTextGrowth';

export interface TextViewProps extends TextProps {
  ref?: Ref<Text>;
}

/** The text view under all texts of the app. */
export const TextView = ({ children, ...props }: TextViewProps) => (
  <Text maxFontSizeMultiplier={MOST_TEXT_GROWTH} {...props}>
    {keepUnits(children)}
  </Text>
);
