import { Text, type TextProps } from 'react-native-svg';

import { APP_FONT_FAMILY } from '@/constants/app';

/** A text within a drawing, such as a chart's label. Another `fontFamily` draws a glyph of an icon set. */
export const TideraSvgText = (props: TextProps) => <Text fontFamily={APP_FONT_FAMILY} {...props} />;
