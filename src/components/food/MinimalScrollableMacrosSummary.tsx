import { Fragment, useState } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';

import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Callout } from '@/design-system/typography/Callout';
import { Caption1 } from '@/design-system/typography/Caption1';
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

const CORE_CELLS = ['calories', 'protein', 'fat', 'saturatedFat', 'carbs'] as const;
const ALL_CELLS = [...CORE_CELLS, 'fiber', 'sugar', 'netCarbs'] as const;

interface MinimalScrollableMacrosSummaryProps {
  macros: Macros;
  showExtendedMacros: boolean;
  colorful: boolean;
  style?: StyleProp<ViewStyle>;
  contentStyle?: StyleProp<ViewStyle>;
}

/** Nutrients in one row. It takes touches only when it is too long and scrolls; else they reach the card behind it. */
export function MinimalScrollableMacrosSummary({
  macros,
  showExtendedMacros,
  colorful,
  style,
  contentStyle,
}: MinimalScrollableMacrosSummaryProps) {
  const styles = createStyles(useTheme());
  const [width, setWidth] = useState(0);
  const [contentWidth, setContentWidth] = useState(0);
  const isScrollable = contentWidth > width + 1; // rounding makes neither longer than the other
  return (
    <View pointerEvents={isScrollable ? 'auto' : 'none'} style={style}>
      <ScrollView
        contentContainerStyle={[styles.content, contentStyle]}
        horizontal
        onContentSizeChange={setContentWidth}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        scrollEnabled={isScrollable}
        showsHorizontalScrollIndicator={false}>
        {(showExtendedMacros ? ALL_CELLS : CORE_CELLS).map((macro, index) => (
          <Fragment key={macro}>
            {index > 0 && <MacroDivider />}
            <Macro
              colorful={colorful}
              macro={macro}
              value={macro === 'netCarbs' ? calculateNetCarbs(macros) : macros[macro]}
            />
          </Fragment>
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
  const color = colorful ? getColorForMacronutrient(macro, theme) : undefined;
  const figure = getDisplayableMacronutrientValue(value, macro, { showNoValueAsZero: true });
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

const createStyles = stylesFromTheme(() => ({
  content: { flexDirection: 'row', minWidth: '100%' },
  cell: { alignItems: 'center', flex: 1, minWidth: 44 },
  value: { alignItems: 'baseline', flexDirection: 'row', justifyContent: 'center' },
  unit: { marginLeft: 2 },
}));
