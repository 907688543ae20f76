/*
 * Draws one food as a pressable row with its icon, name, details and up to two controls at the
 * end. The name also labels the plus and delete buttons for screen readers. Beside the drawing, an
 * effect logs an error when the serving has come without a unit; the row is shown all the same.
 */
import { type ComponentProps, memo, type ReactElement, useEffect } from 'react';
import type { StyleProp, TextStyle, ViewStyle } from 'react-native';

import { DevicePlatform } from '@/constants/DevicePlatform';
import { Layout } from '@/constants/Layout';
import { useBlockableParentPressHandlerWithChildContextMenu } from '@/design-system/menus/useBlockableParentPressHandlerWithChildContextMenu';
import { ControlFace } from '@/design-system/press/ControlFace';
import { PressableWithHighlight } from '@/design-system/press/PressableWithHighlight';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { Footnote } from '@/design-system/typography/Footnote';
import { Headline } from '@/design-system/typography/Headline';
import { logger } from '@/lib/instrumentation/logger';

import { AddFoodItemButton } from './AddFoodItemButton';
import { AndroidDeleteFoodItemButton } from './AndroidDeleteFoodItemButton';
import { foodItemDetails, type ShownFood } from './foodItemDetails';
import { FoodItemIcon } from './FoodItemIcon';

interface FoodItemListItemProps extends ShownFood {
  name: string;
  iconUrl?: string;
  /**
   * Like the other handlers and the menu element, it should keep its identity between renders, or
   * the memo of the row has no effect.
   */
  onPress: () => void;
  /** Without it there is no plus button. */
  onPressPlusButton?: () => void;
  /**
   * Used on Android only, where it takes the place of `DropDownMenuPressable`. Without it, the
   * menu element is rendered on Android too if one is given.
   */
  onPressDeleteButton?: () => void;
  /** The trigger of the item's menu, which Android does not have. */
  DropDownMenuPressable?: ReactElement;
  addIconName?: ComponentProps<typeof AddFoodItemButton>['iconName'];
  nameStyle?: StyleProp<TextStyle>;
  style?: StyleProp<ViewStyle>;
}

/** The row of a food in every list: its picture, its name, and what is in a serving. */
export const FoodItemListItem = memo(function FoodItemListItem({
  name,
  macros,
  provider,
  iconUrl,
  serving,
  onPress,
  onPressPlusButton,
  onPressDeleteButton,
  DropDownMenuPressable,
  addIconName,
  nameStyle,
  style,
}: FoodItemListItemProps) {
  const styles = createStyles(useTheme());
  // The row contains controls of its own, so its press goes through this hook and not straight to
  // `onPress`.
  const press = useBlockableParentPressHandlerWithChildContextMenu(onPress);
  useReportMissingUnit({ macros, provider, serving });
  return (
    <PressableWithHighlight holdsControls onPress={press} pressableId="FoodItem" style={[styles.row, style]}>
      <>
        <FoodItemIcon iconUrl={iconUrl} style={styles.icon} />
        <ControlFace style={styles.texts}>
          <Headline style={nameStyle}>{name}</Headline>
          <Footnote color="tertiary">{foodItemDetails({ macros, provider, serving })}</Footnote>
        </ControlFace>
        {onPressPlusButton && (
          <AddFoodItemButton iconName={addIconName} itemName={name} onPress={onPressPlusButton} />
        )}
        {DevicePlatform.isAndroid && onPressDeleteButton ? (
          <AndroidDeleteFoodItemButton itemName={name} onPress={onPressDeleteButton} />
        ) : (
          DropDownMenuPressable
        )}
      </>
    </PressableWithHighlight>
  );
});

function useReportMissingUnit({ provider, serving }: ShownFood) {
  // Reports after the render, and again only when `provider` or the `serving` object changes. A
  // parent that builds a new serving on each render would log the same food over and over.
  useEffect(() => {
    // A food without a serving is fine and passes silently. Only a null or undefined unit counts
    // as missing, not an empty one.
    if (!serving || (serving.unit !== undefined && serving.unit !== null)) return;
    // Sends the names of the serving's fields and not their values, which is enough to see whether
    // the unit is absent or null.
    logger.error('[FoodItemListItem] serving.unit is undefined - potential data corruption', {
      provider,
      servingKeys: Object.keys(serving),
    });
  }, [provider, serving]);
}

/**
 * `texts` takes all the free width and so pushes the controls to the right edge. The row centres
 * its children, but the icon stays at the top beside the name when the text runs over several
 * lines.
 */
const createStyles = stylesFromTheme(({ colors, spacing }) => ({
  row: {
    alignItems: 'center',
    backgroundColor: colors.background.glass,
    flexDirection: 'row',
    gap: spacing.sm,
    paddingLeft: Layout.padding.screenHorizontal,
    paddingRight: spacing.m,
    paddingVertical: spacing.sm,
  },
  icon: { alignSelf: 'flex-start', marginTop: spacing.xxs },
  texts: { flex: 1, gap: spacing.xxs },
}));
