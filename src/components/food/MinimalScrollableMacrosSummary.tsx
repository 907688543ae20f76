/*
 * Lays nutrients out in a horizontal row whose cells are sized from the room they are given. The
 * outer view reports its width through onLayout into state, and each render derives from it how
 * many whole cells fit, how wide they are, where a swipe snaps and whether scrolling is on. Values
 * are read from the macros by key, except net carbs, which are calculated on the way. Macro then
 * turns one value into its figure, unit, name and colour.
 */
import { useState } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Caption1 } from '@/design-system/typography/Caption1';
import { useIsTextLarge } from '@/design-system/typography/useIsTextLarge';
import { calculateNetCarbs, type DisplayedMacro } from '@/lib/macros/macroArithmetic';
import type { Macros } from '@/lib/macros/Macros';
import {
  getDisplayableMacronutrientName,
  getDisplayableMacronutrientValue,
  getUnitForMacronutrient,
  startCase,
} from '@/lib/macros/macroTexts';

import { getColorForMacronutrient } from './macroColors';
import { MacroDivider } from './MacroDivider';

/**
 * The order here is the order on screen, so the nutrients at the end are the ones a narrow row
 * leaves to the swipe.
 */
const CORE_CELLS = ['calories', 'protein', 'fat', 'saturatedFat', 'carbs'] as const;
const ALL_CELLS = [...CORE_CELLS, 'fiber', 'sugar', 'netCarbs'] as const;

/** Of a nutrient with the line before it, at usual and at large texts. */
const LEAST_WIDTH = { usual: 49, large: 60 };

interface MinimalScrollableMacrosSummaryProps {
  macros: Macros;
  showExtendedMacros: boolean;
  colorful: boolean;
  style?: StyleProp<ViewStyle>;
}

/**
 * Nutrients in one row, as many as have room; the others come by a swipe, and none is cut at the edge. It takes touches
 * only when it scrolls; else they reach the card behind it.
 */
export function MinimalScrollableMacrosSummary({
  macros,
  showExtendedMacros,
  colorful,
  style,
}: MinimalScrollableMacrosSummaryProps) {
  // The styles are built from the theme on each call, so both components here fetch them anew.
  const styles = createStyles(useTheme());
  const leastWidth = LEAST_WIDTH[useIsTextLarge() ? 'large' : 'usual'];
  // Zero means not measured yet; the first layout replaces it.
  const [width, setWidth] = useState(0);
  const cells = showExtendedMacros ? ALL_CELLS : CORE_CELLS;
  // Whole cells that fit, at least 1 and at most all of them. A width of 375 at usual text gives
  // 375 / 49 = 7.65, so 7 of 8 cells show, each about 53.6 wide. With the five core cells the
  // result is capped at 5, each 75 wide. The lower bound of 1 also keeps the later width / visible
  // from dividing by zero.
  const visible = Math.min(cells.length, Math.max(1, Math.floor(width / leastWidth)));
  // Before the first layout visible is 1, which would pass for a row that overflows; the check on
  // width keeps scrolling and touches off until then.
  const isScrollable = width > 0 && visible < cells.length;
  return (
    <View
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      pointerEvents={isScrollable ? 'auto' : 'none'}
      style={style}>
      <ScrollView
        contentContainerStyle={styles.content}
        horizontal
        scrollEnabled={isScrollable}
        showsHorizontalScrollIndicator={false}
        snapToInterval={width / visible}>
        {cells.map((macro, index) => (
          <View
            key={macro}
            // The first frame knows no width yet, and must not squeeze them either.
            style={[
              styles.place,
              width > 0 ? { width: width / visible } : { flexGrow: 1, width: leastWidth },
            ]}>
            {index > 0 && (
              <View style={styles.line}>
                <MacroDivider />
              </View>
            )}
            <Macro
              colorful={colorful}
              macro={macro}
              value={macro === 'netCarbs' ? calculateNetCarbs(macros) : macros[macro]}
            />
          </View>
        ))}
      </ScrollView>
    </View>
  );
}

const FITTED = { adjustsFontSizeToFit: true, minimumFontScale: 0.7, numberOfLines: 1 };

interface MacroProps {
  macro: DisplayedMacro;
  value?: number | null;
  colorful: boolean;
}

function Macro({ macro, value, colorful }: MacroProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  // Without a colour the figure keeps the default of Callout, while unit and name fall back to
  // tertiary.
  const color = colorful ? getColorForMacronutrient(macro, theme) : undefined;
  const figure = getDisplayableMacronutrientValue(value, macro, { showNoValueAsZero: true });
  // Calories go without a unit: the empty string drops the small text beside the figure, and trim
  // takes the space it would leave in the accessibility label.
  const unit = macro === 'calories' ? '' : getUnitForMacronutrient(macro);
  return (
    <View accessibilityLabel={`${startCase(macro)}: ${figure} ${unit}`.trim()} accessible style={styles.cell}>
      <View style={styles.value}>
        <Callout {...FITTED} color={color}>
          {figure}
        </Callout>
        {unit !== '' && (
          <Caption1 {...FITTED} color={color ?? 'tertiary'} style={styles.unit}>
            {unit}
          </Caption1>
        )}
      </View>
      <Caption1 {...FITTED} color={color ?? 'tertiary'} maxFontSizeMultiplier={1.2}>
        {getDisplayableMacronutrientName(macro, macro !== 'protein')}
      </Caption1>
    </View>
  );
}

/**
 * The line is 0 wide and centres its divider, so it straddles the border between two cells and
 * takes no width from either.
 */
const createStyles = stylesFromTheme(() => ({
  content: { flexDirection: 'row', minWidth: '100%' },
  place: { flexDirection: 'row' },
  line: { alignItems: 'center', flexDirection: 'row', justifyContent: 'center', width: 0 },
  cell: { alignItems: 'center', flex: 1, paddingHorizontal: 2 },
  value: { alignItems: 'baseline', flexDirection: 'row', justifyContent: 'center' },
  unit: { marginLeft: 2 },
}));
