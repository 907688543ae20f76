import '@test/signedOutPhone';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';

import { queryClient } from '@/data/backend/queryClient';
import { useHealth } from '@/data/health/useHealth';
import { SensorGlucoseManagerProvider } from '@/data/sensors/SensorGlucoseManagerProvider';
import { useCurrentSensorConfiguration } from '@/data/sensors/useCurrentSensorConfiguration';
import { doLogin } from '@/data/start-up/doLogin';
import { MeProvider } from '@/data/user/MeProvider';
import { Toast } from '@/design-system/toast/Toast';
import { healthStoreOfTest } from '@test/healthConnect';
import { withStandIn } from '@test/withStandIn';

import { useSwitchSensor } from './useSwitchSensor';

jest.mock('@react-navigation/native', () => ({
  ...jest.requireActual('@react-navigation/native'),
  useNavigation: () => ({ navigate: jest.fn() }),
}));

const standIn = withStandIn();
const HEALTH_APP = { manufacturer: 'health_app', market: 'us', model: 'health_app', connection: 'mobile' };

const wrapper = ({ children }: { children: ReactNode }) => (
  <QueryClientProvider client={queryClient}>
    <MeProvider>
      <SensorGlucoseManagerProvider>{children}</SensorGlucoseManagerProvider>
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
  await waitFor(() => expect(result.current.model).toBe('g7'));

  standIn().fail({ on: 'SwitchSensor', code: 'REFUSED' });
  await act(() => result.current.switchToSensor(HEALTH_APP));
  expect(result.current.model).toBe('g7');
  expect(show).toHaveBeenLastCalledWith(expect.objectContaining({ text1: 'Failed to switch sensor' }));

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
