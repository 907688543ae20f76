/*
 * Lays the core macros out as a row of tiles whose widths come from their percentages, whichever
 * unit is displayed. Grams or percent is the caller's choice; a tap on a tile merely calls
 * toggleDisplay. The tiles' order and colours come from the shared macro configuration.
 */
import { Fragment, memo } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { calculateCoreMacroPercentages } from '@/lib/macros/macroArithmetic';
import type { Macros } from '@/lib/macros/Macros';
import { getDisplayableMacronutrientName, startCase } from '@/lib/macros/macroTexts';

import { CORE_MACROS_CONFIG } from './macroColors';
import { ratioWidths } from './ratioWidths';
import { type NutritionMode, TopRowMacroTile } from './TopRowMacroTile';

export type MacroDisplay = 'grams' | 'percentage';

interface MacroRatiosProps {
  macros: Macros;
  mode: NutritionMode;
  display: MacroDisplay;
  /**
   * Without it the tiles get no press handler.
   */
  toggleDisplay?: () => void;
  valueOpacity?: number;
  style?: StyleProp<ViewStyle>;
}

/** Protein, fat and carbs side by side, each as wide as its share of the calories. */
export const MacroRatios = memo(function MacroRatios({
  macros,
  mode,
  display,
  toggleDisplay,
  valueOpacity,
  style,
}: MacroRatiosProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  const isCompact = mode === 'compact';
  const percentages = calculateCoreMacroPercentages(macros);
  const tiles = CORE_MACROS_CONFIG(theme);
  // Widths are matched to tiles by index, so both have to come from the same list in the same
  // order. Each is then divided by 100 for flex: 30 becomes 0.3.
  const widths = ratioWidths(
    tiles.map(({ macro }) => percentages[macro]),
    isCompact ? 15 : 20,
  );
  // Names are shortened in compact mode only, and protein keeps its long one from 25 percent up:
  // at 24 it is short, at 25 long. The full name is passed to the tile in either case.
  const hasShortName = (macro: string) => isCompact && (macro !== 'protein' || percentages.protein < 25);
  return (
    <View style={[styles.row, style]}>
      {tiles.map(({ macro, color, backgroundColor }, index) => (
        <Fragment key={macro}>
          {index > 0 && <View style={styles.divider} />}
          <TopRowMacroTile
            backgroundColor={backgroundColor}
            fullName={startCase(macro)}
            label={getDisplayableMacronutrientName(macro, hasShortName(macro))}
            labelColor={color}
            mode={mode}
            onPress={toggleDisplay}
            style={{ flex: (widths[index] ?? 0) / 100 }}
            unit={display === 'grams' ? 'g' : '%'}
            value={display === 'grams' ? (macros[macro] ?? 0) : percentages[macro]}
            valueOpacity={valueOpacity}
          />
        </Fragment>
      ))}
    </View>
  );
});

/**
 * Hiding the overflow clips the outer tiles' backgrounds to the row's rounded corners.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors }) => ({
  row: { borderRadius: borderRadii.md, flexDirection: 'row', overflow: 'hidden' },
  divider: { backgroundColor: colors.divider, width: 1 },
}));
