/*
 * Shows a meal as a card with a photo on top and its time and name below. The card and the
 * analysis further down get their press handler from the same hook, so both open the same editing
 * flow. A meal without a photo of its own gets a built-in picture instead.
 */
import { Image, View } from 'react-native';

import { FoodImage } from '@/components/food/FoodImage';
import type { UiEntry } from '@/data/entries/UiEntry';
import type { FoodLogWithFoodItems } from '@/data/logs/hooks/FoodLogWithFoodItems';
import { RaisedCard } from '@/design-system/cards/RaisedCard';
import { TideraIcon } from '@/design-system/icons/TideraIcon';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Caption1 } from '@/design-system/typography/Caption1';
import { Title3 } from '@/design-system/typography/Title3';
import meal from '@/images/poached-egg-with-vegetables.jpg';
import { displayableRelativeDateTime } from '@/lib/dateHelper/dateTexts';

import { useNavigateToMealEdit } from './useNavigateToMealEdit';

interface MealReviewBasicInfoProps {
  entry: UiEntry;
  /**
   * May be null, and the card can be pressed all the same; the value is handed on to the edit hook
   * as it is.
   */
  foodLogWithFoodItems: FoodLogWithFoodItems | null;
}

/** The meal itself: its photo, time and name. A press opens it to be changed. */
export function MealReviewBasicInfo({ entry, foodLogWithFoodItems }: MealReviewBasicInfoProps) {
  const styles = createStyles(useTheme());
  const edit = useNavigateToMealEdit(entry, foodLogWithFoodItems);
  // An empty image key counts as no photo, and an empty title gives way to the note. Only the
  // member's own photo can be opened in full screen.
  return (
    <RaisedCard accessibilityHint="Edits the meal" cardId="mealReview.basicInfo" onPress={edit}>
      {entry.imageKey ? (
        <FoodImage
          contentFit="cover"
          fullScreenEnabled
          imageKey={entry.imageKey}
          style={styles.photo}
          title={entry.title}
        />
      ) : (
        <Image accessibilityIgnoresInvertColors source={meal} style={[styles.photo, styles.builtIn]} />
      )}
      <View style={styles.texts}>
        <View style={styles.row}>
          <Caption1 color="tertiary">{displayableRelativeDateTime(entry.timestamp)}</Caption1>
          <TideraIcon color="tertiary" name="edit" size="tiny" />
        </View>
        <Title3 color="secondary" ellipsizeMode="tail" fontWeight="500" numberOfLines={2}>
          {entry.title || entry.note}
        </Title3>
      </View>
    </RaisedCard>
  );
}

/**
 * Both pictures share one size, so the card keeps its layout whichever is shown. The built-in one
 * is dimmed to 0.7, which sets it apart from a real photo.
 */
const createStyles = stylesFromTheme(({ spacing }) => ({
  photo: { height: 160, width: '100%' },
  builtIn: { opacity: 0.7 },
  texts: { gap: spacing.xs, padding: spacing.m },
  row: { alignItems: 'center', flexDirection: 'row', justifyContent: 'space-between' },
}));
