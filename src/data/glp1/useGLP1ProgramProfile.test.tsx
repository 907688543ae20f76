import '@test/signedOutPhone';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { queryClient } from '@/data/backend/queryClient';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { withStandIn } from '@test/withStandIn';

import { useGLP1ProgramProfile } from './useGLP1ProgramProfile';

const standIn = withStandIn();
/**
 * This has to be the app's own client, because the hook's module reads and writes that cache
 * directly; with another one the optimistic values would not reach the hook.
 */
const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);

test('a change shows at once; one that is refused goes back and leaves the others', async () => {
  await signInWithPassword('cleo@example.com', 'sample-password');
  const { result } = renderHook(useGLP1ProgramProfile, { wrapper });
  await waitFor(() => expect(result.current.profile).toMatchObject({ doseAmount: '5 mg' }));

  // The delay leaves time to see the new dose before the refusal arrives.
  standIn().fail({ on: 'SetGLP1ProgramProfile', status: 502, delayMs: 100, times: 1 });
  // The promise is kept and not awaited at once, so the value can be checked while the save is
  // still running.
  let refused: Promise<boolean> | undefined;
  act(() => {
    refused = result.current.setDoseAmount('7.5 mg');
  });
  await waitFor(() => expect(result.current.profile).toMatchObject({ doseAmount: '7.5 mg' }));
  await act(async () => expect(await refused).toBe(false));
  await waitFor(() =>
    expect(result.current.profile).toMatchObject({ doseAmount: '5 mg', medicationName: 'Zepbound®' }),
  );

  await act(async () => expect(await result.current.setDoseAmount(null)).toBe(true));
  await waitFor(() => expect(result.current.profile).toMatchObject({ doseAmount: null }));
  const sent = standIn().requests.filter(({ name }) => name === 'SetGLP1ProgramProfile');
  // Only the changed field is sent, and null goes out as a value, which clears the dose.
  expect(sent.at(-1)?.variables).toEqual({ input: { doseAmount: null } });

  // Here the change is stored but the reply fails. Reading the profile back shows the sent value,
  // so the setter reports success.
  standIn().fail({ on: 'SetGLP1ProgramProfile', status: 502, afterWork: true });
  await act(async () => expect(await result.current.setDoseAmount('10 mg')).toBe(true));
  await waitFor(() => expect(result.current.profile).toMatchObject({ doseAmount: '10 mg' }));

  standIn().fail({ on: 'SetGLP1ProgramProfile', delayMs: 300 });
  // Both changes start together but are sent one after the other, so the later one has to win, and
  // a refetch must still show 15 mg.
  await act(() => Promise.all(['12.5 mg', '15 mg'].map(result.current.setDoseAmount)));
  await act(() => result.current.refetch());
  expect(result.current.profile).toMatchObject({ doseAmount: '15 mg' });
});
