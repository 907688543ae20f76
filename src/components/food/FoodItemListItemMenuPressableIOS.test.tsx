/*
 * The mocked ContextMenu draws nothing, so the first test reads the props it was last given and
 * calls onPress by hand, as a menu event would. The second test looks for the row's own child
 * instead. Both pass the same two required handlers.
 */
import { render, screen } from '@testing-library/react-native';

import { DevicePlatform } from '@/constants/DevicePlatform';
import { ContextMenu } from '@/design-system/menus/ContextMenu';
import { Body } from '@/design-system/typography/Body';
import { posthogCapture } from '@/lib/posthog/posthogCapture';

import { FoodItemListItemMenuPressableIOS } from './FoodItemListItemMenuPressableIOS';

jest.mock('@/design-system/menus/ContextMenu', () => ({ ContextMenu: jest.fn(() => null) }));
jest.mock('@/lib/posthog/posthogCapture', () => ({ posthogCapture: jest.fn() }));

const required = { onPressDuplicateItem: jest.fn(), onPressDeleteItem: jest.fn() };
const { isIOS } = DevicePlatform;
// Were the flag still true in the second test, the mocked menu would draw null and Oatmeal would
// not be found.
afterEach(() => void (DevicePlatform.isIOS = isIOS));

it('offers what the row can do, and tells what was chosen', () => {
  DevicePlatform.isIOS = true;
  const swap = jest.fn();
  render(
    <FoodItemListItemMenuPressableIOS {...required} deleteItemWording="delete" onPressSwapItem={swap} />,
  );
  const { actions, onPress } = jest.mocked(ContextMenu).mock.lastCall![0];
  // Edit item and its neighbours got no handler, so the whole Refinements group is gone.
  expect(actions.map((group) => [group.title, group.actions?.map(({ title }) => title)])).toEqual([
    ['AI Refinements ✨', ['Swap for alternative']],
    ['Other actions', ['Duplicate item', 'Delete item']],
  ]);

  onPress?.({ nativeEvent: {} });
  onPress?.({ nativeEvent: { name: 'Delete item' } });
  expect(required.onPressDeleteItem).toHaveBeenCalledTimes(1);
  expect(swap).not.toHaveBeenCalled();
  const mode = { mode: 'dropdown-menu-via-button' };
  // The event says Remove Item even though the title chosen was Delete item.
  expect(jest.mocked(posthogCapture).mock.calls).toEqual([
    ['Food Item List Item Menu - Opened', mode],
    ['Food Item List Item Menu - Remove Item Selected', mode],
  ]);
});

it('leaves the row as it is on Android', () => {
  render(
    <FoodItemListItemMenuPressableIOS {...required}>
      <Body>Oatmeal</Body>
    </FoodItemListItemMenuPressableIOS>,
  );
  expect(screen.getByText('Oatmeal')).toBeOnTheScreen();
});
