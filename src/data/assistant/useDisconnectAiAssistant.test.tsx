/*
 * Loses the answer to a disconnect twice, first before the work is done and then after it, and
 * checks that the mutation fails only while the assistant is still listed.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { queryClient } from '@/data/backend/queryClient';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { withStandIn } from '@test/withStandIn';

import { fetchAiAssistantConnections } from './useAiAssistantConnections';
import { useDisconnectAiAssistant } from './useDisconnectAiAssistant';

const standIn = withStandIn();
/**
 * Provides the same client that the mutation invalidates on success.
 */
const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

test('an assistant counts as connected only while it is, also when an answer is lost', async () => {
  await signInWithPassword('ann@example.com', 'sample-password');
  const { result } = renderHook(useDisconnectAiAssistant, { wrapper });
  const [assistant] = (await fetchAiAssistantConnections()).connections;
  const isStillConnected = async () => {
    let hasFailed = false;
    // Turns a rejection into a flag, so that act does not throw and both outcomes can be compared.
    await act(() => result.current.mutateAsync(assistant!.id).catch(() => void (hasFailed = true)));
    return hasFailed;
  };

  standIn().fail({ on: 'DisconnectAiAssistant', status: 502, times: 1 });
  expect(await isStillConnected()).toBe(true);
  // The first try changed nothing, so the same id can be used again. Now the connection is gone,
  // and the lost answer counts as success.
  standIn().fail({ on: 'DisconnectAiAssistant', status: 502, times: 1, afterWork: true });
  expect(await isStillConnected()).toBe(false);
});
