/*
 * Checks that `useOpening` ties each `close` to one opening.
 */
import { act, renderHook } from '@testing-library/react-native';

import { useOpening } from './useOpening';

test('a late answer closes its own opening of a sheet, and none that has followed', () => {
  const { result } = renderHook(() => useOpening<string>());
  act(() => result.current.open('weight'));
  // Kept from the render in which "weight" is open; calling it after "activity" has opened must
  // change nothing.
  const closeWeight = result.current.close;
  act(() => result.current.close());
  act(() => result.current.open('activity'));
  act(closeWeight);
  expect(result.current.opened).toBe('activity');
  act(() => result.current.close());
  expect(result.current.isOpen).toBe(false);
});
