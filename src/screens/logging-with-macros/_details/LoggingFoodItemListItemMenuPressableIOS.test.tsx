/*
 * Drives the food menu against the real store, from choosing an entry to what the meal holds
 * afterwards. The native menu, the sheet and the alert are mocked, so a test picks an entry or an
 * alert button by calling the handler that the component passed in. Each test first calls open,
 * which starts a new log with a single food and renders the menu for it.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { DevicePlatform } from '@/constants/DevicePlatform';
import { mapBackendFoodItemToUIFoodItem } from '@/data/foodItems/mapBackendFoodItemToUIFoodItem';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { ContextMenu } from '@/design-system/menus/ContextMenu';
import { updateNutritionixUserId } from '@/lib/food-database/remoteUserId';
import { alert } from '@/platform/alert';
import { sampleFoodItem } from '@test/sampleFoodItem';
import { withStandIn } from '@test/withStandIn';

import { LoggingFoodItemListItemMenuPressableIOS } from './LoggingFoodItemListItemMenuPressableIOS';

// Renders nothing; it only records the props, from which choose takes the handler.
jest.mock('@/design-system/menus/ContextMenu', () => ({ ContextMenu: jest.fn(() => null) }));
// Children exist only while the sheet is visible, so a text that can't be found shows that the
// sheet has closed.
jest.mock('@/design-system/sheets/BottomSheetModal', () => ({
  BottomSheetModal: ({ isVisible, children }: { isVisible: boolean; children: ReactNode }) =>
    isVisible && children,
}));
jest.mock('@/platform/alert', () => ({ alert: jest.fn() }));

const standIn = withStandIn();
const store = useLoggingWithMacrosState.getState;
const names = () => store().logFoodItems.map(({ name }) => name);
/**
 * Takes the props of the latest render, since older handlers may hold outdated state. The name
 * must be the entry's title exactly. The async act lets promises started by the handler settle.
 */
const choose = (name: string) =>
  act(async () => jest.mocked(ContextMenu).mock.lastCall?.[0].onPress?.({ nativeEvent: { name } }));

/**
 * Kept before beforeAll overwrites it, so that afterAll can put it back. Without the override the
 * component would render just its children on another platform, and there would be no menu.
 */
const { isIOS } = DevicePlatform;
beforeAll(() => {
  DevicePlatform.isIOS = true;
  updateNutritionixUserId(7);
});
afterAll(() => void (DevicePlatform.isIOS = isIOS));

async function open(name: string) {
  store().startNewLog();
  const food = mapBackendFoodItemToUIFoodItem({
    backendFoodItem: sampleFoodItem({ displayName: name }),
    isForDifferentLog: true,
  });
  await act(() => store().addFoodItem('logFoodItems', food, 'test'));
  // The id is read from the store, because the menu acts on the item as the meal holds it.
  const [item] = store().logFoodItems;
  render(
    <LoggingFoodItemListItemMenuPressableIOS
      foodName={name}
      hasChildItems={false}
      logFoodItemId={item!.id}
    />,
  );
  return item!.id;
}

test('the ingredients of a dish take its place together', async () => {
  await open('Turkey sandwich');
  await choose('Explore possible ingredients');
  fireEvent.press(await screen.findByText('Replace item with all ingredients'));
  // The alert's arguments are title, message and buttons. Button 0 cancels, so the test presses
  // button 1 to confirm.
  const [, question, buttons] = jest.mocked(alert).mock.lastCall!;
  expect(question).toBe('Are you sure you want to replace this item with the 3 ingredients?');
  await act(async () => buttons?.[1]?.onPress?.());
  await waitFor(() => expect(names()).toEqual(['White Bread', 'Turkey Breast', 'Lettuce']));
  expect(screen.queryByText('Possible ingredients for:')).toBeNull();
});

test('an alternative stands in for the food once the member has confirmed it, and is looked up once', async () => {
  const id = await open('Oatmeal');
  await choose('Swap for alternative');
  const [first] = await screen.findAllByTestId('FoodItem');
  // Counted once the alternatives are on screen. The same count at the end proves that opening
  // one, showing the list again and adding from it cause no further request.
  const lookups = standIn().requests.length;
  fireEvent.press(first!);
  await waitFor(() => expect(store().focusedLogFoodItem).toMatchObject({ source: 'AI_SWAP' }));
  expect(store().focusedLogFoodItemReplacesItemId).toBe(id);
  // Opening an alternative only focuses it; the meal keeps its food until the swap is confirmed.
  expect(names()).toEqual(['Oatmeal']);

  await choose('Swap for alternative');
  fireEvent.press(screen.getAllByTestId('FoodItemSummary.addFoodItemButton')[0]!);
  // The old food leaves the meal at once, while its replacement arrives a moment later.
  expect(names()).toEqual([]);
  await waitFor(() => expect(names()).toHaveLength(1));
  expect(standIn().requests).toHaveLength(lookups);
});

test('a food that nobody can take apart says so', async () => {
  await open('Apple');
  await choose('Explore possible ingredients');
  await waitFor(() =>
    expect(alert).toHaveBeenLastCalledWith(
      'No ingredients found',
      "This item doesn't have any possible ingredients to choose from.",
    ),
  );
});
