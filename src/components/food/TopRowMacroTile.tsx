import { memo } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';
import { FigmaFontWeight } from '@/design-system/typography/FigmaFontWeight';
import { Footnote } from '@/design-system/typography/Footnote';
import { TideraText } from '@/design-system/typography/TideraText';

export type NutritionMode = 'compact' | 'large-macros-only' | 'large-with-stats';

interface TopRowMacroTileProps {
  label: string;
  /** What a screen reader says in place of a shortened label. */
  fullName?: string;
  /** A text is shown as it is, a number rounded. */
  value: number | string;
  unit?: string;
  labelColor: string;
  backgroundColor: string;
  mode: NutritionMode;
  onPress?: () => void;
  buttonId?: string;
  /** 0 hides the number while it loads. */
  valueOpacity?: number;
  /** Of the tile within its row. */
  style?: StyleProp<ViewStyle>;
}

/** Tiles have no room for texts that grow further. */
const FITTED = {
  adjustsFontSizeToFit: true,
  maxFontSizeMultiplier: 1.1,
  minimumFontScale: 0.5,
  numberOfLines: 1,
};

/** A nutrient with its number, on a ground of its colour, in either row. Those that turn grams into percent share an id. */
export const TopRowMacroTile = memo(function TopRowMacroTile({
  label,
  fullName = label,
  value,
  unit = '',
  labelColor,
  backgroundColor,
  mode,
  onPress,
  buttonId = 'dayReview.nutrition.bottomMacro',
  valueOpacity = 1,
  style,
}: TopRowMacroTileProps) {
  const styles = createStyles(useTheme());
  const isCompact = mode === 'compact';
  const Small = isCompact ? Caption1 : Footnote;
  const isText = typeof value === 'string';
  const figure = isText ? value : String(Math.round(value));
  return (
    <OpacityButton
      accessibilityLabel={valueOpacity ? `${fullName}: ${figure} ${unit}`.trim() : fullName}
      buttonId={buttonId}
      containerStyle={[styles.area, style]}
      onPress={onPress}
      style={[styles.tile, isCompact ? styles.compact : styles.large, { backgroundColor }]}>
      <Small {...FITTED} color={labelColor}>
        {label}
      </Small>
      <TideraText
        {...FITTED}
        color="primary"
        fontSize={isCompact ? 17 : 28}
        fontWeight={isText ? FigmaFontWeight.demiBold : FigmaFontWeight.medium}
        style={{ opacity: valueOpacity }}>
        {figure}
        <Small color="tertiary">{` ${unit}`}</Small>
      </TideraText>
    </OpacityButton>
  );
});

const createStyles = stylesFromTheme(({ spacing }) => ({
  area: { flex: 1 },
  tile: { flexGrow: 1, justifyContent: 'space-between' },
  // The smallest share of a narrow phone's row still holds "96 g".
  compact: { paddingHorizontal: 6, paddingVertical: spacing.xs },
  large: { gap: spacing.s, paddingHorizontal: 6, paddingVertical: spacing.sm },
}));
