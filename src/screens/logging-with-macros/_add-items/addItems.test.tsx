/*
 * Tests the sheet for adding items through its tabs, search field and lists, with the real logging
 * store behind it. The barcode scanner is replaced by a text that tells which instance is mounted
 * and whether it is on. The store is shared by the whole module, so it is reset after each test.
 * Most tests call `open`, which starts in the custom foods mode, and then either press what is on
 * the screen or set the store directly.
 */
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';

import type { UserFoodItem } from '@/data/foodItems/userFoods';
import { NutrientsProvider } from '@/data/gql/enums';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';

import { LoggingAddItemsModeSelector } from './LoggingAddItemsModeSelector';
import { LoggingFoodItemSelectionOverlay } from './LoggingFoodItemSelectionOverlay';

/**
 * Jest lifts `jest.mock` above the imports and lets its factory use outer variables only if their
 * names start with "mock". The count is not reset, and the first test expects number 1, so a test
 * that mounts a scanner must not come before it.
 */
let mockScanners = 0;
jest.mock('./BarcodeDetection', () => ({
  BarcodeDetection: ({ isModeActive }: { isModeActive: boolean }) => {
    // Required here because the lifted factory cannot use the file's imports.
    const { useState } = jest.requireActual<typeof import('react')>('react');
    const { Text } = jest.requireActual<typeof import('react-native')>('react-native');
    // The initializer runs once per mounted instance, so a scanner that was unmounted and opened
    // again would read "Scanner 2".
    const [number] = useState(() => ++mockScanners);
    return <Text>{`Scanner ${number} ${isModeActive ? 'on' : 'off'}`}</Text>;
  },
}));

const store = useLoggingWithMacrosState.getState;
/**
 * More than one tab can bear the same name, so the tests press the first and ask whether some tab
 * is selected.
 */
const modes = (name: string) => screen.getAllByRole('tab', { name });
const isSelected = (tab: ReturnType<typeof modes>[number]) => tab.props.accessibilityState.selected;

/**
 * The name is also the id, so foods within one test need different names.
 */
const food = (displayName: string): UserFoodItem => ({
  userFoodItemId: displayName,
  userId: 'ann',
  name: displayName,
  sourceProviderId: null,
  createdAt: 0,
  updatedAt: 0,
  displayName,
  macros: { calories: 100 },
  unit: 'serving',
  quantity: 1,
  massGrams: 50,
  metadata: null,
  barcode: null,
  ingredients: null,
  sourceProvider: NutrientsProvider.UserFoodItems,
});

function open() {
  store().setSelectedAddItemsMode('customFoods');
  render(
    <NavigationContainer>
      <LoggingFoodItemSelectionOverlay />
    </NavigationContainer>,
  );
}
// Wrapped in `act` because the reset can still reach mounted components.
afterEach(() => act(() => store().reset()));

test('the scanner that was opened once stays, without its camera, until the sheet goes', () => {
  open();
  const choose = (name: string) => fireEvent.press(modes(name)[0]!);
  expect(screen.queryByText(/Scanner/)).toBeNull();
  choose('Barcode');
  screen.getByText('Scanner 1 on');
  choose('Custom');
  // The resting scanner is hidden from accessibility, and the query would pass over it without
  // this option.
  screen.getByText('Scanner 1 off', { includeHiddenElements: true });
  choose('Barcode');
  screen.getByText('Scanner 1 on');
});

test('while the meal is reviewed no mode is chosen, and choosing one brings its panel back', () => {
  open();
  act(() => store().goToReview());
  expect(modes('Custom').some(isSelected)).toBe(false);
  screen.getByText('Add items');

  fireEvent.press(modes('Barcode')[0]!);
  expect(store()).toMatchObject({ isReviewingLog: false, selectedAddItemsMode: 'barcode' });
  expect(modes('Barcode').some(isSelected)).toBe(true);
});

test('ingredients of a recipe come without photos', () => {
  render(<LoggingAddItemsModeSelector usageType="recipeIngredient" />);
  expect(screen.getAllByRole('tab').map((tab) => tab.props.accessibilityLabel)).toEqual([
    'Describe',
    'Barcode',
    'Search',
    'Recent',
    'Custom',
  ]);
});

test('what was typed just before a food was added does not filter the list after it', async () => {
  jest.useFakeTimers();
  open();
  act(() =>
    useLoggingWithMacrosState.setState({ usersCustomFoodItems: [food('Granola'), food('Smoothie')] }),
  );
  const type = (text: string, ms: number) => {
    fireEvent.changeText(screen.getByPlaceholderText('Search custom foods'), text);
    act(() => jest.advanceTimersByTime(ms));
  };
  // After the full pause the query arrives trimmed and in lower case, and Smoothie drops out of
  // the list.
  type(' Gra', 500);
  expect(store().searchQuery).toBe('gra');
  expect(screen.queryByText('Smoothie')).toBeNull();

  // With 100 ms gone, "Grano" is still waiting when Granola is added. The 1000 ms that follow
  // would let a leftover timer run, and Smoothie would be missing again.
  type('Grano', 100);
  await act(async () => fireEvent.press(screen.getByLabelText('Add Granola')));
  act(() => jest.advanceTimersByTime(1000));
  expect(store().logFoodItems).toHaveLength(1);
  screen.getByText('Smoothie');
  jest.useRealTimers();
});

test('a food whose serving was entered as one "g" of 100 g stands in the list as it enters the meal', () => {
  open();
  // Quantity 1 with unit "g" would read as 1 g if taken literally. The mass of 100 g is what has
  // to show.
  act(() =>
    useLoggingWithMacrosState.setState({
      usersCustomFoodItems: [{ ...food('Granola'), unit: 'g', massGrams: 100 }],
    }),
  );
  expect(screen.getByText(/^100 g/)).toBeOnTheScreen();
});
