/*
 * Checks which height useHeightPicker offers for saving when the wheel cannot speak for the stored
 * one: while it is still loading, and when it lies beyond the end of the wheel.
 */
import { ApolloProvider } from '@apollo/client/react';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { cacheClient } from '@/data/backend/cacheClient';
import { useUpdateUserHeight } from '@/data/user/useUpdateUserHeight';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { withStandIn } from '@test/withStandIn';

import { useHeightPicker } from './useHeightPicker';

const standIn = withStandIn();
const wrapper = ({ children }: PropsWithChildren) => (
  <ApolloProvider client={cacheClient}>{children}</ApolloProvider>
);

test('a height that is not loaded yet cannot be replaced by the one at which the wheel begins', async () => {
  await signInWithPassword('ann@example.com', 'sample-password');
  // The delay of 100 ms leaves time to look at the hook before the height is known.
  standIn().fail({ on: 'GetHeight', delayMs: 100 });
  const { result } = renderHook(useHeightPicker, { wrapper });
  expect(result.current.inches).toBeUndefined();
  await waitFor(() => expect(result.current.inches).toBeGreaterThan(0));
});

test('a height beyond the wheel stays as it is until the member turns it', async () => {
  // 46 inches is 3'10", two inches short of the 4'0" that the wheel shows instead.
  await renderHook(useUpdateUserHeight).result.current(46);
  const { result } = renderHook(useHeightPicker, { wrapper });
  await waitFor(() => expect(result.current.inches).toBe(46));
  expect(result.current.picker.props.selectedValue).toBe(`4'0"`);
  // Turning the wheel makes its label count: 5 × 12 + 1 = 61 inches.
  act(() => void result.current.picker.props.onValueChange(`5'1"`));
  expect(result.current.inches).toBe(61);
});
