/*
 * Lets a mutation fail once the component that began it is gone, and looks for the message in the
 * store, since no host is mounted.
 */
import { QueryClient, QueryClientProvider, useMutation } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { toastIfFails } from './toastIfFails';
import { useToastStore } from './toastStore';

const client = new QueryClient();
const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={client}>{children}</QueryClientProvider>
);

test('a write that fails after its view has gone is told all the same', async () => {
  let refuse = () => {};
  // `refuse` does nothing until the mutation runs and puts the promise's rejection there, so the
  // write stays open until the test ends it.
  const mutationFn = () => new Promise((_, reject) => (refuse = () => reject(new Error('refused'))));
  const { result, unmount } = renderHook(() => useMutation({ mutationFn }), { wrapper });
  act(() => toastIfFails(result.current.mutateAsync(), 'Could not dismiss it'));
  await waitFor(() => expect(result.current.isPending).toBe(true));
  unmount();
  act(refuse);
  await waitFor(() => expect(useToastStore.getState().shown?.text1).toBe('Could not dismiss it'));
});
