import '@test/signedOutPhone';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/data/backend/queryClient';
import { FlagsContext } from '@/lib/feature-flags/FeatureFlagsContext';
import { flagFallbacks } from '@/lib/feature-flags/flagFallbacks';
import { MeProvider } from '@/data/user/MeProvider';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { atTime } from '@test/atTime';
import { withStandIn } from '@test/withStandIn';

import { GLP1ProgramHub } from './GLP1ProgramHub';

// The member's first dose is due on the day on which the stand-in starts.
beforeAll(() => atTime('2025-06-18T20:00'));
const standIn = withStandIn({ now: () => Date.now() });
const Stack = createNativeStackNavigator();
const Hub = () => (
  <GLP1ProgramHub
    activeProgram={null}
    isActiveProgramLoading={false}
    onDateSelected={jest.fn()}
    selectedDate="2025-06-18"
  />
);

test('a dose that is logged after midnight is the one that the card shows', async () => {
  await signInWithPassword('cleo@example.com', 'sample-password');
  render(
    <QueryClientProvider client={queryClient}>
      <MeProvider>
        <FlagsContext value={flagFallbacks}>
          <NavigationContainer>
            <Stack.Navigator>
              <Stack.Screen component={Hub} name="Hub" />
            </Stack.Navigator>
          </NavigationContainer>
        </FlagsContext>
      </MeProvider>
    </QueryClientProvider>,
  );
  await screen.findByText('Dose due now');
  atTime('2025-06-19T00:05');
  fireEvent.press(screen.getAllByText('Log dose')[0]!);
  fireEvent.press(await screen.findByRole('radio', { name: 'Taken' }));
  const stored = () =>
    Object.values(standIn().world.written.diaries).flatMap(({ checkInAnswers }) =>
      Object.values(checkInAnswers).map((answer) => answer?.scheduledCheckInId),
    );
  await waitFor(() => expect(stored()).toEqual([expect.stringContaining('2025-06-18')]));
});
