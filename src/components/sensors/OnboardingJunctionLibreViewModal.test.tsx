import '@test/signedOutPhone';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/data/backend/queryClient';
import { useShowJunctionLibreViewOnboarding } from '@/data/sensors/useShowJunctionLibreViewOnboarding';
import { doLogin } from '@/data/start-up/doLogin';
import { MeProvider } from '@/data/user/MeProvider';
import type { BottomSheetModalProps } from '@/design-system/sheets/BottomSheetModal';
import { delay } from '@/lib/promiseHelper';
import { withStandIn } from '@test/withStandIn';

import { OnboardingJunctionLibreViewModal } from './OnboardingJunctionLibreViewModal';

jest.mock('@/design-system/sheets/BottomSheetModal', () => ({
  BottomSheetModal: ({ children, isVisible }: BottomSheetModalProps) => (isVisible ? children : null),
}));

const standIn = withStandIn();

test('a late answer closes its own sheet, and not the one that the member has opened since', async () => {
  await act(() => doLogin('ann@example.com', 'sample-password'));
  const { result: sheet } = renderHook(useShowJunctionLibreViewOnboarding);
  render(
    <QueryClientProvider client={queryClient}>
      <MeProvider>
        <OnboardingJunctionLibreViewModal />
      </MeProvider>
    </QueryClientProvider>,
  );
  const connect = () => {
    act(() => sheet.current.openOnboarding());
    fireEvent.changeText(screen.getByLabelText('LibreView email address'), 'ann@example.com');
    fireEvent.press(screen.getByText('Connect now'));
  };
  connect();
  await waitFor(() => expect(sheet.current.visible).toBe(false));

  standIn().fail({ on: 'ConnectLibreView', delayMs: 200 });
  connect();
  act(() => sheet.current.closeOnboarding());
  act(() => sheet.current.openDisconnect());
  await act(() => delay(700));
  expect(sheet.current).toMatchObject({ visible: true, mode: 'disconnect' });
});
