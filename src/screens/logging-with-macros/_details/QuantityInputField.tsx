/*
 * Sets up the search input for decimal amounts and lays the unit over its right end.
 */
import type { ComponentProps } from 'react';
import { Platform, StyleSheet, View } from 'react-native';

import { SearchInput } from '@/design-system/inputs/SearchInput';
import { Footnote } from '@/design-system/typography/Footnote';

/**
 * The caller's props are spread after the defaults and override them, as with another
 * keyboardType. showIcon is left out of the type so that the icon stays off.
 */
type QuantityInputFieldProps = Omit<ComponentProps<typeof SearchInput>, 'clearable' | 'showIcon'> & {
  /** Stands at the right end of the field. */
  unit?: string;
};

/** A field for an amount. */
export const QuantityInputField = ({ unit, style, ...props }: QuantityInputFieldProps) => (
  <View style={style}>
    <SearchInput
      autoCapitalize="none"
      autoCorrect={false}
      inputMode="decimal"
      keyboardType="decimal-pad"
      returnKeyType={Platform.OS === 'android' ? 'done' : 'default'}
      selectTextOnFocus
      showIcon={false}
      spellCheck={false}
      submitBehavior="submit"
      {...props}
    />
    {unit !== undefined && (
      <View pointerEvents="none" style={styles.unit}>
        <Footnote allowFontScaling={false} color="secondary" numberOfLines={2} style={styles.unitText}>
          {unit}
        </Footnote>
      </View>
    )}
  </View>
);

/**
 * The label spans from 120 off the left edge to 16 off the right: in a field 300 wide it has 164.
 * It lies on top of the input but takes no touches, so a tap on the unit still focuses the field.
 */
const styles = StyleSheet.create({
  unit: { bottom: 0, justifyContent: 'center', left: 120, position: 'absolute', right: 16, top: 0 },
  unitText: { textAlign: 'right' },
});
