import { View } from 'react-native';

import { WEIGHT_OPTIONS } from '@/data/weight/weightConstants';
import { Picker } from '@/design-system/inputs/Picker';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Title3 } from '@/design-system/typography/Title3';

const [FIRST = ''] = WEIGHT_OPTIONS;
const DIGITS = Array.from({ length: 10 }, (_, digit) => String(digit));
const WHEEL = { itemHeight: 60, visibleItemsCount: 5, textSize: 40, allowFontScaling: false };

interface WeightPickerProps {
  /** Pounds, with one decimal at the most. */
  selectedValue: string;
  onValueChange: (value: string) => void;
}

/** Whole pounds and tenths on two wheels. */
export function WeightPicker({ selectedValue, onValueChange }: WeightPickerProps) {
  const styles = createStyles(useTheme());
  const value = Number(selectedValue);
  const whole = Math.floor(value);
  const wholeText = String(whole);
  const tenth = Math.min(9, Math.round((value - whole) * 10));
  return (
    <View style={styles.row}>
      <Picker
        {...WHEEL}
        accessibilityLabel="Pounds"
        items={WEIGHT_OPTIONS}
        onValueChange={(pounds) => onValueChange(`${pounds}.${tenth}`)}
        // One that the wheel does not have stays as it is until the member turns it.
        selectedValue={WEIGHT_OPTIONS.includes(wholeText) ? wholeText : FIRST}
        style={styles.whole}
      />
      <Body fontSize={24} fontWeight="700">
        .
      </Body>
      <Picker
        {...WHEEL}
        accessibilityLabel="Tenths of a pound"
        items={DIGITS}
        onValueChange={(digit) => onValueChange(`${whole}.${digit}`)}
        selectedValue={String(tenth)}
        style={styles.tenth}
      />
      <Title3>lbs</Title3>
    </View>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    height: 300,
    justifyContent: 'center',
    marginHorizontal: spacing.m,
  },
  whole: { width: 100 },
  tenth: { width: 50 },
}));
