/*
 * Checks that logging a supplement survives the unmounting of the list that started it. One hook
 * starts a slowed request and is unmounted, and a second one for the same check-in must show it as
 * running, ignore another press and stop offering once it is done. The success toast must still
 * appear, and just one request may go out.
 */
import '@test/signedOutPhone';
import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { queryClient } from '@/data/backend/queryClient';
import { getCheckInsForUserQuery } from '@/data/check-ins/getCheckInsForUserQuery';
import { CheckInSubType, CheckInType } from '@/data/gql/enums';
import { Toast } from '@/design-system/toast/Toast';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';
import { FlagsContext } from '@/lib/feature-flags/FeatureFlagsContext';
import { flagFallbacks } from '@/lib/feature-flags/flagFallbacks';
import { withStandIn } from '@test/withStandIn';

import { useLogFromCheckIn } from './useLogFromCheckIn';

const standIn = withStandIn();
const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>
    <FlagsContext value={flagFallbacks}>
      <NavigationContainer>{children}</NavigationContainer>
    </FlagsContext>
  </QueryClientProvider>
);

test('a supplement that is being logged when its list goes is told of, and not offered again', async () => {
  await signInWithPassword('ann@example.com', 'sample-password');
  // The toast is the sign that the success handler ran although the hook that started the request
  // is gone.
  const tell = jest.spyOn(Toast, 'show');
  const [day] = await getCheckInsForUserQuery({
    clientDates: [getTodaysDateFormatted()],
    supportedTypes: [CheckInType.Water],
  });
  // Borrows a real water check-in for its id and day. The changed subType is what makes the hook
  // log protein instead.
  const checkIn = { ...day!.checkIns[0]!, type: CheckInType.Supplement, subType: CheckInSubType.Protein };
  const open = () => renderHook(() => useLogFromCheckIn(checkIn), { wrapper });
  // The delay keeps the request open long enough for the first hook to go and the second to mount.
  standIn().fail({ on: 'CreateFoodLogWithMacros', delayMs: 300 });
  const list = open();
  // Separate acts, so that log comes from the render that follows the offer.
  act(() => list.result.current.offer());
  act(() => list.result.current.log());
  list.unmount();

  const next = open();
  // offer was not called on this hook; it offers solely because it sees the running request.
  expect(next.result.current).toMatchObject({ isOffered: true, isSaving: true });
  // A press during the save has to be ignored; the count of requests at the end proves it.
  act(() => next.result.current.log());
  await waitFor(() =>
    expect(tell).toHaveBeenCalledWith(expect.objectContaining({ text1: 'Protein supplement logged' })),
  );
  // The offer must end together with the save, since this hook has no offer of its own to fall
  // back on.
  await waitFor(() => expect(next.result.current).toMatchObject({ isOffered: false, isSaving: false }));
  expect(standIn().requests.filter(({ name }) => name === 'CreateFoodLogWithMacros')).toHaveLength(1);
});
