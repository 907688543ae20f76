import '@test/signedOutPhone';
import { act, renderHook } from '@testing-library/react-native';
import { AppState } from 'react-native';

import { TrendMetric } from '@/data/gql/enums';
import { PERMISSIONS_FOR_HEALTH_IMPORT_ANDROID } from '@/data/health/healthPermissionLists';
import { useHealth } from '@/data/health/useHealth';
import { Toast } from '@/design-system/toast/Toast';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { healthStoreOfTest } from '@test/healthConnect';
import { withStandIn } from '@test/withStandIn';

import { useHealthBackfill } from './useHealthBackfill';

jest.mock('@/lib/promiseHelper', () => ({
  ...jest.requireActual('@/lib/promiseHelper'),
  // The hook pauses 5 seconds before each month but the first, which would add 10 seconds to each
  // run of three.
  delay: () => Promise.resolve(),
}));
const standIn = withStandIn();

test('a month of which the backend has not stored everything is not called imported, and older ones are', async () => {
  AppState.currentState = 'active';
  healthStoreOfTest.granted = PERMISSIONS_FOR_HEALTH_IMPORT_ANDROID;
  await signInWithPassword('ben@example.com', 'sample-password');
  useHealth.setState({ healthPermissionsGiven: true });
  // An hour ago falls into the newest month, the first to be imported.
  const from = Date.now() - 3_600_000;
  healthStoreOfTest.records = { Steps: [{ id: 'walk', from, to: from + 60_000, value: 620 }] };
  const toast = jest.spyOn(Toast, 'show');
  const { result } = renderHook(() => useHealthBackfill([TrendMetric.StepsSum]));

  // Refuses a single call, so the later run gets through.
  standIn().fail({ on: 'ImportStepsMutation', code: 'FORBIDDEN', times: 1 });
  await act(() => result.current.start(3));
  expect(toast).toHaveBeenLastCalledWith({
    type: 'error',
    text1: 'Import failed',
    text2: 'Completed 2 of 3 months. Please try again.',
  });
  await act(() => result.current.start(3));
  expect(toast).toHaveBeenLastCalledWith(expect.objectContaining({ text1: 'Import successful' }));
});
