import { useState } from 'react';
import { View } from 'react-native';

import { WEIGHT_OPTIONS } from '@/data/weight/weightConstants';
import { Picker } from '@/design-system/inputs/Picker';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Body } from '@/design-system/typography/Body';
import { Title3 } from '@/design-system/typography/Title3';

/** For a member whose weight the usual wheel does not reach. */
const ALL_POUNDS = Array.from({ length: 999 }, (_, index) => String(index + 1));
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
  const [isWide, setIsWide] = useState(false);
  // Once wide it stays so, or the member could not turn back.
  if (!isWide && !WEIGHT_OPTIONS.includes(wholeText)) setIsWide(true);
  return (
    <View style={styles.row}>
      <Picker
        {...WHEEL}
        accessibilityLabel="Pounds"
        items={isWide ? ALL_POUNDS : WEIGHT_OPTIONS}
        // The wheel begins anew where its values have changed their places.
        key={String(isWide)}
        onValueChange={(pounds) => onValueChange(`${pounds}.${tenth}`)}
        selectedValue={wholeText}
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
