import '@test/signedOutPhone';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ComponentProps, PropsWithChildren } from 'react';

import { queryClient } from '@/data/backend/queryClient';
import { toConfigurationInput } from '@/data/check-ins/CheckInConfigEntry';
import { withTimeOfDay } from '@/data/check-ins/scheduleChanges';
import { getUserCheckInConfigurationQuery } from '@/data/check-ins/useCheckInConfigurations';
import { useSetCheckInConfigurationMutation } from '@/data/check-ins/useSetCheckInConfigurationMutation';
import { GLP1_PROGRAM_TYPE } from '@/data/programs/programTypes';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { withStandIn } from '@test/withStandIn';

import { ProgramFlowContext } from './programFlowContext';
import { useGLP1Submit } from './useGLP1Submit';

const standIn = withStandIn();
/**
 * Holds just the fields that the hooks under test read, hence the cast. The medication name and
 * start date are needed for getObstacle to let the program start.
 */
const flow = {
  run: { programType: GLP1_PROGRAM_TYPE },
  glp1Changes: {
    treatmentState: 'already_taking',
    medicationName: 'Ozempic®',
    medicationStartDate: '2025-05-01',
    doseDayOfWeek: 5,
  },
} as unknown as ComponentProps<typeof ProgramFlowContext>['value'];
const wrapper = ({ children }: PropsWithChildren) => (
  <QueryClientProvider client={queryClient}>
    <ProgramFlowContext value={flow}>{children}</ProgramFlowContext>
  </QueryClientProvider>
);
/**
 * One line for each check-in: id, times and weekday of its first schedule, such as 'weight
 * 09:00:00 0'.
 */
const readTimes = async () =>
  (await act(getUserCheckInConfigurationQuery)).map(
    ({ checkIn, schedules }) => `${checkIn.id} ${String(schedules[0]?.activeAt)} ${schedules[0]?.dayOfWeek}`,
  );

test('the program keeps the times of the check-ins that stay, and ends none before it has its own', async () => {
  await signInWithPassword('ann@example.com', 'sample-password');
  const { result } = renderHook(
    () => ({ ...useGLP1Submit(), change: useSetCheckInConfigurationMutation().mutateAsync }),
    { wrapper },
  );
  // The obstacle goes away only when the preview of the check-ins has loaded; saving sooner would
  // skip the schedules.
  await waitFor(() => expect(result.current.getObstacle()).toBeUndefined());
  await act(() =>
    result.current.change((present) =>
      present.map(({ checkIn, schedules }) =>
        toConfigurationInput({
          checkIn,
          schedules: checkIn.id === 'water' ? withTimeOfDay(schedules, 'evening') : schedules,
        }),
      ),
    ),
  );
  const before = await readTimes();

  // The check-ins are the first thing that save writes, so this error has to come out of save and
  // leave the earlier times untouched.
  standIn().fail({ on: 'SetCheckInConfiguration', status: 502 });
  await act(() => expect(result.current.save()).rejects.toThrow('502'));
  expect(await readTimes()).toEqual(before);

  // Water keeps the 18:00 chosen above instead of the time the program proposes, and the
  // medication falls on day 5, as answered in the flow.
  await act(() => result.current.save());
  expect(await readTimes()).toEqual([
    'energy 09:00:00,13:00:00,18:00:00 0',
    'weight 09:00:00 0',
    'water 18:00:00 0',
    'glp1-medication 09:00:00 5',
  ]);
});
