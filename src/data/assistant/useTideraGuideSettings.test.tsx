/*
 * Checks that a refresh cannot undo a settings change that is still being saved. One setting is
 * changed against a slowed backend, the screen is closed and opened again, and a second setting is
 * changed. Both must end up in the member's stored values.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { queryClient } from '@/data/backend/queryClient';
import { doLogin } from '@/data/start-up/doLogin';
import { MeProvider } from '@/data/user/MeProvider';
import { useMe } from '@/data/user/useMe';
import { withStandIn } from '@test/withStandIn';

import { useTideraGuideSettings } from './useTideraGuideSettings';

const standIn = withStandIn();

const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>
    <MeProvider>{children}</MeProvider>
  </QueryClientProvider>
);

test('settings opened again while a change is on its way keep that change', async () => {
  await doLogin('ann@example.com', 'sample-password');
  const { result, rerender } = renderHook(
    ({ isOpen }: { isOpen: boolean }) => ({ ...useTideraGuideSettings(isOpen), me: useMe().me }),
    { wrapper, initialProps: { isOpen: true } },
  );
  await waitFor(() => expect(result.current.me).not.toBeNull());
  // The delay keeps the first write under way during the steps that follow.
  standIn().fail({ on: 'SetUserValue', delayMs: 300 });
  act(() => result.current.updateSetting('tone', 'direct'));
  // The refresh runs only when `isOpen` turns true, so the screen has to close first for the next
  // render to count as an opening.
  rerender({ isOpen: false });
  rerender({ isOpen: true });
  expect(result.current.settings.tone).toBe('direct');
  // This change has to build on the first one; built on older values, it would write the tone
  // back.
  act(() => result.current.updateSetting('responseLength', 'detailed'));
  await waitFor(() =>
    expect(result.current.me?.userValues).toMatchObject({
      tidera_guide_settings: { tone: 'direct', responseLength: 'detailed' },
    }),
  );
});
