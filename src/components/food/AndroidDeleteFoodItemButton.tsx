import { GlyphButton } from '@/design-system/buttons/GlyphButton';

interface AndroidDeleteFoodItemButtonProps {
  onPress: () => void;
  /** What it removes, for screen readers. */
  itemName?: string;
}

/** Android's rows have no menu, so they offer this instead. */
export const AndroidDeleteFoodItemButton = ({
  itemName = 'item',
  onPress,
}: AndroidDeleteFoodItemButtonProps) => (
  <GlyphButton
    accessibilityLabel={`Remove ${itemName}`}
    buttonId="FoodItemSummary.deleteFoodItemButton"
    iconProps={{ color: 'tertiary', size: 24 }}
    name="delete-forever"
    onPress={onPress}
  />
);
