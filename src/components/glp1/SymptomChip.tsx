/*
 * Draws a symptom as a rounded chip that works as a checkbox. It holds no selection of its own: a
 * press only calls onPress, and the look changes when the parent passes a new selected value. One
 * theme color, picked by that value, serves the text, the fill and the border.
 */
import { StyleSheet, View } from 'react-native';
import Animated from 'react-native-reanimated';

import type { QuestionOption } from '@/data/glp1/glp1DoseAnswers';
import { Control } from '@/design-system/press/Control';
import { usePressAnimation } from '@/design-system/press/usePressAnimation';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';

interface SymptomChipProps {
  option: QuestionOption;
  selected: boolean;
  disabled: boolean;
  onPress: () => void;
}

/** One symptom that the member can tick. */
export function SymptomChip({ option, selected, disabled, onPress }: SymptomChipProps) {
  const { text } = useTheme().colors;
  // The fill and the border append an opacity to the end of this string, so the theme color has to
  // be in a form that takes such a suffix, as "#RRGGBB" does.
  const color = selected ? text.interactive : text.secondary;
  // The highlight gets the radius of the chip itself, so the two stay alike when the style
  // changes.
  const { HighlightOverlay, onActiveStateChange, scaleStyle } = usePressAnimation({
    scale: 1.03,
    borderRadius: styles.chip.borderRadius,
  });
  return (
    <Animated.View style={scaleStyle}>
      <Control
        accessibilityLabel={option.label}
        accessibilityRole="checkbox"
        accessibilityState={{ checked: selected, selected }}
        disabled={disabled}
        elementId={`glp1SymptomLog.option.${option.value}`}
        onActiveStateChange={onActiveStateChange}
        onPress={onPress}>
        <View
          style={[
            styles.chip,
            { backgroundColor: color + HexOpacity.percent20, borderColor: color + HexOpacity.percent50 },
          ]}>
          <Footnote style={{ color }}>{option.label}</Footnote>
          <HighlightOverlay />
        </View>
      </Control>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  chip: { borderRadius: 18, borderWidth: 1, overflow: 'hidden', paddingHorizontal: 14, paddingVertical: 8 },
});
