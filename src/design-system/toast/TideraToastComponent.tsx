/*
 * Draws a toast from its props and knows nothing of time or place, which are the host's affair.
 * Its looks come from two style sheets, one for the shape and one for the colours of its type,
 * both kept per theme by `stylesFromTheme`. The close button calls `Toast.hide`, which empties the
 * store's one slot, whatever toast is in it.
 */
import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';

import { Layout } from '@/constants/Layout';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { ControlFace } from '@/design-system/press/ControlFace';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import type { Theme } from '@/design-system/theme/Theme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Footnote } from '@/design-system/typography/Footnote';

import { Toast } from './Toast';
import type { ToastOptions } from './toastStore';

interface ToastComponentProps extends Pick<ToastOptions, 'onPress' | 'text1' | 'text2' | 'type'> {
  /**
   * Follows the title's colour in the style list and so can replace it.
   */
  text1Style?: StyleProp<TextStyle>;
  text1NumberOfLines?: number;
  /**
   * Cannot change the colour: `ScaleText` puts its `color` prop, here "secondary", after `style`.
   */
  text2Style?: StyleProp<TextStyle>;
  text2NumberOfLines?: number;
}

/** One toast: a line that says what happened, perhaps a second one, and a button that closes it. */
export function TideraToastComponent({
  type = 'default',
  text1,
  text1Style,
  text1NumberOfLines,
  text2,
  text2Style,
  text2NumberOfLines,
  onPress,
}: ToastComponentProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  // These are cached functions and not hooks, so a render may choose between them. The error
  // colours are first made when an error is drawn.
  const colors = (type === 'error' ? createErrorColors : createDefaultColors)(theme);
  return (
    <OpacityButton activeOpacity={0.8} holdsControls onPress={onPress} style={[styles.toast, colors.toast]}>
      <ControlFace style={styles.texts}>
        <Callout numberOfLines={text1NumberOfLines} style={[colors.title, text1Style]}>
          {text1}
        </Callout>
        {Boolean(text2) && (
          <Footnote
            color="secondary"
            numberOfLines={text2NumberOfLines}
            style={[styles.secondLine, text2Style]}>
            {text2}
          </Footnote>
        )}
      </ControlFace>
      <OpacityButton accessibilityLabel="Close" onPress={Toast.hide} style={[styles.close, colors.close]}>
        <TideraIcon color="primary" name="close" size="tiny" style={colors.title} />
      </OpacityButton>
    </OpacityButton>
  );
}

/**
 * The width leaves 12 free on either side once the host centres the toast: a screen of 360 gives
 * 336. The radius of the close button is half its side, which makes it a circle.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, dark, spacing }) => ({
  toast: {
    alignItems: 'center',
    borderRadius: borderRadii.lg,
    borderWidth: dark ? 0 : StyleSheet.hairlineWidth,
    elevation: 3,
    flexDirection: 'row',
    minHeight: 50,
    paddingBottom: spacing.sm,
    paddingLeft: spacing.m,
    paddingRight: 5,
    paddingTop: spacing.sm,
    shadowColor: dark ? colors.black : colors.text.primary,
    shadowOpacity: dark ? 0.7 : 0.14,
    shadowRadius: dark ? 10 : 16,
    width: Layout.screen.width - 24,
  },
  texts: { flex: 1, justifyContent: 'center', marginRight: spacing.s },
  secondLine: { marginTop: spacing.xs },
  close: {
    alignItems: 'center',
    borderRadius: 15,
    height: 30,
    justifyContent: 'center',
    overflow: 'hidden',
    width: 30,
  },
}));

/**
 * To be called once per type at module level: each call makes a cache of its own, and one made
 * during a render would start empty every time.
 */
const createColors = (getColors: (theme: Theme) => Record<'close' | 'edge' | 'ground' | 'title', string>) =>
  stylesFromTheme((theme) => {
    const { close, edge, ground, title } = getColors(theme);
    return {
      toast: { backgroundColor: ground, borderColor: edge },
      title: { color: title },
      close: { backgroundColor: close },
    };
  });

/**
 * An opacity is joined on as text, so the colour before it must be plain hex without alpha.
 */
const createDefaultColors = createColors(({ colors, dangerouslyUsePaletteColors, dark }) => ({
  ground: dark ? dangerouslyUsePaletteColors.gray[400] : colors.background.secondary,
  edge: dark ? colors.glassBorder.highlight : colors.divider,
  title: colors.text.primary,
  close: dark ? colors.background.secondary + HexOpacity.percent5 : colors.background.glassInverse,
}));

const createErrorColors = createColors(({ colors, dark }) => ({
  ground: colors.background.negative,
  edge: dark ? colors.background.negative : colors.text.negative + HexOpacity.percent25,
  title: dark ? colors.text.primary : colors.text.negative,
  close: dark
    ? colors.background.secondary + HexOpacity.percent5
    : colors.text.negative + HexOpacity.percent10,
}));
