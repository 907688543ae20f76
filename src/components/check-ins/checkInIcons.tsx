/*
 * Gives the kinds of check-ins their icons, each with a fixed glyph and a colour that suits it, so
 * that callers mostly need to pass just a size.
 */
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { TideraIcon, type TideraIconProps } from '@/design-system/icons/TideraIcon';
import { useTheme } from '@/design-system/theme/useTheme';

type Looks = Pick<TideraIconProps, 'color' | 'size' | 'style'>;

/** Stands for check-ins of every kind. */
export const CheckInsIcon = ({ size = 24, color = 'secondary', style }: Looks) => (
  <TideraIcon color={color} name="assignment" size={size} style={style} />
);

/**
 * The colour goes in through `style`, as it is read from the theme's text colours. `useTheme` is a
 * hook even inside the JSX, so it must run on each render.
 */
export const EnergyCheckInIcon = ({ size = 24 }: Pick<Looks, 'size'>) => (
  <TideraCommunityIcon name="lightning-bolt" size={size} style={{ color: useTheme().colors.text.warning }} />
);

export const SupplementIcon = ({ size = 24, color = 'accentTint' }: Looks) => (
  <TideraIcon color={color} name="medication" size={size} />
);

/**
 * Has no default size of its own; without one, `TideraCommunityIcon` decides.
 */
export const WeightIcon = ({ size }: Pick<Looks, 'size'>) => (
  <TideraCommunityIcon color="primary" name="scale-bathroom" size={size} />
);
