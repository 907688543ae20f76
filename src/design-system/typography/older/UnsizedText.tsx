import { APP_FONT_FAMILY } from '@/constants/app';
import { useTheme } from '@/design-system/theme/useTheme';
import { TextView, type TextViewProps } from '@/platform/TextView';

/** The text of some older screens, without a size of its own. New ones take the text scale. */
export function UnsizedText({ style, ...props }: TextViewProps) {
  const { colors } = useTheme();
  return <TextView {...props} style={[{ color: colors.text.primary, fontFamily: APP_FONT_FAMILY }, style]} />;
}
