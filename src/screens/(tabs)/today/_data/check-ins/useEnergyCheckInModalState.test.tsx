/*
 * Checks that failed energy ratings are kept per check-in. Two ratings are entered, saved and
 * closed while the backend refuses both, and each must reappear as unsaved once its failure is
 * known. Closing the sheet again must then drop the second rating and leave the first.
 */
import '@test/signedOutPhone';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { PropsWithChildren } from 'react';

import { queryClient } from '@/data/backend/queryClient';
import { useCheckInsDataForProgramsSupportedTypes } from '@/data/check-ins/useCheckInsDataForProgramsSupportedTypes';
import { CheckInType } from '@/data/gql/enums';
import { setNow } from '@/data/selected-day/useUpdatedNow';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { alert } from '@/platform/alert';
import { atTime } from '@test/atTime';
import { withStandIn } from '@test/withStandIn';

import { useEnergyCheckInModalState } from './useEnergyCheckInModalState';

// Replaces the alert so that its calls can be counted; each failed save raises one.
jest.mock('@/platform/alert', () => ({ alert: jest.fn() }));

const now = new Date('2025-06-18T12:00').getTime();
const standIn = withStandIn({ now: () => Date.now() });
const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>
);
const nothing = () => {};

test('a rating that could not be saved is there again until its sheet is left, and no other one with it', async () => {
  atTime(now);
  setNow(now);
  await signInWithPassword('ann@example.com', 'sample-password');
  const day = renderHook(() => useCheckInsDataForProgramsSupportedTypes('2025-06-18'), { wrapper }).result;
  const ratings = () => day.current.checkIns.filter(({ type }) => type === CheckInType.Energy);
  // The test needs two separate check-ins, or it could not tell one kept rating from the other.
  await waitFor(() => expect(ratings().length).toBeGreaterThan(1));
  const [morning, evening] = ratings();

  const { result: sheet } = renderHook(
    () =>
      useEnergyCheckInModalState({
        openSheets: [],
        onModalStateChange: nothing,
        todayResponses: [],
        onUserCompletedCheckIn: nothing,
        onWidgetCheckInEvent: nothing,
      }),
    { wrapper },
  );
  // One refusal for each of the two saves below.
  standIn().fail({ on: 'CheckInCreateResponseV2', status: 502, times: 2 });
  for (const [index, checkIn] of [morning!, evening!].entries()) {
    // Opened in an act of its own, because handleSave and closeModal use the check-in selected in
    // the latest render.
    act(() => sheet.current.openModal(checkIn));
    // Saving and closing happen together, as in the app: the close clears the unsaved entry while
    // the write is under way, and the later failure must fill it again.
    act(() => {
      sheet.current.handleSave({ answer: 4 });
      sheet.current.closeModal();
    });
    // The count has to grow with each round, or the second round would pass on the first one's
    // alert.
    await waitFor(() => expect(alert).toHaveBeenCalledTimes(index + 1));
    expect(sheet.current.unsaved).toEqual({ answer: 4 });
  }
  // The evening check-in is still selected, since closing does not deselect, so this discards its
  // rating alone.
  act(() => sheet.current.closeModal());
  expect(sheet.current.unsaved).toBeUndefined();
  // Selecting the morning check-in again shows that its entry outlived both the evening's failure
  // and the discarding.
  act(() => sheet.current.openModal(morning!));
  expect(sheet.current.unsaved).toEqual({ answer: 4 });
});
