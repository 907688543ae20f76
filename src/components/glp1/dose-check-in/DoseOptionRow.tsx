/*
 * Draws one answer to the dose question as a row that works as a radio button, with its label, an
 * explainer if there is one, and a check or an empty circle. The parent decides which row is
 * selected and what a press does. The explainer is looked up by the option's value and serves both
 * the visible text and the screen reader.
 */
import { View } from 'react-native';
import Animated from 'react-native-reanimated';

import { getDoseOptionExplainer, type QuestionOption } from '@/data/glp1/glp1DoseAnswers';
import { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import { Control } from '@/design-system/press/Control';
import { usePressAnimation } from '@/design-system/press/usePressAnimation';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';
import { Headline } from '@/design-system/typography/Headline';

interface DoseOptionRowProps {
  option: QuestionOption;
  selected: boolean;
  disabled: boolean;
  onPress: () => void;
}

/** One thing that can have become of a dose. */
export function DoseOptionRow({ option, selected, disabled, onPress }: DoseOptionRowProps) {
  const styles = createStyles(useTheme());
  const { HighlightOverlay, onActiveStateChange, scaleStyle } = usePressAnimation({ scale: 1.01 });
  // Not each option needs to have one; without it the row shows the label alone.
  const explainer = getDoseOptionExplainer(option.value);
  // The label set here takes the place of the texts inside the control for a screen reader, so the
  // explainer has to be joined in. "Taken" with "On time" would be read as "Taken. On time"; a
  // missing explainer is filtered out and leaves no stray full stop.
  return (
    <Animated.View style={scaleStyle}>
      <Control
        accessibilityLabel={[option.label, explainer].filter(Boolean).join('. ')}
        accessibilityRole="radio"
        accessibilityState={{ checked: selected, selected }}
        disabled={disabled}
        elementId={`glp1DoseCheckIn.option.${option.value}`}
        onActiveStateChange={onActiveStateChange}
        onPress={onPress}>
        <View style={styles.row}>
          <View style={styles.texts}>
            <Headline>{option.label}</Headline>
            {explainer && <Caption1 color="secondary">{explainer}</Caption1>}
          </View>
          <TideraCommunityIcon
            color={selected ? 'interactiveTint' : 'tertiary'}
            name={selected ? 'check' : 'radiobox-blank'}
            size={22}
          />
          <HighlightOverlay />
        </View>
      </Control>
    </Animated.View>
  );
}

/**
 * The texts take the free width, which keeps the icon at the end of the row. The minimum height
 * keeps rows without an explainer from becoming too low.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  row: {
    alignItems: 'center',
    flexDirection: 'row',
    gap: spacing.m,
    minHeight: 58,
    paddingHorizontal: spacing.m,
    paddingVertical: spacing.s,
  },
  texts: { flex: 1, gap: spacing.xxs },
}));
