import { TideraIcon, type TideraIconProps } from '@/design-system/icons/TideraIcon';

import { OpacityButton, type OpacityButtonProps } from './OpacityButton';

export interface GlyphButtonProps extends Omit<OpacityButtonProps, 'children'> {
  buttonId: string;
  iconProps?: Omit<TideraIconProps, 'name' | 'onPress'>;
}

/** A bare glyph to press, as in headers. */
export const GlyphButton = ({
  name,
  iconProps,
  ...props
}: GlyphButtonProps & Pick<TideraIconProps, 'name'>) => (
  <OpacityButton {...props}>
    <TideraIcon color="primary" {...iconProps} name={name} />
  </OpacityButton>
);
