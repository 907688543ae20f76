/*
 * Renders a pressable glyph from either of two icon sets, which the caller picks by passing the
 * set's component. The union type ties each name to its set, and a type guard chooses the
 * component to render.
 */
import MaterialCommunityIcons from '@expo/vector-icons/MaterialCommunityIcons';
import MaterialIcons from '@expo/vector-icons/MaterialIcons';
import type { ComponentProps } from 'react';
import type { StyleProp, TextStyle } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { createDisabledGlyphStyles } from './disabledGlyph';
import { OpacityButton, type OpacityButtonProps } from './OpacityButton';

interface MaterialGlyph {
  name: ComponentProps<typeof MaterialIcons>['name'];
  /**
   * Optional, since this set is the one used when none is given.
   */
  IconComponentFunction?: typeof MaterialIcons;
}

interface CommunityGlyph {
  name: ComponentProps<typeof MaterialCommunityIcons>['name'];
  IconComponentFunction: typeof MaterialCommunityIcons;
}

type GlyphOfASet = MaterialGlyph | CommunityGlyph;

type IconOpacityButtonProps = Omit<OpacityButtonProps, 'children'> &
  GlyphOfASet & { iconProps?: { size?: number; style?: StyleProp<TextStyle> } };

/**
 * Compares the component itself, which lets the compiler narrow name to the right set.
 */
const isCommunityGlyph = (glyph: GlyphOfASet): glyph is CommunityGlyph =>
  glyph.IconComponentFunction === MaterialCommunityIcons;

/** One glyph to press, of either set. */
export function IconOpacityButton({ iconProps, ...props }: IconOpacityButtonProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  // The component is taken out so that it doesn't reach OpacityButton. The props stay whole as
  // well, because the guard has to narrow set and name together.
  const { IconComponentFunction: _, name, ...button } = props;
  // The glyph is hidden from screen readers, as the button carries the label. Style is set after
  // iconProps are spread, so their style adds to the base and disabled looks instead of replacing
  // them.
  const looks = {
    'aria-hidden': true,
    size: 24,
    ...iconProps,
    style: [styles.icon, button.disabled && createDisabledGlyphStyles(theme).disabled, iconProps?.style],
  };
  return (
    <OpacityButton accessibilityLabel={name.replaceAll('-', ' ')} {...button}>
      {isCommunityGlyph(props) ? (
        <MaterialCommunityIcons {...looks} name={props.name} />
      ) : (
        <MaterialIcons {...looks} name={props.name} />
      )}
    </OpacityButton>
  );
}

const createStyles = stylesFromTheme(({ colors }) => ({
  icon: { color: colors.text.primary },
}));
