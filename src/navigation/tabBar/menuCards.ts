/*
 * Holds the logging menu's entries as plain data and groups them into cards and rows for
 * MenuContents. Each entry carries what its tile shows as well as the request fields that say
 * which log to start. The order of the arrays is the order on the screen.
 */
import type { ComponentProps } from 'react';

import { Layout } from '@/constants/Layout';
import type { TideraCommunityIcon } from '@/design-system/icons/TideraCommunityIcon';
import type { TideraIcon } from '@/design-system/icons/TideraIcon';
import type { LoggingRequest } from '@/navigation/core/useNavigateToLogging';

/**
 * isCommunityIcon tells the two icon sets apart. It may be left out for TideraIcon, but must be
 * true for the other set, or the name won't type-check.
 */
export type MenuGlyph =
  | { iconName: ComponentProps<typeof TideraIcon>['name']; isCommunityIcon?: false }
  | { iconName: ComponentProps<typeof TideraCommunityIcon>['name']; isCommunityIcon: true };

/**
 * MenuContents uses id for React keys as well as for button ids, so no two entries may share one.
 */
export type MenuEntry = MenuGlyph &
  Pick<LoggingRequest, 'type' | 'isQuickLog' | 'foodLogAddItemsMode'> & {
    title: string;
    /** Follows "LoggingPopupMenu." */
    id: string;
    /** Stands between "Logging Popup Menu - " and " Button Tapped". */
    event: string;
  };

/**
 * Left without a type annotation, so it keeps its literal type, which the entries' type field can
 * accept.
 */
const MEAL = 'FOOD_WITH_MACROS';

const QUICK_MEAL: MenuEntry[] = [
  {
    title: 'Describe',
    iconName: 'mic',
    id: 'quickLoggingMealDescribeWithMacrosLogButton',
    type: MEAL,
    isQuickLog: true,
    foodLogAddItemsMode: 'aiDescribe',
    event: 'Add Quick Meal Description With Macros Log',
  },
  {
    title: 'Photo',
    iconName: 'photo',
    id: 'quickLoggingPhotoWithMacrosLogButton',
    type: MEAL,
    isQuickLog: true,
    foodLogAddItemsMode: 'imageDetect',
    event: 'Add Quick Food Photo With Macros Log',
  },
];
const DETAILED_MEAL: MenuEntry[] = [
  {
    title: 'Recent',
    iconName: 'history',
    id: 'addAdvancedMealLog.recentButton',
    type: MEAL,
    foodLogAddItemsMode: 'recent',
    event: 'Add Advanced Meal Log - Recent',
  },
  {
    title: 'Barcode',
    iconName: 'barcode-scan',
    isCommunityIcon: true,
    id: 'addAdvancedMealLog.barcodeButton',
    type: MEAL,
    foodLogAddItemsMode: 'barcode',
    event: 'Add Advanced Meal - Barcode Scan',
  },
  {
    title: 'Search',
    iconName: 'search',
    id: 'addAdvancedMealLog.searchButton',
    type: MEAL,
    foodLogAddItemsMode: 'search',
    event: 'Add Advanced Meal - Search',
  },
  {
    title: 'Custom',
    iconName: 'menu-book',
    id: 'addAdvancedMealLog.customButton',
    type: MEAL,
    foodLogAddItemsMode: 'customFoods',
    event: 'Add Advanced Meal - Custom',
  },
];
/**
 * A constant of its own, because getMenuCards finds this entry by identity. A copy of it in
 * OTHER_LOGS would no longer be filtered out.
 */
const WATER: MenuEntry = {
  title: 'Water',
  iconName: 'water-drop',
  id: 'waterLogButton',
  type: 'WATER_INTAKE',
  event: 'Add Water Log',
};
const OTHER_LOGS: MenuEntry[] = [
  {
    title: 'Exercise',
    iconName: 'directions-run',
    id: 'activityLogButton',
    type: 'EXERCISE',
    event: 'Add Activity Log',
  },
  {
    title: 'Lifestyle',
    iconName: 'spa',
    id: 'lifestyleLogButton',
    type: 'LIFESTYLE',
    event: 'Add Lifestyle Log',
  },
  { title: 'Note', iconName: 'edit-note', id: 'noteLogButton', type: 'NOTE', event: 'Add Note Log' },
  WATER,
];

/**
 * Puts two entries in the first row and the rest in the second, which makes pairs for a card of
 * four.
 */
const inPairs = (entries: MenuEntry[]) => [entries.slice(0, 2), entries.slice(2)];

/** The menu's cards with their rows. */
export function getMenuCards(withWater: boolean): MenuEntry[][][] {
  return [QUICK_MEAL, DETAILED_MEAL, OTHER_LOGS].map((card) => {
    const entries = card.filter((entry) => entry !== WATER || withWater);
    // With water, OTHER_LOGS has four entries and splits into two rows on any device; without it,
    // three stay in one row. DETAILED_MEAL has four and splits on small devices alone, and
    // QUICK_MEAL with two stays whole. The comparison uses card, since filter returns a new array
    // that would never equal OTHER_LOGS.
    const isTooWide = entries.length > 3 && (card === OTHER_LOGS || Layout.isSmallDevice);
    return isTooWide ? inPairs(entries) : [entries];
  });
}
