/*
 * Draws a thumbs up and a thumbs down button, in a row or a column. Which one is lit comes from
 * selectedThumb alone; a press is passed to the caller, who must send the new value back before
 * anything changes here.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { IconOpacityButton } from '@/design-system/buttons/IconOpacityButton';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

type Thumb = 'up' | 'down';

interface ThumbsFeedbackProps {
  /**
   * Null and undefined both match neither side, so both thumbs are unlit and both report a press.
   */
  selectedThumb?: Thumb | null;
  /** A thumb that is chosen already is not reported again. */
  onThumbPress: (thumb: Thumb) => void;
  upButtonId?: string;
  downButtonId?: string;
  vertical?: boolean;
  style?: StyleProp<ViewStyle>;
}

export function ThumbsFeedback({
  selectedThumb,
  onThumbPress,
  upButtonId = 'thumbsUp',
  downButtonId = 'thumbsDown',
  vertical = false,
  style,
}: ThumbsFeedbackProps) {
  const styles = createStyles(useTheme());
  // Builds either button from its side. With 'up' selected, pressing up does nothing and pressing
  // down calls onThumbPress('down'); there is no press that clears the choice.
  const thumb = (side: Thumb, buttonId: string) => {
    const isSelected = side === selectedThumb;
    return (
      <IconOpacityButton
        accessibilityLabel={side === 'up' ? 'Thumbs up' : 'Thumbs down'}
        accessibilityState={{ selected: isSelected }}
        buttonId={buttonId}
        hitSlop={8}
        iconProps={{ size: 20, style: [styles.thumbIcon, isSelected && styles.selectedThumbIcon] }}
        name={side === 'up' ? 'thumb-up' : 'thumb-down'}
        onPress={() => !isSelected && onThumbPress(side)}
        style={styles.thumbButton}
      />
    );
  };
  return (
    <View style={[vertical ? styles.feedbackButtonsVertical : styles.feedbackButtons, style]}>
      {thumb('up', upButtonId)}
      {thumb('down', downButtonId)}
    </View>
  );
}

/**
 * The selected colour is put after the plain one in the icon's style list, and so replaces it.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  feedbackButtons: { flexDirection: 'row', gap: spacing.s },
  feedbackButtonsVertical: { flexDirection: 'column', gap: spacing.s },
  thumbButton: { backgroundColor: colors.overlay, borderRadius: borderRadii.s, padding: spacing.xs },
  thumbIcon: { color: colors.text.secondary },
  selectedThumbIcon: { color: colors.text.interactive },
}));
