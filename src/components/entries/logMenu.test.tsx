/*
 * Checks which actions a log's menu offers, and that deletion waits for the member's yes. The menu
 * is tested as a plain function, by the titles it gives; the deletion runs through its hook with
 * the question and the writing mocked.
 */
import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { renderHook, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/data/backend/queryClient';
import { markLogAsDeleted } from '@/data/logs/LogsWriter';
import { posthogCapture } from '@/lib/posthog/posthogCapture';
import { alert } from '@/platform/alert';
import { sampleEntry } from '@test/sampleEntry';

import { getLogMenuActions } from './getLogMenuActions';
import { useConfirmLogDeletion } from './useConfirmLogDeletion';

// The mock shows nothing and records its arguments, from which the test takes the buttons.
jest.mock('@/platform/alert');
jest.mock('@/lib/posthog/posthogCapture');
jest.mock('@/data/logs/LogsWriter');
jest.mock('@/data/sync-starts/syncDaysAfterWrite');

const titles = (...log: Parameters<typeof getLogMenuActions>) =>
  getLogMenuActions(...log).map(({ title }) => title);

// Each row holds the fields of a log and the full list of titles in their order, so an action too
// many fails as well as a missing one.
test.each([
  [{ type: 'MINDFUL_TIME' }, ['Delete log']],
  [{ type: 'WATER_INTAKE' }, ['Delete log']],
  [{ type: 'WATER_INTAKE', payload: { source: 'tidera' } }, ['Edit log', 'Edit time', 'Delete log']],
  [
    { type: 'EXERCISE', imageKey: 'track' },
    ['Edit log', 'Edit time', 'Copy log', 'Delete log', 'View photo'],
  ],
  [{ type: 'FOOD' }, ['Edit meal', 'Edit meal time', 'Copy meal', 'Delete meal', 'View meal details']],
])('the menu of %j', (fields, expected) => expect(titles(sampleEntry(fields))).toEqual(expected));

test('a menu offers no way to the screen that it stands on', () =>
  expect(titles(sampleEntry(), true)).not.toContain('View meal details'));

test('a log is deleted only after a question, and counted as deleted although its card is gone by then', async () => {
  const { result, unmount } = renderHook(
    () => useConfirmLogDeletion({ entry: sampleEntry({ id: 'walk', type: 'EXERCISE' }) }),
    {
      wrapper: ({ children }) => (
        <QueryClientProvider client={queryClient}>
          <NavigationContainer>{children}</NavigationContainer>
        </QueryClientProvider>
      ),
    },
  );
  result.current();
  expect(markLogAsDeleted).not.toHaveBeenCalled();

  // The third argument of the first alert holds the buttons, and "Yes" is the first of them. Its
  // onPress is called by hand, as a press would do.
  const [yes] = jest.mocked(alert).mock.calls[0]![2]!;
  yes!.onPress!();
  // The card goes before the deletion has finished, so the success must be counted without a
  // mounted component.
  unmount();
  await waitFor(() =>
    expect(posthogCapture).toHaveBeenCalledWith('Entry Detail - Delete Succeeded', { type: 'EXERCISE' }),
  );
  expect(markLogAsDeleted).toHaveBeenCalledWith('walk');
});
