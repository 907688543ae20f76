/*
 * Runs the search, recents and custom food panels against a seeded database and the real logging
 * store. Sign-in and the past meals are set up once, while the store starts anew before each test.
 * The tests press and type as a member would, then look at the screen, the store or the last
 * alert. Two of them make a request fail first, to see the error and the recovery.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Alert } from 'react-native';

import { database } from '@/data/dbConfig/database';
import { LogsSchema } from '@/data/dbConfig/LogsSchema';
import { useLoggingWithMacrosState } from '@/data/logging-with-macros/useLoggingWithMacrosState';
import { pulls } from '@/data/sync/pulls';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { insert } from '@/lib/database/operations';
import { updateNutritionixUserId } from '@/lib/food-database/remoteUserId';
import { withStandIn } from '@test/withStandIn';

import { Custom } from './custom/Custom';
import { LoggingFoodItemSearch } from './LoggingFoodItemSearch';
import { RecentLogsAndItems } from './RecentLogsAndItems';

/**
 * Fixed, so that the results do not depend on the day the tests run. It lies after both seeded
 * meals.
 */
const now = Date.parse('2026-05-20T20:40:00-04:00');
const standIn = withStandIn({ now: () => now });
/**
 * Reads the store at each call. A state object kept from earlier would not show later changes.
 */
const state = () => useLoggingWithMacrosState.getState();
const names = () => state().logFoodItems.map(({ name }) => name);
/**
 * Alerts are recorded and not shown, so a test must press their buttons itself through answer().
 */
const alert = jest.spyOn(Alert, 'alert').mockImplementation(() => {});
/**
 * The third argument of Alert.alert is its list of buttons. If the text matches none, nothing
 * happens, and the expectation that follows has to catch it.
 */
const answer = (text: string) =>
  alert.mock.lastCall?.[2]?.find((button) => button.text === text)?.onPress?.();

beforeAll(async () => {
  await signInWithPassword('ann@example.com', 'sample-password');
  updateNutritionixUserId(7);
  const meals = [
    // White rice, a green salad and roasted vegetables.
    { pubId: '2026-05-20-4', title: 'Rice with salad', timestamp: Date.parse('2026-05-20T12:30:00-04:00') },
    { pubId: 'old', title: 'Soup', type: 'FOOD', timestamp: Date.parse('2026-05-19T12:30:00-04:00') },
  ];
  // The meal is spread last so that its own fields win: 'old' replaces the default type with
  // 'FOOD' and becomes the older form, while the other meal keeps 'FOOD_WITH_MACROS'.
  const rows = meals.map((meal) =>
    insert(LogsSchema, { id: meal.pubId, state: 'active', type: 'FOOD_WITH_MACROS', ...meal }),
  );
  await database.write((writer) => writer.batch(rows));
});
beforeEach(() => {
  pulls.clear(); // the meals' items, which one test would share with the next
  // The store outlives a test, so what the last one added is dropped before a new log begins.
  state().reset();
  // 13:00 is half an hour from the 12:30 of the seeded meals, which lets their foods count as
  // eaten around this time.
  state().startNewLog(Date.parse('2026-06-01T13:00:00-04:00'));
  state().setSelectedAddItemsMode('search');
});

test('offers what is often eaten at this time, then finds a food and adds it', async () => {
  render(<LoggingFoodItemSearch />);
  expect(await screen.findByText('Your frequent items around this time')).toBeVisible();
  expect(await screen.findByText('White rice')).toBeVisible();

  const field = screen.getByPlaceholderText('Search for food');
  fireEvent.changeText(field, 'Ap');
  // Read without waiting: two letters give this answer at once, while 'Apple' shows the search as
  // running.
  expect(screen.getByText('No Matches')).toBeVisible();
  fireEvent.changeText(field, ' Apple ');
  expect(screen.getByText('Searching...')).toBeVisible();
  fireEvent.press(await screen.findByLabelText('Add Apple'));
  await waitFor(() => expect(names()).toEqual(['Apple']));
  expect(state().logFoodItems[0]?.macros.calories).toBe(95);
  // After the food is added the suggestions return, so the search has ended by itself.
  expect(await screen.findByText('Your frequent items around this time')).toBeVisible();
});

test('copies a past meal after a question, and only describes one of the older form', async () => {
  render(<RecentLogsAndItems />);
  fireEvent.press(await screen.findByText('Soup'));
  expect(alert.mock.lastCall?.[0]).toBe('Convert legacy meal?');
  // The log is still empty here, so the question is a plain copy. The legacy alert before it was
  // left unanswered and added nothing.
  fireEvent.press(screen.getByText('Rice with salad'));
  expect(alert.mock.lastCall?.[0]).toBe('Copy Meal');
  answer('Yes');
  await waitFor(() => expect(names()).toEqual(['White rice', 'Green salad', 'Roasted vegetables']));
  // The same press asks something else now, because the three copied foods make a meal in
  // progress.
  fireEvent.press(screen.getByText('Rice with salad'));
  expect(alert.mock.lastCall?.[0]).toBe('Merge with meal in progress?');
});

test('finds a past food by its own name, whatever its meal was called', async () => {
  render(<RecentLogsAndItems />);
  fireEvent(screen.getByRole('tab', { name: 'Items' }), 'accessibilityAction');
  // White rice comes from the same meal as the green salad, so its absence shows that foods are
  // matched one by one.
  fireEvent.changeText(screen.getByPlaceholderText('Search latest food items'), 'green salad');
  await waitFor(() => expect(screen.queryByText('White rice')).toBeNull());
  // The list may still draw its rows anew.
  await waitFor(() => expect(screen.getByText('Green salad')).toBeVisible());
});

test('says that own foods could not be loaded, and not that there are none', async () => {
  // Two failures are set up, so the error can show before 'Try again' gets an answer.
  standIn().fail({ on: 'GetFoodItems', offline: true, times: 2 });
  render(<Custom />);
  // Awaited inside act, so the failed load has reached the screen before the next line, which
  // throws if the message is missing.
  await act(() => state().loadUserFoodItems({ haveChanged: true }));
  screen.getByText('Your custom foods could not be loaded');
  fireEvent.press(screen.getByText('Try again'));
  expect(await screen.findByText("Grandma's granola")).toBeVisible();
});

test('says before a search that past meals could not be loaded, and not that there are none', async () => {
  standIn().fail({ on: 'GetFoodItemsForLogs', offline: true, times: 2 });
  render(<LoggingFoodItemSearch />);
  // Nothing is typed before this: the suggestions themselves need the past meals.
  fireEvent.press(await screen.findByText('Try again'));
  expect(await screen.findByText('White rice')).toBeVisible();
});
