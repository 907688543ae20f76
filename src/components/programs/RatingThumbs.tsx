/*
 * Shows a thumb up and a thumb down, each with a caption, and reports the pressed one through
 * onPress. The chosen rating comes in from the parent as selected, so a press changes nothing on
 * screen until the parent passes it back.
 */
import { View } from 'react-native';

import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';

export type Rating = 'up' | 'down';

interface RatingThumbsProps {
  upButtonId: string;
  downButtonId: string;
  /**
   * Undefined leaves both thumbs unmarked, the state before a rating is given.
   */
  selected?: Rating;
  /**
   * Called on every press, also on the thumb that is already selected. Whether that clears the
   * rating is for the parent to decide.
   */
  onPress: (rating: Rating) => void;
}

/**
 * The order here is the order on screen. "as const" keeps the ratings as the literals "up" and
 * "down"; as plain strings they would not fit onPress.
 */
const THUMBS = [
  { rating: 'up', icon: 'thumb-up', label: 'Great' },
  { rating: 'down', icon: 'thumb-down', label: 'Not helpful' },
] as const;

/** Two thumbs with their meaning under them. */
export function RatingThumbs({ upButtonId, downButtonId, selected, onPress }: RatingThumbsProps) {
  const styles = createStyles(useTheme());
  return (
    <View style={styles.row}>
      {THUMBS.map(({ rating, icon, label }) => {
        // Marks at most one thumb, by colour, by a bolder caption and in the accessibility state.
        const isSelected = rating === selected;
        return (
          <OpacityButton
            accessibilityLabel={label}
            accessibilityState={{ selected: isSelected }}
            buttonId={rating === 'up' ? upButtonId : downButtonId}
            hitSlop={10}
            key={rating}
            onPress={() => onPress(rating)}>
            <View style={styles.thumb}>
              <View style={styles.disc}>
                <TideraIcon color={isSelected ? 'interactiveTint' : 'secondary'} name={icon} size={24} />
              </View>
              <Caption1
                color={isSelected ? 'interactive' : 'secondary'}
                fontWeight={isSelected ? '600' : undefined}>
                {label}
              </Caption1>
            </View>
          </OpacityButton>
        );
      })}
    </View>
  );
}

/**
 * The minimum width gives a short caption such as "Great" a column that doesn't shrink to its
 * text.
 */
const createStyles = stylesFromTheme(({ borderRadii, colors, spacing }) => ({
  row: { flexDirection: 'row', gap: spacing.xl, justifyContent: 'center' },
  thumb: { alignItems: 'center', gap: spacing.xs, minWidth: 72 },
  disc: { backgroundColor: colors.background.glass, borderRadius: borderRadii.md, padding: spacing.sm },
}));
