import '@test/signedOutPhone';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/data/backend/queryClient';
import { MeProvider } from '@/data/user/MeProvider';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { FlagsContext } from '@/lib/feature-flags/FeatureFlagsContext';
import { flagFallbacks } from '@/lib/feature-flags/flagFallbacks';
import { atTime } from '@test/atTime';
import { withStandIn } from '@test/withStandIn';

import { GLP1ProgramHub } from './GLP1ProgramHub';

// The member's first dose is due on the day on which the stand-in starts.
const EVENING = '2025-06-18T20:00';
// Registered ahead of withStandIn, so the clock already shows the evening when hooks that are
// registered after it run.
beforeAll(() => atTime(EVENING));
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

const open = () =>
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

const answers = () =>
  Object.values(standIn().world.written.diaries).flatMap(({ checkInAnswers }) =>
    Object.values(checkInAnswers),
  );

/** Opens the page in the evening, sees what it offers, and leaves it open until five past twelve. */
async function stayOverMidnight(offer: string) {
  // An earlier test leaves the clock at five past twelve, so it is set back first.
  atTime(EVENING);
  await signInWithPassword('cleo@example.com', 'sample-password');
  open();
  await screen.findByText(offer);
  // Moved only once the offer is on the screen: the page must have loaded its data in the evening.
  atTime('2025-06-19T00:05');
}

test('what was said of yesterday is not said of a day that cannot be asked for', async () => {
  await stayOverMidnight('It’s dose day');
  screen.unmount();
  // Both openings share one queryClient, so the evening's summary can outlive the unmount. With 99
  // failures, retries do not bring a new one either.
  standIn().fail({ on: 'GetGLP1TodaySummary', status: 503, times: 99 });
  open();
  // Waits until the page is drawn. Without this, the text would also be missing from a page that
  // is still empty.
  await screen.findByText('Log a symptom');
  expect(screen.queryByText('It’s dose day')).toBeNull();
});

test('a dose that is logged after midnight is the one that the card shows', async () => {
  await stayOverMidnight('Dose due now');
  fireEvent.press(screen.getAllByText('Log dose')[0]!);
  fireEvent.press(await screen.findByRole('radio', { name: 'Taken' }));
  const doses = () => answers().map((answer) => answer?.scheduledCheckInId);
  // The whole list is compared, so a second answer, or one for a dose of the 19th, fails the test.
  await waitFor(() => expect(doses()).toEqual([expect.stringContaining('2025-06-18')]));
});

test('a symptom that is logged after midnight belongs to the day of the page', async () => {
  await stayOverMidnight('Log a symptom');
  fireEvent.press(screen.getByText('Log a symptom'));
  fireEvent.press(await screen.findByText('Nausea'));
  fireEvent.press(screen.getByText('Save'));
  await waitFor(() => expect(answers().at(-1)?.questionId).toBe('glp1-symptoms'));
  // The clock shows 00:05 of the 19th, yet the answer is stamped with the last minute of the
  // page's day, in local time.
  expect(answers().at(-1)?.submittedAt).toBe(new Date('2025-06-18T23:59').getTime());
});
