/*
 * Shows one pill for each default time period in a row and marks the chosen one. It holds no
 * state: a press only hands the period's id to onSelect, and the mark moves when the parent passes
 * that id back as selected.
 */
import { View } from 'react-native';

import { Control } from '@/design-system/press/Control';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';

import { DEFAULT_TIME_PERIODS, type TimePeriod } from '../_utils/timePeriods';

interface TimePeriodSelectorProps {
  selected: TimePeriod;
  onSelect: (id: TimePeriod) => void;
}

export function TimePeriodSelector({ selected, onSelect }: TimePeriodSelectorProps) {
  const theme = useTheme();
  const styles = createStyles(theme);
  return (
    <View style={styles.row}>
      {DEFAULT_TIME_PERIODS.map(({ id, label }) => {
        // Drives the accessibility state, the pill's background and the text colour together, so
        // that what is seen and what a screen reader tells agree.
        const isSelected = id === selected;
        return (
          <Control
            accessibilityState={{ selected: isSelected }}
            elementId={`goalDashboard.period[${id}]`}
            key={id}
            onPress={() => onSelect(id)}>
            <View style={[styles.pill, isSelected && styles.selected]}>
              <Caption1 color={isSelected ? theme.colors.buttons.filled.text : 'primary'}>{label}</Caption1>
            </View>
          </Control>
        );
      })}
    </View>
  );
}

const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  row: { flexDirection: 'row', justifyContent: 'space-between', marginHorizontal: spacing.m },
  pill: { borderRadius: 100, paddingHorizontal: 16, paddingVertical: 8 },
  selected: { backgroundColor: colors.buttons.filled.background },
}));
