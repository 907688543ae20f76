import type { ComponentProps } from 'react';

import { GlyphButton } from '@/design-system/buttons/GlyphButton';

interface AddFoodItemButtonProps {
  onPress: () => void;
  iconName?: ComponentProps<typeof GlyphButton>['name'];
  /** What it adds, for screen readers. */
  itemName?: string;
}

/** Adds the food of its row at once. */
export const AddFoodItemButton = ({
  iconName = 'add-circle',
  itemName = 'item',
  onPress,
}: AddFoodItemButtonProps) => (
  <GlyphButton
    accessibilityLabel={`Add ${itemName}`}
    buttonId="FoodItemSummary.addFoodItemButton"
    iconProps={{ color: 'tertiary', size: 24 }}
    name={iconName}
    onPress={onPress}
  />
);
