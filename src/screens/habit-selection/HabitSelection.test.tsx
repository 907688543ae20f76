import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/data/backend/queryClient';
import { ProgramType, type SupportedTargetMetricType } from '@/data/gql/enums';
import { changeHabits } from '@/data/habit-targets/changeHabits';
import { hasRing, WITHOUT_RING } from '@/data/habit-targets/habitMetrics';
import {
  selectSelectedHabits,
  useHabitsConfigDraftStore,
} from '@/data/habit-targets/habits-config-draft/store';
import { habitTargetKeys } from '@/data/habit-targets/habitTargetKeys';
import { readPresentHabits } from '@/data/habit-targets/readPresentHabits';
import { changeProgram } from '@/data/programs/useChangeProgramMutation';
import { Toast } from '@/design-system/toast/Toast';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { FeatureFlagsContextProvider } from '@/lib/feature-flags/FeatureFlagsContextProvider';
import { createStack } from '@/navigation/core/createStack';
import { navigationRef } from '@/navigation/core/navigationRef';
import { alert } from '@/platform/alert';
import { withStandIn } from '@test/withStandIn';

import { HabitSelection } from './HabitSelection';

// Replaced so that the tests can see whether a question was asked. Nobody answers it, so whatever
// waits for an answer does not happen.
jest.mock('@/platform/alert', () => ({ alert: jest.fn() }));

const standIn = withStandIn();
const Stack = createStack();
const Home = () => null;

beforeEach(async () => {
  await signInWithPassword('ann@example.com', 'sample-password');
  // The query client is shared by the whole module, so habits read in one test would otherwise be
  // known in the next.
  queryClient.clear();
  render(
    <QueryClientProvider client={queryClient}>
      <FeatureFlagsContextProvider>
        <NavigationContainer ref={navigationRef}>
          <Stack.Navigator>
            <Stack.Screen component={Home} name="MainTabs" />
            <Stack.Screen component={HabitSelection} name="HabitSelection" />
          </Stack.Navigator>
        </NavigationContainer>
      </FeatureFlagsContextProvider>
    </QueryClientProvider>,
  );
  // The selection is opened on top of another screen, so that there is something to go back to.
  act(() => navigationRef.navigate('HabitSelection', {}));
});
const isOpen = () => navigationRef.getCurrentRoute()?.name === 'HabitSelection';

test('a choice begins from the habits that the member has, also when the phone does not know them yet', async () => {
  expect(await screen.findByText('3 of 3 habits selected')).toBeOnTheScreen();
});

test('who leaves while the choice is saved hears of a failure, and finds the choice again', async () => {
  const tell = jest.spyOn(Toast, 'show');
  await screen.findByText('3 of 3 habits selected');
  act(() => useHabitsConfigDraftStore.getState().selectHabit('step_count', 9000));
  // The delay keeps the save under way while the test leaves the screen, and the high count makes
  // repeated attempts fail too.
  standIn().fail({ on: 'ConfigureTarget', status: 500, delayMs: 100, times: 99 });
  fireEvent.press(screen.getByText('Save'));
  act(() => navigationRef.goBack());
  expect(isOpen()).toBe(false);
  // The guard asks nothing while a save is running, so going back works at once.
  expect(alert).not.toHaveBeenCalled();

  await waitFor(() => expect(tell).toHaveBeenCalledWith(expect.objectContaining({ type: 'error' })));
  act(() => navigationRef.navigate('HabitSelection', {}));
  // Found without waiting: the screen did not reset the draft on closing because it was being
  // saved, and a touched draft opens before fresh habits arrive.
  expect(screen.getByText(/9,000/)).toBeTruthy();
  standIn().heal();
  fireEvent.press(screen.getByText('Save'));
  await waitFor(() => expect(isOpen()).toBe(false));
});

test('a habit that the member follows without a ring keeps her target when it gets one', async () => {
  await act(() =>
    changeHabits(() => [{ metric: 'total_saturated_fat', target: 25, priority: WITHOUT_RING }]),
  );
  await screen.findByText('3 of 3 habits selected');
  expect(await screen.findByText('Goal: 25 g / day')).toBeOnTheScreen();
  const draft = useHabitsConfigDraftStore.getState;
  // Three habits are the maximum, so one has to go before another can be added.
  act(() => draft().deselectHabit('step_count'));
  fireEvent.press(await screen.findByText('Total saturated fat'));
  expect(await screen.findByText(/Your current target is/)).toHaveTextContent(/25 g/);
  fireEvent.press(screen.getByText('Add Habit Loop'));
  // The 25 comes from the habit followed without a ring, not from the recommended target.
  await waitFor(() => expect(selectSelectedHabits(draft()).total_saturated_fat).toBe(25));
});

test('a choice follows the habits of a new program until the member changes something, and writes only that', async () => {
  await screen.findByText('3 of 3 habits selected');
  act(() => navigationRef.goBack());
  // Gives each habit the target 40, which later tells values of the program from the 9000 that the
  // member chose.
  const start = (...habits: SupportedTargetMetricType[]) =>
    changeProgram({
      programType: ProgramType.HeartHealth,
      habitConfigurations: Object.fromEntries(habits.map((metric) => [metric, 40])),
    });
  const getChosen = () => Object.keys(selectSelectedHabits(useHabitsConfigDraftStore.getState()));

  await start('water_intake', 'total_fiber', 'net_carbs');
  act(() => navigationRef.navigate('HabitSelection', {}));
  await waitFor(() => expect(getChosen()).toEqual(['water_intake', 'total_fiber', 'net_carbs']));

  await start('water_intake', 'total_fiber', 'step_count');
  // The first program was read when the screen opened. Here the screen is already open, so the new
  // habits have to be fetched explicitly.
  await act(() => queryClient.refetchQueries({ queryKey: habitTargetKeys.all }));
  await waitFor(() => expect(getChosen()).toEqual(['water_intake', 'total_fiber', 'step_count']));

  // From here on the draft counts as touched and no longer follows what is read.
  act(() => useHabitsConfigDraftStore.getState().selectHabit('step_count', 9000));
  // Swaps total_fiber for mindful_minutes behind the open draft. A save that wrote the whole draft
  // would bring total_fiber back.
  await start('water_intake', 'mindful_minutes', 'step_count');
  await act(() => queryClient.refetchQueries({ queryKey: habitTargetKeys.all }));
  fireEvent.press(screen.getByText('Save'));
  await waitFor(() => expect(isOpen()).toBe(false));
  const loops = (await readPresentHabits()).filter(({ priority }) => hasRing(priority));
  // Only the step target came from the member. The other two are those of the latest program.
  expect(loops.map(({ metricType, targetValue }) => `${metricType} ${targetValue}`)).toEqual([
    'water_intake 40',
    'step_count 9000',
    'mindful_minutes 40',
  ]);
});

test('an energy balance loop of former days counts as one of the three, and can be dropped', async () => {
  await screen.findByText('3 of 3 habits selected');
  // One out and one in keeps the count at three, provided that energy balance is counted.
  act(() => {
    const { deselectHabit, selectHabit } = useHabitsConfigDraftStore.getState();
    deselectHabit('step_count');
    selectHabit('energy_balance', 500);
  });
  expect(screen.getByText('3 of 3 habits selected')).toBeOnTheScreen();
  fireEvent.press(screen.getByLabelText('Selected Energy balance'));
  // A press on a selected habit asks first, so the test ends at the question and the habit is
  // still there.
  expect(alert).toHaveBeenLastCalledWith('Remove Energy balance?', expect.anything(), expect.anything());
});

test('who takes the recommended habits gets their recommended targets, whatever she follows without a ring', async () => {
  await act(() => changeHabits(() => [{ metric: 'step_count', target: 5000, priority: WITHOUT_RING }]));
  await screen.findByText(/ of 3 habits selected/);
  const draft = useHabitsConfigDraftStore.getState;
  // The button for the recommended habits is offered only while nothing is selected.
  act(() =>
    Object.keys(selectSelectedHabits(draft())).forEach((metric) =>
      draft().deselectHabit(metric as SupportedTargetMetricType),
    ),
  );
  // The card shows her own 5,000, which proves that this target has been loaded before the button
  // is pressed. Accepting must still give 8000.
  expect(await screen.findByText('Goal: 5,000 / day')).toBeOnTheScreen();
  fireEvent.press(screen.getByText('Use Recommended Habits'));
  expect(selectSelectedHabits(draft()).step_count).toBe(8000);
});
