/*
 * Puts a single themed icon on an OpacityButton, and is the base of the back, close, help and
 * chevron buttons.
 */
import { TideraIcon, type TideraIconProps } from '@/design-system/icons/TideraIcon';
import { useTheme } from '@/design-system/theme/useTheme';

import { createDisabledGlyphStyles } from './disabledGlyph';
import { OpacityButton, type OpacityButtonProps } from './OpacityButton';

export interface GlyphButtonProps extends Omit<OpacityButtonProps, 'children'> {
  buttonId: string;
  iconProps?: Omit<TideraIconProps, 'name' | 'onPress'>;
}

/** A bare glyph to press, as in headers. */
export function GlyphButton({ name, iconProps, ...props }: GlyphButtonProps & Pick<TideraIconProps, 'name'>) {
  const { disabled } = createDisabledGlyphStyles(useTheme());
  // The name follows iconProps so that it stays fixed, while the colour before them is a default.
  // Their style comes after the disabled look and can override it.
  return (
    <OpacityButton {...props}>
      <TideraIcon
        color="primary"
        {...iconProps}
        name={name}
        style={[props.disabled && disabled, iconProps?.style]}
      />
    </OpacityButton>
  );
}
