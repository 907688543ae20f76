/*
 * Checks through the two hooks that one tab's sources are added up and that another tab's stay out
 * of the sum.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useSetUnreadCountForTab, useUnreadCountForTab } from './useUnreadCounts';

test('a tab shows the sum of what its sources report', () => {
  const { result } = renderHook(() => ({
    set: useSetUnreadCountForTab(),
    total: useUnreadCountForTab('TrendsTab'),
  }));
  expect(result.current.total).toBe(0);
  act(() => {
    result.current.set('TrendsTab', 'recommendations', 2);
    result.current.set('TrendsTab', 'labs', 3);
    result.current.set('MoreTab', 'inbox', 9);
  });
  expect(result.current.total).toBe(5);
  // Zero replaces the 2 from the same source, so 5 falls to 3.
  act(() => result.current.set('TrendsTab', 'recommendations', 0));
  expect(result.current.total).toBe(3);
});
