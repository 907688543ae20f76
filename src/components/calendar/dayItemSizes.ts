import { DevicePlatform } from '@/constants/DevicePlatform';
import { Layout } from '@/constants/Layout';

/** The circle of a day. */
export const DAY_ITEM_SIZE = Math.floor(
  Layout.screen.width * (DevicePlatform.shouldHandleEnlargedText ? 0.1 : 0.09),
);
/** On each side of the circle. */
export const DAY_ITEM_SPACING = 7;
/** The width of a cell. */
export const DAY_ITEM_SIZE_WITH_SPACING = DAY_ITEM_SIZE + 2 * DAY_ITEM_SPACING;
export const DATE_TEXT_CONTAINER_SIZE = 17;
