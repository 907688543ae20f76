import '@test/signedOutPhone';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, renderHook, screen, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/data/backend/queryClient';
import { connectLibreView } from '@/data/sensors/libreViewAccount';
import { switchSensor, useSensorChoice } from '@/data/sensors/switchSensor';
import { useShowJunctionLibreViewOnboarding } from '@/data/sensors/useShowJunctionLibreViewOnboarding';
import { doLogin } from '@/data/start-up/doLogin';
import { StartupDataManager } from '@/data/start-up/StartupDataManager';
import { useStartupDataStore } from '@/data/start-up/useStartupDataStore';
import { MeProvider } from '@/data/user/MeProvider';
import type { BottomSheetModalProps } from '@/design-system/sheets/BottomSheetModal';
import { delay } from '@/lib/promiseHelper';
import { withStandIn } from '@test/withStandIn';

import { OnboardingJunctionLibreViewModal } from './OnboardingJunctionLibreViewModal';

// The children are drawn directly and only while the sheet is visible, so text queries find
// nothing in a closed one.
jest.mock('@/design-system/sheets/BottomSheetModal', () => ({
  BottomSheetModal: ({ children, isVisible }: BottomSheetModalProps) => (isVisible ? children : null),
}));

const standIn = withStandIn();

/**
 * Renders the hook beside the sheet, so that a test can open and close it from outside and see
 * what the sheet itself has done.
 */
function show() {
  const { result: sheet } = renderHook(useShowJunctionLibreViewOnboarding);
  render(
    <QueryClientProvider client={queryClient}>
      <MeProvider>
        <OnboardingJunctionLibreViewModal />
      </MeProvider>
    </QueryClientProvider>,
  );
  return sheet;
}

test('a late answer closes its own sheet, and not the one that the member has opened since', async () => {
  await act(() => doLogin('ann@example.com', 'sample-password'));
  const sheet = show();
  const connect = () => {
    act(() => sheet.current.openOnboarding());
    fireEvent.changeText(screen.getByLabelText('LibreView email address'), 'ann@example.com');
    fireEvent.press(screen.getByText('Connect now'));
  };
  connect();
  // The first connection runs without a fault and shows that an answer does close the sheet it
  // belongs to.
  await waitFor(() => expect(sheet.current.visible).toBe(false));

  // Holds the next answer back for 200 ms. In that time the connect sheet is closed and the
  // disconnect sheet opened.
  standIn().fail({ on: 'ConnectLibreView', delayMs: 200 });
  connect();
  act(() => sheet.current.closeOnboarding());
  act(() => sheet.current.openDisconnect());
  // 700 ms is well past the delay of 200, so the late answer has been dealt with before the check.
  await act(() => delay(700));
  expect(sheet.current).toMatchObject({ visible: true, mode: 'disconnect' });
});

test('a disconnection whose answer is lost is known to have worked', async () => {
  await act(() => doLogin('ann@example.com', 'sample-password'));
  const libre = { manufacturer: 'abbott', market: 'us', model: 'freestyle_libre3', connection: 'junction' };
  useSensorChoice.setState({ chosen: libre });
  await switchSensor(libre);
  await connectLibreView('ann@example.com');
  // The startup store must say that the account is linked before the sheet is opened, or the later
  // change to false would prove nothing.
  await StartupDataManager.reloadStartupData();
  const isConnected = () => useStartupDataStore.getState().sensorStatus?.isConnected;
  expect(isConnected()).toBe(true);
  const sheet = show();
  act(() => sheet.current.openDisconnect());
  // The backend does the work and only its answer is lost, so the account is unlinked although the
  // phone gets no reply.
  standIn().fail({ on: 'DisconnectLibreView', offline: true, afterWork: true });
  fireEvent.press(screen.getByText('Disconnect'));
  await waitFor(() => expect(sheet.current.visible).toBe(false));
  expect(isConnected()).toBe(false);
});

test.each([
  ['connect', true],
  ['disconnect', false],
] as const)(
  'after a restart with no account linked, a sheet left open to %s shows: %s',
  async (mode, isShown) => {
    await act(() => doLogin('ann@example.com', 'sample-password'));
    const { result: sheet, unmount } = renderHook(useShowJunctionLibreViewOnboarding);
    act(() => (mode === 'connect' ? sheet.current.openOnboarding() : sheet.current.openDisconnect()));
    unmount();
    // Puts the store back to where it stands before the first answer. The sheet cannot yet tell
    // whether the account is linked, so it must stay open until the reload.
    useStartupDataStore.setState({ answeredAt: 0, sensorStatus: null });
    const reopened = show();
    expect(reopened.current.visible).toBe(true);
    await act(() => StartupDataManager.reloadStartupData());
    expect(reopened.current.visible).toBe(isShown);
  },
);
