/*
 * Drives the meal screen through a navigator and the app's own meal store, while a test backend
 * answers the requests. Each test opens the route with `open`, changes the meal by pressing what
 * is on screen or by calling the store, and then reads the route, the store, the mocked question
 * or the recorded requests. The store lives at module level, so it outlasts a test's screen;
 * opening the route is what puts a fresh or a saved meal into it. Alert calls and recorded
 * requests are emptied before each test, so counts hold for one test alone.
 */
import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/data/backend/queryClient';
import { database } from '@/data/dbConfig/database';
import { mapBackendFoodItemToUIFoodItem } from '@/data/foodItems/mapBackendFoodItemToUIFoodItem';
import type { ExistingLogData } from '@/data/logging-with-macros/ExistingLogData';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { useQuickLoggingWithMacrosState } from '@/data/quick-logging/useQuickLoggingWithMacrosState';
import { MeContext } from '@/data/user/useMe';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { FeatureFlagsContextProvider } from '@/lib/feature-flags/FeatureFlagsContextProvider';
import { delay } from '@/lib/promiseHelper';
import { createStack } from '@/navigation/core/createStack';
import { navigationRef } from '@/navigation/core/navigationRef';
import type { LoggingRoutes } from '@/navigation/core/routes';
import { alert } from '@/platform/alert';
import { noMember } from '@test/noMember';
import { sampleEntry } from '@test/sampleEntry';
import { sampleFoodItem } from '@test/sampleFoodItem';
import { withStandIn } from '@test/withStandIn';

import { LoggingWithMacros } from './LoggingWithMacros';

// No dialog appears in a test. The call is only recorded, and `answer` presses its buttons by
// hand.
jest.mock('@/platform/alert', () => ({ alert: jest.fn() }));
jest.mock('@/data/sync-starts/syncDaysAfterWrite', () => ({ syncDaysUnlessRefused: () => {} }));

const standIn = withStandIn();
/**
 * Counts every try, the refused ones too, so a repeated save shows up as a second request.
 */
const sent = (name: string) => standIn().requests.filter((request) => request.name === name);
/**
 * Call it anew after each change. A state that was kept from before an action still has the old
 * values.
 */
const store = useLoggingWithMacrosState.getState;
const Stack = createStack();
/**
 * Gives the meal screen something to go back to, so that closing it has a visible result.
 */
const Home = () => null;
/** After that time a closed meal is forgotten. */
const RESET_MS = 600;

/**
 * One object serves all tests. Adding it twice gives two items, as the test of the refused save
 * relies on.
 */
const apple = mapBackendFoodItemToUIFoodItem({ backendFoodItem: sampleFoodItem(), isForDifferentLog: true });
const entry = sampleEntry({ title: 'Breakfast' });
/**
 * Id and time come from `entry`, so a test can change the meal by a known step from
 * `entry.timestamp`.
 */
const savedMeal: ExistingLogData = {
  logWithMacros: {
    logId: entry.id,
    timestamp: entry.timestamp,
    isLegacyType: false,
    entry,
    items: [sampleFoodItem()],
  },
};

/**
 * Renders the whole tree, so call it once in a test. Later openings go through `navigationRef` and
 * keep the same navigator, which is what shows whether one meal leaks into the next.
 */
function open(params: LoggingRoutes['LoggingWithMacros'] = {}) {
  render(
    <QueryClientProvider client={queryClient}>
      <FeatureFlagsContextProvider>
        <MeContext value={noMember}>
          <NavigationContainer ref={navigationRef}>
            <Stack.Navigator screenOptions={{ headerShown: false }}>
              <Stack.Screen component={Home} name="Home" />
              <Stack.Screen component={LoggingWithMacros} name="LoggingWithMacros" />
            </Stack.Navigator>
          </NavigationContainer>
        </MeContext>
      </FeatureFlagsContextProvider>
    </QueryClientProvider>,
  );
  act(() => navigationRef.navigate('LoggingWithMacros', params));
}
/**
 * Tells where navigation stands, not what the store holds: it turns false at once on leaving,
 * while the meal is kept a little longer.
 */
const isOpen = () => navigationRef.getCurrentRoute()?.name === 'LoggingWithMacros';
/** The screen's own button comes before those of its panels. */
const close = () => fireEvent.press(screen.getAllByLabelText('Close')[0]!);
/**
 * The arguments of the last alert: index 1 is the message and index 2 the buttons. Undefined when
 * nothing has been asked since the mock was cleared.
 */
const question = () => jest.mocked(alert).mock.lastCall;
/** Presses a button of the question that was asked last. */
const answer = (text: string) =>
  act(async () =>
    question()?.[2]
      ?.find((button) => button.text === text)
      ?.onPress?.(),
  );
const addApple = () => act(() => store().addFoodItem('logFoodItems', apple, 'test'));

beforeAll(() => signInWithPassword('ann@example.com', 'sample-password'));
beforeEach(() => {
  // Forgets the calls but keeps the mock in place. Otherwise `lastCall` could hand a test the
  // question of the one before.
  jest.mocked(alert).mockClear();
  standIn().requests.length = 0;
});

test('a meal with nothing in it is left at once, and one with a food after a question', async () => {
  open();
  close();
  expect(isOpen()).toBe(false);

  act(() => navigationRef.navigate('LoggingWithMacros', {}));
  await addApple();
  close();
  expect(question()?.[1]).toBe('There are unsaved items. Are you sure you want to discard this meal?');
  await answer('Cancel');
  expect(isOpen()).toBe(true);
  close();
  await answer('Yes, Discard');
  expect(isOpen()).toBe(false);
  // Four closes so far, two questions: the empty meal asked nothing, then one was cancelled and
  // one confirmed. The confirmed close must not ask again.
  expect(alert).toHaveBeenCalledTimes(2);
  expect(store().logFoodItems).toHaveLength(1); // it is in view until the screen has closed
  // The reset comes 500 ms after the screen has gone, so this has to wait.
  await waitFor(() => expect(store().logFoodItems).toHaveLength(0));

  act(() => navigationRef.navigate('LoggingWithMacros', {}));
  await addApple();
  close();
  expect(isOpen()).toBe(true); // that one was given up says nothing about the next
});

test('the meal behind the panel is drawn after it, but at once when it is to be seen', async () => {
  // Hidden elements count here, since the question is whether the meal is drawn at all, not
  // whether it can be reached behind the panel.
  const meal = () => screen.queryByText('Adjust time', { includeHiddenElements: true });
  open({ mode: 'search' });
  expect(screen.getByLabelText('Search for food')).toBeTruthy();
  expect(meal()).toBeNull();
  await waitFor(() => expect(meal()).toBeTruthy());
  close();

  act(() => navigationRef.navigate('LoggingWithMacros', { mode: 'search' }));
  expect(meal()).toBeNull();
  fireEvent.press(screen.getByLabelText('Review 0 items'));
  // No waiting here: pressing the button has to draw the meal in the same step, or the member
  // would see a gap.
  expect(meal()).toBeTruthy();
  fireEvent.press(screen.getByText('Add item'));
  // Once drawn, the meal stays drawn when the panel covers it again.
  expect(meal()).toBeTruthy();
  close();

  act(() => navigationRef.navigate('LoggingWithMacros', { existingData: savedMeal }));
  expect(screen.getByText('Adjust time')).toBeTruthy();
});

test('a saved meal asks only when something about it has changed', async () => {
  open({ existingData: savedMeal });
  close();
  expect(isOpen()).toBe(false);

  act(() => navigationRef.navigate('LoggingWithMacros', { existingData: savedMeal }));
  // One millisecond is enough to count as a change.
  act(() => store().updateLogTimestamp({ timestamp: entry.timestamp + 1, changedViaTimePicker: true }));
  close();
  expect(question()?.[1]).toBe('There are unsaved changes. Are you sure you want to discard them?');
  expect(isOpen()).toBe(true);
});

test('a link to another meal waits for the answer, and leaves the open one as it is until then', async () => {
  open({ existingData: savedMeal });
  act(() => store().updateLogTitle('Brunch'));
  const link = () => act(() => navigationRef.navigate('LoggingWithMacros', { mode: 'search' }));
  link();
  await answer('Cancel');
  // `[{}]` matches a list of exactly one item, whatever it is, so this also shows that the food
  // was neither lost nor doubled.
  expect(store()).toMatchObject({ logTitle: 'Brunch', logFoodItems: [{}] });
  link();
  await answer('Yes, Discard');
  expect(screen.getByText('New meal')).toBeTruthy();
  await addApple();
  // 600 ms is longer than the 500 ms after which a closed meal is reset. A reset left over from
  // the first meal would have emptied the new one by now.
  await delay(RESET_MS);
  expect(store()).toMatchObject({ logFoodItems: [{}], selectedAddItemsMode: 'search' });
});

test('a saved meal whose foods cannot be read is not shown as an empty one', async () => {
  standIn().fail({ on: 'GetFoodItemsForLogs', offline: true, times: 2 });
  // With no items handed over, the foods have to be fetched, and that request is the one that
  // fails.
  open({ existingData: { logWithMacros: { ...savedMeal.logWithMacros, items: [] } } });
  expect(await screen.findByText('The foods of this meal could not be loaded')).toBeTruthy();
  expect(screen.queryByText('No items added')).toBeNull();
  fireEvent.press(screen.getByText('Try again'));
  // This time the answer arrives and has no foods in it, so the empty text is true.
  expect(await screen.findByText('No items added')).toBeTruthy();
});

test('a meal that the backend refuses stays, cannot be left meanwhile, and is saved by the next try', async () => {
  open();
  await addApple();
  await addApple();
  expect(screen.getAllByText('2 items')).toBeTruthy();
  standIn().fail({ on: 'CreateFoodLogWithMacros', code: 'INTERNAL_SERVER_ERROR' });
  fireEvent.press(screen.getByText('Save'));
  // `getByText` throws when nothing matches, so this line is itself a check.
  screen.getByText('Saving meal...');
  // Going back during the save is held off without a question, as the last line of this test
  // confirms.
  act(() => navigationRef.goBack());
  expect(isOpen()).toBe(true);
  const save = await screen.findByText('Save');
  expect(store().logFoodItems).toHaveLength(2);
  fireEvent.press(save);
  fireEvent.press(save);
  await waitFor(() => expect(isOpen()).toBe(false));
  // One refused and one accepted. Three presses of the button give two requests, because the
  // second press of the pair finds a save under way.
  expect(sent('CreateFoodLogWithMacros')).toHaveLength(2);
  expect(alert).not.toHaveBeenCalled();
});

test('a quick meal that cannot be saved stays, however often its button is pressed', async () => {
  open({ isQuickLog: true, mode: 'aiDescribe' });
  act(() => useQuickLoggingWithMacrosState.getState().setMealDescription('two eggs and toast'));
  // Makes the local write fail, so the save breaks off on the device.
  const write = jest.spyOn(database, 'write').mockRejectedValue(new Error('The disk is full'));
  const save = screen.getByText('Save meal');
  await act(async () => {
    fireEvent.press(save);
    fireEvent.press(save);
  });
  // The overlay has to go away after the failure too, or the member could not try again.
  await waitFor(() => expect(screen.queryByText('Saving meal...')).toBeNull());
  write.mockRestore();
  expect(isOpen()).toBe(true);
});

test('"Review" of the notice shows the meal, whatever has been opened over it meanwhile', async () => {
  open();
  await addApple();
  // `void` keeps the promise from `act`, which then runs synchronously and needs no await.
  act(() => void store().openFoodItemDetails('logFoodItems', { ...apple, id: 'another' }, 'barcodeScan'));
  expect(screen.getByText('Add to meal')).toBeTruthy();
  // The notice may be hidden from screen readers while the details lie over it, hence the option.
  fireEvent.press(screen.getByTestId('FoodItemAddedToast.Review', { includeHiddenElements: true }));
  expect(store()).toMatchObject({ focusedLogFoodItem: null, isReviewingLog: true });
});

test('a description that waits for its analysis is not lost with a save', async () => {
  open();
  // No error is set here, only an analysis time of 0 ms, so the foods come back without a wait.
  standIn().fail({ on: 'RequestParseMealDescriptionIntoFoodItems', analysisMs: 0 });
  act(() => store().setAiDescribeMealDescription('two eggs and toast'));
  fireEvent.press(screen.getByText('Save'));
  await waitFor(() => expect(store().logFoodItems).toHaveLength(2));
  expect(store().isReviewingLog).toBe(true);
  // The press on "Save" was spent on the analysis. The member sees the two foods first and saves
  // them with another press.
  expect(sent('CreateFoodLogWithMacros')).toEqual([]);
});

test('what is written of a recipe stays out of the meal, and the other way round', async () => {
  open();
  const write = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
  // Reads the field's value even while another layer covers it, as the recipe form does with the
  // meal's description.
  const written = (label: string) =>
    screen.getByLabelText(label, { includeHiddenElements: true }).props.value;
  act(() => store().setSelectedAddItemsMode('aiDescribe'));
  write('Meal description', 'banana');
  act(() => {
    store().showRecipeForm();
    store().setSelectedRecipeIngredientAddItemsMode('aiDescribe');
    store().goToAddRecipeIngredients();
  });
  // The two descriptions are separate: "banana" must not turn up in the recipe's field.
  expect(written('Recipe ingredients')).toBe('');
  write('Recipe ingredients', 'two eggs and toast');
  expect(written('Meal description')).toBe('banana');
  act(() => store().hideRecipeForm());

  standIn().fail({ on: 'RequestParseMealDescriptionIntoFoodItems', analysisMs: 0 });
  fireEvent.press(screen.getByText('Save'));
  // Only "banana" was analysed. Had the recipe's text been used, eggs and toast would be in the
  // list.
  await waitFor(() => expect(store().logFoodItems).toMatchObject([{ name: 'Banana' }]));
});

test('a title that was asked for is given neither to the next meal nor in place of one that was written', async () => {
  open({ existingData: savedMeal });
  const ask = async () => {
    // An answer that takes 100 ms leaves time to change the title or the meal while it is on its
    // way.
    standIn().fail({ on: 'SuggestFoodLogTitle', delayMs: 100 });
    fireEvent.press(await screen.findByText('Regenerate title with AI'));
    await waitFor(() => expect(screen.getByText('Generating…')).toBeTruthy());
  };
  await ask();
  act(() => store().updateLogTitle('Mine'));
  expect(await screen.findByText('Regenerate title with AI')).toBeTruthy();
  expect(store().logTitle).toBe('Mine');
  await ask();
  act(() => store().startNewLog());
  // 300 ms is well past the 100 ms of the answer, so a late title would have reached the new meal
  // by now.
  await act(() => delay(300));
  expect(store().logTitle).toBeNull();
});

test('a deleted meal closes without a question', async () => {
  open({ existingData: savedMeal });
  act(() => store().updateLogTitle('Brunch'));
  fireEvent.press(screen.getByText('Delete log'));
  await answer('Yes, Delete');
  await waitFor(() => expect(isOpen()).toBe(false));
  // The one question is that of the deletion. The changed title, which would otherwise ask on
  // leaving, no longer matters.
  expect(alert).toHaveBeenCalledTimes(1);
});

test('a food is added in the serving that was chosen, and changed in its place', async () => {
  open();
  const quantity = () => screen.getByLabelText('Quantity');
  await act(() => store().openFoodItemDetails('logFoodItems', { ...apple, id: 'new' }, 'test'));
  fireEvent.press(screen.getByLabelText('g'));
  // A comma counts as the decimal sign, so "1,5" is read as 1.5.
  fireEvent.changeText(quantity(), '1,5');
  expect(screen.getByText('1.5 g')).toBeTruthy();
  // Empty, zero and unreadable amounts all block the button, so none of them can become a serving.
  for (const text of ['', '0', 'abc']) {
    fireEvent.changeText(quantity(), text);
    expect(screen.getByTestId('FoodItemDetails.addButton')).toBeDisabled();
  }
  fireEvent.changeText(quantity(), '91');
  await act(async () => fireEvent.press(screen.getByText('Add to meal')));
  const [added] = store().logFoodItems;
  expect(added).toMatchObject({ serving: { unit: 'g', quantity: 91 }, macros: { calories: 47.5 } });

  // Passing an id instead of a food opens the item that is already in the meal, so saving replaces
  // it.
  await act(() => store().openFoodItemDetails('logFoodItems', added!.id, 'test'));
  fireEvent.changeText(quantity(), '182');
  fireEvent.press(screen.getByText('Save changes'));
  // Twice the grams give twice the calories: 91 g had 47.5, so 182 g have 95. The list still has
  // one item, under the same id.
  expect(store().logFoodItems).toMatchObject([{ id: added!.id, macros: { calories: 95 } }]);
});
