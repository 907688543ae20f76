/*
 * Draws a row of chips, one for each unit, and reports a press with the unit's name. It holds no
 * state: the chip whose name equals selectedUnit is the marked one, so a press shows only once the
 * owner passes the new unit back. Taps work while the keyboard is up and leave it there, so the
 * unit can be changed in the middle of typing an amount.
 */
import { memo } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

import { Layout } from '@/constants/Layout';
import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';

interface ServingUnitOptionProps {
  unit: string;
  isSelected: boolean;
  onPress: (unit: string) => void;
}

/**
 * onPress takes the unit, so that all chips can share one function. The memo skips a chip only
 * while that function, the unit and the selection stay the same.
 */
const ServingUnitOption = memo(function ServingUnitOption({
  unit,
  isSelected,
  onPress,
}: ServingUnitOptionProps) {
  const styles = createStyles(useTheme());
  return (
    <OpacityButton
      accessibilityLabel={unit}
      accessibilityState={{ selected: isSelected }}
      containerStyle={layout.reach}
      onPress={() => onPress(unit)}>
      <GlassBorder borderRadius={16} style={[styles.chip, isSelected && styles.selectedChip]}>
        <Footnote style={isSelected && styles.selectedText}>{unit}</Footnote>
      </GlassBorder>
    </OpacityButton>
  );
});

/**
 * The units must be distinct, since the name serves both as key and as the test for selection; two
 * equal names would both be marked.
 */
interface ServingUnitPickerProps {
  selectableUnits: readonly string[];
  selectedUnit: string;
  onPress: (unit: string) => void;
}

/** The units in which a food can be measured. They scroll when they need more room than there is. */
export const ServingUnitPicker = ({ selectableUnits, selectedUnit, onPress }: ServingUnitPickerProps) => (
  <ScrollView
    contentContainerStyle={layout.row}
    horizontal
    keyboardDismissMode="none"
    keyboardShouldPersistTaps="always"
    showsHorizontalScrollIndicator={false}
    style={layout.list}>
    {selectableUnits.map((unit) => (
      <ServingUnitOption isSelected={unit === selectedUnit} key={unit} onPress={onPress} unit={unit} />
    ))}
  </ScrollView>
);

/**
 * Without flexGrow 0 the scroll view would take up spare height in its parent. The minimum height
 * of 44 gives a chip a touch area taller than its drawn shape.
 */
const layout = StyleSheet.create({
  list: { flexGrow: 0 },
  row: { gap: 8, paddingHorizontal: Layout.padding.screenHorizontal },
  reach: { justifyContent: 'center', minHeight: 44 },
});

/**
 * A selected chip swaps the colours: the text colour becomes its ground and the background colour
 * its text.
 */
const createStyles = stylesFromTheme(({ colors }) => ({
  chip: { backgroundColor: colors.background.glass, paddingHorizontal: 14, paddingVertical: 6 },
  selectedChip: { backgroundColor: colors.text.primary },
  selectedText: { color: colors.background.primary },
}));
