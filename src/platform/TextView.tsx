import type { Ref } from 'react';
import { Text, type TextProps } from 'react-native';

import { MOST_TEXT_GROWTH } from './mostTextGrowth';

export interface TextViewProps extends TextProps {
  ref?: Ref<Text>;
}

/** The text view under all texts of the app. */
export const TextView = (props: TextViewProps) => (
  <Text maxFontSizeMultiplier={MOST_TEXT_GROWTH} {...props} />
);
