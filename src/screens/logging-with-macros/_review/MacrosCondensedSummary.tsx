/*
 * Shows calories, protein, fat and carbs of the whole meal in one row, from the totals that the
 * store derives. Sighted users get short labels, while a screen reader gets one sentence for the
 * entire row.
 */
import { StyleSheet, View } from 'react-native';

import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { Caption1 } from '@/design-system/typography/Caption1';
import { Caption1Strong } from '@/design-system/typography/Caption1Strong';
import { getDisplayableMacronutrientValue } from '@/lib/macros/macroTexts';

/**
 * The order here is the order on screen. Labels serve as React keys and must stay distinct, and
 * `as const` keeps the macro names literal so that they can index the totals.
 */
const SHOWN = [
  { macro: 'calories', label: 'Cal', name: 'calories' },
  { macro: 'protein', label: 'P', name: 'grams of protein' },
  { macro: 'fat', label: 'F', name: 'grams of fat' },
  { macro: 'carbs', label: 'C', name: 'grams of carbs' },
] as const;

/** The meal's totals on one line. */
export function MacrosCondensedSummary() {
  const macros = useLoggingWithMacrosState(({ derived }) => derived.logMacros);
  const areSomeUnknown = useLoggingWithMacrosState((state) => state.unreadItems !== null);
  // While unreadItems is not null no totals appear, rather than sums that leave foods out.
  if (areSomeUnknown) return null;
  const totals = SHOWN.map(({ macro, ...texts }) => ({
    ...texts,
    value: getDisplayableMacronutrientValue(macros[macro], macro, { showNoValueAsZero: true }),
  }));
  // Displayed values of 520, 30, 12 and 60 are read as "520 calories, 30 grams of protein, 12
  // grams of fat, 60 grams of carbs".
  return (
    <View
      accessibilityLabel={totals.map(({ name, value }) => `${value} ${name}`).join(', ')}
      accessible
      style={styles.row}>
      {totals.map(({ label, value }) => (
        <View key={label} style={styles.total}>
          <Caption1Strong allowFontScaling={false} color="secondary" style={styles.text}>
            {value}
          </Caption1Strong>
          <Caption1 allowFontScaling={false} color="tertiary" style={styles.text}>
            {label}
          </Caption1>
        </View>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 6, justifyContent: 'center' },
  total: { alignItems: 'baseline', flexDirection: 'row', gap: 3 },
  text: { lineHeight: undefined },
});
