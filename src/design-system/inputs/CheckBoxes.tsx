/*
 * Turns a list of options into radio rows and marks the one whose value equals `selectedValue`. A
 * press only reports the value; the mark moves once the caller passes it back.
 */
import { StyleSheet, View } from 'react-native';

import { Control } from '@/design-system/press/Control';
import { Title } from '@/design-system/typography/older/Title';

import { CheckBox } from './CheckBox';

interface CheckBoxesProps<V> {
  /**
   * Values must also differ as strings, because `String(value)` is the row's key: `1` and `'1'`
   * would clash.
   */
  options: readonly { title: string; value: V }[];
  selectedValue?: V;
  onChange: (value: V) => void;
}

/** One choice of several, a row each. */
export const CheckBoxes = <V extends string | number | boolean | null | undefined>({
  options,
  selectedValue,
  onChange,
}: CheckBoxesProps<V>) =>
  options.map(({ title, value }) => {
    // Strict equality: with no `selectedValue` given, an option whose value is `undefined` counts
    // as chosen.
    const isChosen = value === selectedValue;
    return (
      <Control
        accessibilityRole="radio"
        accessibilityState={{ checked: isChosen }}
        key={String(value)}
        onPress={() => onChange(value)}>
        <View style={styles.listItem}>
          <CheckBox checked={isChosen} />
          <Title style={styles.checkboxText}>{title}</Title>
        </View>
      </Control>
    );
  });

const styles = StyleSheet.create({
  listItem: { alignItems: 'center', flexDirection: 'row', paddingVertical: 8 },
  checkboxText: { marginLeft: 12, textAlign: 'right' },
});
