/*
 * Draws a pressable pill with an icon and a one-line title. The glyph fields stay together in one
 * object, and isCommunityIcon decides which icon set draws iconName.
 */
import { View } from 'react-native';

import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';

import type { MenuGlyph } from './menuCards';

/**
 * Callers may leave isCommunityIcon out, as the More pill does, and then get a TideraIcon. The
 * title is also the accessibility label.
 */
type ActionPillProps = MenuGlyph & { buttonId: string; title: string; onPress: () => void };

/** A small choice among many. */
export function ActionPill({ buttonId, title, onPress, ...glyph }: ActionPillProps) {
  const styles = createStyles(useTheme());
  return (
    <OpacityButton accessibilityLabel={title} buttonId={buttonId} onPress={onPress}>
      <View style={styles.pill}>
        {glyph.isCommunityIcon ? (
          <TideraCommunityIcon color="interactiveTint" name={glyph.iconName} size="tiny" />
        ) : (
          <TideraIcon color="interactiveTint" name={glyph.iconName} size="tiny" />
        )}
        <Caption1 fontSize={12} maxFontSizeMultiplier={1.2} numberOfLines={1}>
          {title}
        </Caption1>
      </View>
    </OpacityButton>
  );
}

/**
 * The height is fixed at 32, and the radius of 16 makes the ends round. The title's cap on font
 * scaling goes with it: 12 times 1.2 is at most 14.4.
 */
const createStyles = stylesFromTheme(({ colors, dark, spacing }) => ({
  pill: {
    alignItems: 'center',
    backgroundColor: dark ? colors.background.glass : colors.background.primary,
    borderColor: colors.glassDivider,
    borderRadius: 16,
    borderWidth: 1,
    flexDirection: 'row',
    gap: spacing.xs,
    height: 32,
    paddingHorizontal: spacing.sm,
  },
}));
