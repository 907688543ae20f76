/*
 * Draws one mode as a tab with an icon and a title, over a highlight that fades and grows in when
 * the mode is selected. It holds no state: the parent says which mode is selected, and a press
 * hands the button's own mode back to the parent. Icon and title are looked up by mode in the
 * shared configuration.
 */
import { memo } from 'react';
import { View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';

import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { GlassBorder } from '@/design-system/cards/GlassBorder';
import { Animation } from '@/design-system/press/Animation';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1Strong } from '@/design-system/typography/Caption1Strong';
import type { LogInputMode } from '@/navigation/core/logInputModes';

import { ADD_ITEMS_MODE_SELECTOR_HEIGHT } from '../_utils/loggingHeights';
import { ADD_ITEMS_INPUT_MODE_CONFIGS } from './ADD_ITEMS_INPUT_MODE_CONFIGS';

/** Between a button and its neighbours. */
const GAP = 4;

interface InputModeButtonProps {
  mode: LogInputMode;
  isSelected: boolean;
  /**
   * Is given the mode, so a parent can pass the same function to all its buttons. A new function
   * on each render would defeat the memo below.
   */
  onPress: (mode: LogInputMode) => void;
  buttonId?: string;
}

/** Is drawn anew only when it is chosen or no longer is. */
export const InputModeButton = memo(function InputModeButton({
  mode,
  isSelected,
  onPress,
  buttonId = `LoggingInputModeSelector.${mode}`,
}: InputModeButtonProps) {
  const styles = createStyles(useTheme());
  const { IconComponent, title } = ADD_ITEMS_INPUT_MODE_CONFIGS[mode];
  // Follows isSelected: on selection the opacity runs from 0 to 1 and the scale from 0.5 to 1, and
  // both run back when another mode is chosen.
  const highlight = useAnimatedStyle(() => ({
    opacity: withTiming(isSelected ? 1 : 0, Animation.Highlight),
    transform: [{ scale: withTiming(isSelected ? 1 : 0.5, { duration: Animation.Duration.Highlight }) }],
  }));
  // The highlight comes before the button so that it lies behind icon and title, and it lets
  // touches through to the button.
  return (
    <View style={styles.place}>
      <Animated.View pointerEvents="none" style={[styles.highlight, highlight]}>
        <GlassBorder borderRadius={12} style={styles.highlightGround} />
      </Animated.View>
      <OpacityButton
        accessibilityLabel={title}
        accessibilityRole="tab"
        accessibilityState={{ selected: isSelected }}
        buttonId={buttonId}
        onPress={() => onPress(mode)}
        style={styles.button}>
        <IconComponent color={isSelected ? 'interactiveTint' : 'tertiary'} />
        <Caption1Strong
          maxFontSizeMultiplier={1.2}
          numberOfLines={1}
          style={[styles.title, isSelected && styles.titleSelected]}>
          {title}
        </Caption1Strong>
      </OpacityButton>
    </View>
  );
});

/**
 * The highlight reaches GAP past the button on both sides, just as far as the margin of its place.
 * Two neighbours stand 4 + 4 = 8 points apart, so their highlights meet in the middle without
 * overlapping while one fades out and the other in. A change to GAP moves margin and highlight
 * together.
 */
const createStyles = stylesFromTheme(({ colors }) => ({
  place: { marginHorizontal: GAP },
  button: {
    alignItems: 'center',
    height: ADD_ITEMS_MODE_SELECTOR_HEIGHT,
    justifyContent: 'center',
    minWidth: 44,
  },
  highlight: { bottom: 2, left: -GAP, position: 'absolute', right: -GAP, top: 2 },
  highlightGround: { backgroundColor: colors.background.glass, flex: 1 },
  title: { color: colors.text.secondary, fontWeight: '500' },
  titleSelected: { color: colors.text.primary, fontWeight: '600' },
}));
