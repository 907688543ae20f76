/*
 * Draws a mark from one of two pairs of glyphs, round or squared. It keeps no state: `checked`
 * alone decides both the glyph within the pair and its colour, so the holder has to render it anew
 * after a press.
 */
import { View, type ViewProps } from 'react-native';

import { TideraIcon, type TideraIconProps } from '@/design-system/icons/TideraIcon';
import { useTheme } from '@/design-system/theme/useTheme';

interface CheckBoxProps extends ViewProps {
  checked?: boolean;
  iconSize?: TideraIconProps['size'];
  /**
   * Without it the mark looks like a radio button, with it like a tick box.
   */
  squared?: boolean;
}

/** The mark beside a label. Whoever holds it takes the press. */
export function CheckBox({ checked = false, iconSize = 'medium', squared = false, ...props }: CheckBoxProps) {
  const { text } = useTheme().colors;
  const squareGlyph = checked ? 'check-box' : 'check-box-outline-blank';
  const roundGlyph = checked ? 'check-circle' : 'radio-button-unchecked';
  return (
    <View {...props}>
      <TideraIcon
        name={squared ? squareGlyph : roundGlyph}
        size={iconSize}
        style={{ color: checked ? text.interactive : text.secondary }}
      />
    </View>
  );
}
