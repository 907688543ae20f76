import '@test/signedOutPhone';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { queryClient } from '@/data/backend/queryClient';
import { useHealth } from '@/data/health/useHealth';
import { connectLibreView } from '@/data/sensors/libreViewAccount';
import { SensorGlucoseManagerProvider } from '@/data/sensors/SensorGlucoseManagerProvider';
import { useCurrentSensorConfiguration } from '@/data/sensors/useCurrentSensorConfiguration';
import { doLogin } from '@/data/start-up/doLogin';
import { StartupDataManager } from '@/data/start-up/StartupDataManager';
import { getMe } from '@/data/user/getMe';
import { MeProvider } from '@/data/user/MeProvider';
import { Toast } from '@/design-system/toast/Toast';
import { delay } from '@/lib/promiseHelper';
import { healthStoreOfTest } from '@test/healthConnect';
import { withStandIn } from '@test/withStandIn';

import { AutoRefreshHealthDataManager } from './AutoRefreshHealthDataManager';
import { useSwitchSensor } from './useSwitchSensor';

// The wrapper has no navigation container, which the real useNavigation needs. The rest of the
// library stays as it is.
jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: jest.fn() }),
}));

const standIn = withStandIn();

const sensor = (manufacturer: string, model: string, connection: string) => ({
  manufacturer,
  market: 'us',
  model,
  connection,
});
/**
 * The connection and manufacturer steer the hook: mobile makes it ask for glucose permission, and
 * dexcom may lead on to connecting the account.
 */
const HEALTH_APP = sensor('health_app', 'health_app', 'mobile');
const LIBRE = sensor('abbott', 'freestyle_libre3', 'junction');
const STELO = sensor('dexcom', 'stelo', 'dexcom_oauth');

/**
 * The hook under test and the automatic refresh share one glucose manager, as both sit inside its
 * provider.
 */
const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>
    <MeProvider>
      <SensorGlucoseManagerProvider>
        <AutoRefreshHealthDataManager />
        {children}
      </SensorGlucoseManagerProvider>
    </MeProvider>
  </QueryClientProvider>
);

test('a refused sensor leaves the old one; one that is read through the phone asks for its readings', async () => {
  const show = jest.spyOn(Toast, 'show').mockImplementation(() => {});
  await act(() => doLogin('ann@example.com', 'sample-password'));
  const { result } = renderHook(
    () => ({ ...useSwitchSensor(), model: useCurrentSensorConfiguration()?.model }),
    { wrapper },
  );
  // The account starts with a g7, which must still be there after the refusal below.
  await waitFor(() => expect(result.current.model).toBe('g7'));

  standIn().fail({ on: 'SwitchSensor', code: 'REFUSED' });
  await act(() => result.current.switchToSensor(HEALTH_APP));
  expect(result.current.model).toBe('g7');
  expect(show).toHaveBeenLastCalledWith(expect.objectContaining({ text1: 'Failed to switch sensor' }));

  // With no permission granted, the hook has to ask for it. The check on granted below shows that
  // it asked to read blood glucose.
  healthStoreOfTest.granted = [];
  await act(() => result.current.switchToSensor(HEALTH_APP));
  await waitFor(() => expect(result.current.model).toBe('health_app'));
  expect(healthStoreOfTest.granted).toEqual([{ accessType: 'read', recordType: 'BloodGlucose' }]);
  expect(useHealth.getState().healthPermissionsGiven).toBe(true);
  expect(show).toHaveBeenLastCalledWith(
    expect.objectContaining({
      text2: 'Follow the instructions above to connect to your Health Connect.',
    }),
  );
});

test('whoever leaves Libre keeps the new sensor, however late the answers are; of two choices the last one stays', async () => {
  jest.spyOn(Toast, 'show').mockImplementation(() => {});
  const { result } = renderHook(
    () => ({ ...useSwitchSensor(), model: useCurrentSensorConfiguration()?.model }),
    { wrapper },
  );
  // Any model will do here. What counts is that the member's data has loaded before the first
  // switch.
  await waitFor(() => expect(result.current.model).toBeDefined());
  await act(() => result.current.switchToSensor(LIBRE));
  await waitFor(() => expect(result.current.model).toBe('freestyle_libre3'));

  // The account is linked and the startup data reloaded, so that the member leaves a Libre that is
  // really connected.
  await act(() => connectLibreView('ann@example.com'));
  await act(() => StartupDataManager.reloadStartupData());
  // Fetching the member takes 300 ms, so the old sensor is known for longer than the switch takes.
  // The wait of 600 ms outlasts that.
  standIn().fail({ on: 'GetMe', delayMs: 300 });
  await act(() => result.current.switchToSensor(STELO));
  await act(() => delay(600));
  // Asks the backend itself, because the hook could show the right sensor while the backend has
  // kept another.
  expect((await getMe()).me.sensorConfig?.model).toBe('stelo');

  // The 300 ms outlast the pause of 50 below, so the second choice is made while the first still
  // waits for its answer.
  standIn().fail({ on: 'SwitchSensor', delayMs: 300 });
  await act(async () => {
    const first = result.current.switchToSensor(HEALTH_APP);
    await delay(50);
    // Both calls must have ended before the checks, or the first could still change the sensor
    // afterwards.
    await Promise.all([first, result.current.switchToSensor(STELO)]);
  });
  expect((await getMe()).me.sensorConfig?.model).toBe('stelo');
  expect(result.current).toMatchObject({ model: 'stelo', chosen: null });
});

test('a switch whose answer is lost has worked, and is said to have', async () => {
  const show = jest.spyOn(Toast, 'show').mockImplementation(() => {});
  const { result } = renderHook(
    () => ({ ...useSwitchSensor(), model: useCurrentSensorConfiguration()?.model }),
    { wrapper },
  );
  await waitFor(() => expect(result.current.model).toBe('stelo'));
  // The backend makes the switch and then loses the answer, so an error on the phone does not mean
  // that nothing happened.
  standIn().fail({ on: 'SwitchSensor', offline: true, afterWork: true });
  await act(() => result.current.switchToSensor(LIBRE));
  await waitFor(() => expect(result.current.model).toBe('freestyle_libre3'));
  expect(show).toHaveBeenLastCalledWith(
    // Its account is linked already, so there is nothing left to do.
    expect.objectContaining({ text1: expect.stringContaining('Successfully selected'), text2: undefined }),
  );
});
