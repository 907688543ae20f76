/*
 * Draws one tile with an icon above a single line of text, and hands presses to the callback it
 * was given, by way of useMenuPress. The icon comes from one of two sets, chosen by the entry's
 * isCommunityIcon. The system's text size influences both the icon's size and how far the title
 * may grow.
 */
import { StyleSheet, View } from 'react-native';

import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { getIconSize } from '@/design-system/icons/getIconSize';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { PressableWithHighlight } from '@/design-system/press/PressableWithHighlight';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1Strong } from '@/design-system/typography/Caption1Strong';
import { useTextSize } from '@/platform/textSize';

import type { MenuGlyph } from './menuCards';
import { useMenuPress } from './useMenuPress';

/**
 * Serves twice: from this text scale on the icon changes its size, and the title's font stops
 * growing at it.
 */
const LARGE_TEXT = 1.2;
const RADIUS = 12;

/**
 * MenuGlyph is a union, so isCommunityIcon decides which icon names are allowed. The component
 * keeps both fields together in glyph, because testing glyph.isCommunityIcon then narrows
 * glyph.iconName to the right set.
 */
type MenuButtonProps = MenuGlyph & { buttonId: string; title: string; onPress: () => void };

/** A tile of the logging menu. */
export function MenuButton({ buttonId, title, onPress, ...glyph }: MenuButtonProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const isTextLarge = useTextSize() >= LARGE_TEXT;
  // Tap and long press share this handler, so holding a tile isn't lost as a press.
  const press = useMenuPress(onPress);
  // The literal types kept by as const let the same object satisfy the props of both icon
  // components and getIconSize.
  const looks = {
    size: isTextLarge ? 'warning' : 'large',
    color: theme.dark ? 'primary' : 'interactiveTint',
  } as const;
  return (
    <PressableWithHighlight
      accessibilityLabel={title}
      onLongPress={press}
      onPress={press}
      pressableId={buttonId}
      style={styles.tile}>
      <GlassBorder borderRadius={RADIUS} style={styles.content}>
        <View style={[styles.icon, { height: getIconSize(looks.size) }]}>
          {glyph.isCommunityIcon ? (
            <TideraCommunityIcon {...looks} name={glyph.iconName} />
          ) : (
            <TideraIcon {...looks} name={glyph.iconName} />
          )}
        </View>
        <Caption1Strong
          adjustsFontSizeToFit
          maxFontSizeMultiplier={LARGE_TEXT}
          minimumFontScale={0.7}
          numberOfLines={1}
          style={styles.title}>
          {title}
        </Caption1Strong>
      </GlassBorder>
    </PressableWithHighlight>
  );
}

/**
 * The tile clips its content, so a highlight drawn inside it keeps to the rounded corners.
 */
const createStyles = stylesFromTheme(({ colors, dark, spacing }) => ({
  tile: { borderRadius: RADIUS, overflow: 'hidden' },
  content: {
    alignItems: 'center',
    gap: spacing.xs,
    paddingHorizontal: spacing.xs,
    paddingVertical: spacing.sm,
    backgroundColor: dark ? colors.background.glass : colors.background.primary,
    ...(!dark && { borderWidth: StyleSheet.hairlineWidth, borderColor: colors.border }),
  },
  // The glyphs of the two sets differ in height.
  icon: { justifyContent: 'center' },
  title: { textAlign: 'center' },
}));
