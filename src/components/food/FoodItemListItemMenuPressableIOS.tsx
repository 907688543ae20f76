/*
 * Builds a grouped context menu for one food from fixed tables of entries, and offers an entry if
 * the props hold its handler. The same filtered list feeds both the menu that is drawn and the
 * lookup of what was chosen, so a choice can't reach an entry that wasn't offered. Opening,
 * closing and choosing are each recorded with the mode, which depends on whether there are
 * children.
 */
import { memo, type ReactNode } from 'react';
import { StyleSheet } from 'react-native';

import { DevicePlatform } from '@/constants/DevicePlatform';
import { ThreeDotMenuIcon } from '@/design-system/icons/ThreeDotMenuIcon';
import { ContextMenu } from '@/design-system/menus/ContextMenu';
import type { MenuAction, MenuEvent } from '@/design-system/menus/MenuAction';
import { useContextMenuHandler } from '@/design-system/menus/useContextMenuHandler';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

/**
 * The optional handlers double as switches: leaving one out hides its entry.
 */
interface FoodItemMenuActions {
  onPressDuplicateItem: () => void;
  onPressDeleteItem: () => void;
  onPressChangeServing?: () => void;
  onPressSplitIntoKnownIngredients?: () => void;
  onPressEditItem?: () => void;
  onPressSplitIntoPossibleIngredients?: () => void;
  onPressSwapItem?: () => void;
  onPressCopyFoodName?: () => void;
}

interface FoodItemListItemMenuProps extends FoodItemMenuActions {
  /** A long press on them opens the menu. Without any, three dots do. */
  children?: ReactNode;
  /**
   * Changes the title alone; analytics record Remove Item for both wordings.
   */
  deleteItemWording?: 'remove' | 'delete';
}

interface Entry {
  title: string;
  systemIcon: string;
  handler: keyof FoodItemMenuActions;
  /** What analytics call it. */
  event: string;
}

const REFINEMENTS: Entry[] = [
  {
    title: 'Change serving',
    systemIcon: 'pencil',
    handler: 'onPressChangeServing',
    event: 'Change Serving',
  },
  {
    title: 'Explore known ingredients',
    systemIcon: 'list.bullet',
    handler: 'onPressSplitIntoKnownIngredients',
    event: 'Split Into Known Ingredients',
  },
  { title: 'Edit item', systemIcon: 'pencil', handler: 'onPressEditItem', event: 'Edit Item' },
];
const AI_REFINEMENTS: Entry[] = [
  {
    title: 'Explore possible ingredients',
    systemIcon: 'list.bullet',
    handler: 'onPressSplitIntoPossibleIngredients',
    event: 'Split Into Possible Ingredients',
  },
  {
    title: 'Swap for alternative',
    systemIcon: 'rectangle.2.swap',
    handler: 'onPressSwapItem',
    event: 'Swap Item',
  },
];
const OTHER_ACTIONS: Entry[] = [
  {
    title: 'Copy food name',
    systemIcon: 'doc.on.clipboard',
    handler: 'onPressCopyFoodName',
    event: 'Copy Food Name',
  },
  {
    title: 'Duplicate item',
    systemIcon: 'doc.on.doc',
    handler: 'onPressDuplicateItem',
    event: 'Duplicate Item',
  },
];
/**
 * The keys are the titles of the groups, and their order here is their order in the menu.
 */
const GROUPS = {
  Refinements: REFINEMENTS,
  'AI Refinements ✨': AI_REFINEMENTS,
  'Other actions': OTHER_ACTIONS,
};

const record = (event: string, mode: string) =>
  posthogCapture(`Food Item List Item Menu - ${event}`, { mode });

function FoodItemMenu({ children, deleteItemWording = 'remove', ...given }: FoodItemListItemMenuProps) {
  const mode = children ? 'long-press-context-menu' : 'dropdown-menu-via-button';
  // Built on each render because its title follows the wording. The menu finds it again by
  // identity to mark it as destructive, so the same object has to go into the list.
  const deletion: Entry = {
    title: deleteItemWording === 'delete' ? 'Delete item' : 'Remove item',
    systemIcon: 'trash',
    handler: 'onPressDeleteItem',
    event: 'Remove Item',
  };

  // Deletion is added behind the fixed entries of the last group, before the filter runs over them
  // all.
  const offered = Object.entries(GROUPS).map(([title, entries]) => ({
    title,
    entries: [...entries, ...(entries === OTHER_ACTIONS ? [deletion] : [])].filter(
      ({ handler }) => given[handler],
    ),
  }));
  // Groups left empty are dropped. With just the two required handlers, one group remains: Other
  // actions, with Duplicate item and Remove item.
  const actions: MenuAction[] = offered
    .filter(({ entries }) => entries.length > 0)
    .map(({ title, entries }) => ({
      title,
      inlineChildren: true,
      actions: entries.map((entry) => ({
        title: entry.title,
        systemIcon: entry.systemIcon,
        destructive: entry === deletion,
      })),
    }));

  // The event carries a title and no key, so titles have to be unique across all groups; of two
  // equal ones the first would run.
  const choose = useContextMenuHandler(({ nativeEvent: { name } }: MenuEvent) => {
    // An event without a name counts as the opening of the menu.
    if (!name) return record('Opened', mode);
    const entry = offered.flatMap(({ entries }) => entries).find(({ title }) => title === name);
    // A name that fits no offered entry is neither recorded nor acted upon.
    if (!entry) return;
    record(`${entry.event} Selected`, mode);
    given[entry.handler]?.();
  });
  return (
    <ContextMenu
      accessibilityLabel={children ? undefined : 'More options'}
      actions={actions}
      dropdownMenuMode={!children}
      onCancel={() => record('Closed', mode)}
      onPress={choose}
      style={!children && styles.trigger}>
      {children ?? <ThreeDotMenuIcon color="tertiary" />}
    </ContextMenu>
  );
}

/** The menu of a food in a list. On Android its row is drawn without: there it is swiped instead. */
export const FoodItemListItemMenuPressableIOS = memo(function FoodItemListItemMenuPressableIOS(
  props: FoodItemListItemMenuProps,
) {
  // Off iOS the three dots are not drawn either, and the handlers go unused.
  return DevicePlatform.isIOS ? <FoodItemMenu {...props} /> : props.children;
});

const styles = StyleSheet.create({ trigger: { borderRadius: 10, marginLeft: 4, padding: 4 } });
