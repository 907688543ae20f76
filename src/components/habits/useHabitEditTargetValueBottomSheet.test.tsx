/*
 * Tests which priority getPriority gives a habit, and how the sheet for one target behaves when
 * the backend refuses or is slow. The first part is a table of plain calls. The second signs in,
 * renders the hook in a small screen and opens the sheet from outside, while standIn() makes
 * single backend operations fail or wait.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/data/backend/queryClient';
import type { SupportedTargetMetricType } from '@/data/gql/enums';
import { fetchHabitTargets } from '@/data/habit-targets/fetchHabitTargets';
import type { HabitTarget } from '@/data/habit-targets/habitMetrics';
import { Toast } from '@/design-system/toast/Toast';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { getTodaysDateFormatted } from '@/lib/dateHelper/formatDate';
import { withStandIn } from '@test/withStandIn';

import { useHabitEditTargetValueBottomSheet } from './useHabitEditTargetValueBottomSheet';
import { getPriority } from './useHabitTargetOperations';

// With the gate closed, opening would show its alert and return before the sheet appears.
jest.mock('@/data/onboarding-tasks/useOnboardingNotCompletedGate', () => ({
  useOnboardingNotCompletedGate: () => ({ isGated: false }),
}));

const standIn = withStandIn();

const WITHOUT_RING = { addNewHabitAsSecondary: true };
const loop = (metricType: HabitTarget['metricType'], priority: number) => ({
  metricType,
  priority,
  targetValue: 1,
});
const two = [loop('total_fiber', 1), loop('step_count', 2)];
const three = [...two, loop('total_protein', 3)];
/**
 * The jump from 3 to 6 lets the table tell the place right after the rings, 4, from the place
 * after the last habit, 7.
 */
const four = [...three, loop('water_intake', 6)];

// In the last case there are only two habits, yet 4 is expected and not 3, since places 1 to 3 are
// kept for rings.
test.each([
  ['a habit keeps its place', four, 'step_count', {}, 2],
  ['so does one without a ring', four, 'water_intake', WITHOUT_RING, 6],
  ['the backend places a new one while there is room', two, 'net_carbs', {}, undefined],
  ['beside three rings it has none', four, 'net_carbs', {}, 4],
  ['one that never gets a ring goes last', four, 'net_carbs', WITHOUT_RING, 7],
  ['and leaves room for the rings', two, 'water_intake', WITHOUT_RING, 4],
] as const)('%s', (_, habits, metric, options, priority) => {
  expect(getPriority(habits, metric, options)).toBe(priority);
});

describe('in a sheet', () => {
  let open: (metric: SupportedTargetMetricType) => void;
  // Hands the opening function out on each render, so that the tests can call the latest one from
  // outside the component.
  function Screen() {
    const { openHabitConfiguration, bottomSheet } = useHabitEditTargetValueBottomSheet(WITHOUT_RING);
    open = openHabitConfiguration;
    return bottomSheet;
  }
  // The stale time of 0 asks for a fresh fetch, so that the check does not settle for a cached
  // target.
  const readHabit = async (metric: string) =>
    (await fetchHabitTargets(getTodaysDateFormatted(), { includeAll: true, staleTime: 0 })).find(
      ({ metricType }) => metricType === metric,
    );

  beforeEach(async () => {
    await signInWithPassword('ann@example.com', 'sample-password');
    // The client is shared by the tests; targets left in it would spare the sheet the loading that
    // the last test depends on.
    queryClient.clear();
    render(
      <QueryClientProvider client={queryClient}>
        <Screen />
      </QueryClientProvider>,
    );
  });

  test('a target that was refused is still there, to be saved again', async () => {
    const tell = jest.spyOn(Toast, 'show');
    act(() => open('step_count'));
    fireEvent.press(await screen.findByLabelText('Raise the target'));
    // Set just before the first save. The second save below has to get through, so the refusal
    // must not hit that one as well.
    standIn().fail({ on: 'ConfigureTarget', status: 500 });
    fireEvent.press(screen.getByText('Save changes'));
    await waitFor(() => expect(tell).toHaveBeenCalledWith(expect.objectContaining({ type: 'error' })));
    // The raised amount must survive the refusal, as the sheet closes only after a save that
    // succeeded.
    expect(await screen.findByText('7,250')).toBeTruthy();
    fireEvent.press(await screen.findByText('Save changes'));
    await waitFor(async () => expect((await readHabit('step_count'))?.targetValue).toBe(7250));
  });

  test('a habit is not taken for a new one while the habits are on their way', async () => {
    // Holds the targets back for 300 ms, so that the next check runs before they arrive.
    standIn().fail({ on: 'GetTargetsForDay', delayMs: 300 });
    act(() => open('water_intake'));
    // Read at once, without waiting: the wording for a new habit must not show up while it is
    // still unknown whether the habit exists.
    expect(screen.queryByText('Set goal')).toBeNull();
    expect(await screen.findByText('Your current target is ', { exact: false })).toBeTruthy();
  });
});
