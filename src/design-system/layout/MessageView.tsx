/*
 * Shows a message as a Callout with the shared `textCentered` style; `style` comes last and wins
 * over it.
 */
import type { StyleProp, TextStyle } from 'react-native';

import { commonStyles } from '@/design-system/cards/commonStyles';
import { Callout } from '@/design-system/typography/Callout';

export const MessageView = ({ message, style }: { message: string; style?: StyleProp<TextStyle> }) => (
  <Callout style={[commonStyles.textCentered, style]}>{message}</Callout>
);
