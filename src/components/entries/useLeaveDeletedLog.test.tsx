/*
 * Renders `useLeaveDeletedLog` with a series of entries and checks how often it goes back and
 * whether the toast appears. Navigation is mocked, while the toast store is the real one and is
 * emptied before each case, as the cases share it.
 */
import { useNavigation } from '@react-navigation/native';
import { act, renderHook } from '@testing-library/react-native';

import { useToastStore } from '@/design-system/toast/toastStore';
import { sampleEntry } from '@test/sampleEntry';

import { useLeaveDeletedLog } from './useLeaveDeletedLog';

jest.mock('@react-navigation/native');
const goBack = jest.fn();
beforeEach(() => {
  jest.useFakeTimers();
  goBack.mockReset();
  jest.mocked(useNavigation).mockReturnValue({ goBack });
  useToastStore.setState({ shown: undefined });
});

const lunch = sampleEntry({ id: 'lunch', state: 'active' });
const deletedLunch = { ...lunch, state: 'deleted' };
const deletedDinner = { ...deletedLunch, id: 'dinner' };

// Each row gives the entries in the order they are rendered, the expected calls of `goBack`, and
// whether the toast is expected.
test.each([
  ['is not known yet', [null], 0, false],
  ['was deleted before', [null, deletedLunch], 1, true],
  ['is deleted on its page', [null, lunch, deletedLunch], 1, false],
  ['was deleted before, and takes the place of another one', [lunch, deletedDinner], 1, true],
])('the page of a log that %s', (_, entries, timesBack, isTold) => {
  const { rerender } = renderHook(useLeaveDeletedLog, { initialProps: entries[0]! });
  for (const entry of entries.slice(1)) rerender(entry);
  // The hook shows its toast with a delay, so the timers have to run out before the store is read.
  act(() => jest.runAllTimers());
  expect(goBack).toHaveBeenCalledTimes(timesBack);
  expect(useToastStore.getState().shown?.text1).toBe(isTold ? 'This log has been deleted.' : undefined);
});
