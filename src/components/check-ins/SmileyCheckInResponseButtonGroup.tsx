/*
 * Draws a row of radio buttons with a face on each and reports the rating of the one pressed. The
 * `RATINGS` list drives it: an entry's place gives the rating, and its text gives the spoken label
 * and the React key. The selection is held by the caller, so a press shows only after
 * `selectedRating` has changed.
 */
import { type StyleProp, View, type ViewStyle } from 'react-native';

import { OpacityButton } from '@/design-system/buttons/OpacityButton';
import { HexOpacity } from '@/design-system/theme/HexOpacity';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';

import { SmileyCheckInResponseIcon } from './SmileyCheckInResponseIcon';

/** What a screen reader says of the faces. */
const RATINGS = ['Very low', 'Low', 'Okay', 'Good', 'Great'];

interface SmileyCheckInResponseButtonGroupProps {
  /**
   * When undefined, no face is selected.
   */
  selectedRating?: number;
  /**
   * Also called for the face that is already selected; there is no press that clears the rating.
   */
  onSelect: (rating: number) => void;
  style?: StyleProp<ViewStyle>;
}

/** Five faces, from the lowest rating, 1, to the highest. */
export function SmileyCheckInResponseButtonGroup({
  selectedRating,
  onSelect,
  style,
}: SmileyCheckInResponseButtonGroupProps) {
  const { colors } = useTheme();
  const styles = createStyles(useTheme());
  return (
    <View accessibilityRole="radiogroup" style={[styles.group, style]}>
      {RATINGS.map((label, index) => {
        // 'Very low' at index 0 is rating 1 and 'Great' at index 4 is rating 5. The icon turns
        // this back with `rating - 1`, so `RATINGS` and its list of mouths must keep the same
        // order and length.
        const rating = index + 1;
        const isSelected = rating === selectedRating;
        return (
          <OpacityButton
            accessibilityLabel={label}
            accessibilityRole="radio"
            accessibilityState={{ checked: isSelected }}
            buttonId={`check-in-response-${rating}`}
            containerStyle={styles.cell}
            key={label}
            onPress={() => onSelect(rating)}
            style={[styles.pill, isSelected && styles.selected]}>
            <SmileyCheckInResponseIcon
              color={isSelected ? colors.buttons.filled.text : colors.text.secondary}
              rating={rating}
            />
          </OpacityButton>
        );
      })}
    </View>
  );
}

/**
 * In dark mode the border is transparent but keeps its width, so a pill has the same size in both
 * modes. `selected` comes after `pill` in the style array and so replaces its background and
 * border colours. The opacity is joined to the gray as text, which needs a colour string that can
 * take such a suffix.
 */
const createStyles = stylesFromTheme(({ colors, dangerouslyUsePaletteColors: { gray }, dark }) => ({
  group: { flexDirection: 'row', gap: 6 },
  cell: { flex: 1 },
  pill: {
    alignItems: 'center',
    backgroundColor: dark ? gray[200] + HexOpacity.percent16 : colors.background.secondary,
    borderColor: dark ? colors.transparent : colors.border,
    borderRadius: 43,
    borderWidth: 1,
    height: 40,
    justifyContent: 'center',
  },
  selected: {
    backgroundColor: colors.buttons.filled.background,
    borderColor: colors.buttons.filled.background,
  },
}));
