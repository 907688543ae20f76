/*
 * Checks how a dose is saved and what the recap shows, against a simulated backend that can be
 * told to fail. The first two tests render the dose step on the app's own queries and compare the
 * screen, the callbacks and what the backend holds; the third opens the whole sheet. The tests
 * share the backend and the query client, and the second begins with the answer that the first
 * leaves, so their order matters.
 */
import '@test/signedOutPhone';
import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';

import { queryClient } from '@/data/backend/queryClient';
import { checkInKeys } from '@/data/check-ins/checkInKeys';
import { useCheckInResponsesForClientDate } from '@/data/check-ins/useCheckInResponses';
import { useCheckInsDataForProgramsSupportedTypes } from '@/data/check-ins/useCheckInsDataForProgramsSupportedTypes';
import { isGLP1Medication } from '@/data/glp1/useGLP1SymptomContext';
import { setNow } from '@/data/selected-day/useUpdatedNow';
import { MeProvider } from '@/data/user/MeProvider';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { FlagsContext } from '@/lib/feature-flags/FeatureFlagsContext';
import { flagFallbacks } from '@/lib/feature-flags/flagFallbacks';
import { atTime } from '@test/atTime';
import { withStandIn } from '@test/withStandIn';

import { DoseStep } from './dose-check-in/DoseStep';
import { useSaveDose } from './dose-check-in/useSaveDose';
import { GLP1DoseCheckInSheet } from './GLP1DoseCheckInSheet';

/**
 * Noon on the day that the components below ask for. One fixed moment for backend and app lets the
 * tests compare submittedAt exactly.
 */
const now = new Date('2025-06-18T12:00').getTime();
const standIn = withStandIn({ now: () => now });
const onSaved = jest.fn();
const onDone = jest.fn();

function Step({ checkIn, responses }: Pick<Parameters<typeof useSaveDose>[0], 'checkIn' | 'responses'>) {
  const dose = useSaveDose({
    checkIn,
    responses,
    responseTimestamp: null,
    onSaved,
    onRemoved: jest.fn(),
    onDone,
  });
  return <DoseStep dose={dose} isWaiting={false} retrospectiveDate={null} />;
}
/**
 * Renders no step until the check-in is found, so each test that uses it first waits for a choice
 * to appear.
 */
function TodaysDose() {
  const { checkIns } = useCheckInsDataForProgramsSupportedTypes('2025-06-18');
  const { data: responses } = useCheckInResponsesForClientDate('2025-06-18');
  const checkIn = checkIns.find(isGLP1Medication);
  return checkIn && <Step checkIn={checkIn} responses={responses} />;
}
/** What the backend has. */
const stored = () =>
  Object.values(standIn().world.written.diaries)
    .flatMap(({ checkInAnswers }) => Object.entries(checkInAnswers))
    .map(([id, answer]) => ({ id, answer: answer?.numericAnswer, submittedAt: answer?.submittedAt }));
/** No choice can be pressed until the last one is saved. */
async function choose(name: RegExp) {
  // A press on a disabled control does nothing, so one made too early would be lost and the wait
  // after it would time out.
  await waitFor(() => expect(screen.getByRole('radio', { name })).toBeEnabled());
  fireEvent.press(screen.getByRole('radio', { name }));
}

beforeEach(async () => {
  atTime(now);
  setNow(now);
  await signInWithPassword('cleo@example.com', 'sample-password');
});

test('a dose has one answer, which changes; what was not saved can be saved again', async () => {
  render(<TodaysDose />, {
    wrapper: ({ children }) => <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>,
  });
  await screen.findByRole('radio', { name: 'Taken' });
  standIn().fail({ on: 'CheckInCreateResponseV2', status: 502 });
  await choose(/Taken/);
  // The failed attempt must not reach onDone; only this second one does, which is why one call is
  // expected.
  fireEvent.press(await screen.findByText("Couldn't save — try again"));
  await waitFor(() => expect(onDone).toHaveBeenCalledTimes(1));
  expect(onSaved).toHaveBeenCalledWith(1);
  // The id is kept so that the check after On hold can show that the same record was changed and
  // no second one added.
  const [{ id } = { id: '' }] = stored();
  expect(stored()).toEqual([{ id, answer: 1, submittedAt: now }]);

  await screen.findByText('Remove dose log');
  await choose(/Taken/);
  await waitFor(() => expect(onDone).toHaveBeenCalledTimes(2));
  // Still one call: the repeated answer was unchanged, so the step ended without reporting a save.
  expect(onSaved).toHaveBeenCalledTimes(1);

  await choose(/On hold/);
  await waitFor(() => expect(onDone).toHaveBeenCalledTimes(3));
  expect(stored()).toEqual([{ id, answer: -1, submittedAt: now }]);
});

test('the dose is as the member left it, also after a change of which she heard that it had failed', async () => {
  render(<TodaysDose />, {
    wrapper: ({ children }) => <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>,
  });
  await screen.findByRole('radio', { name: 'Taken' });
  await screen.findByText('Remove dose log');
  expect(stored()).toMatchObject([{ answer: -1 }]);
  // The change arrives, and nothing can be read until the next press.
  standIn().fail({ on: 'CheckInUpdateResponseV2', offline: true, afterWork: true, delayMs: 300 });
  await choose(/Taken/);
  // The backend now has 1, although the app will be told of a failure. Reads are made to fail only
  // from here on, so that no new read can bring the 1 to the app.
  await waitFor(() => expect(stored()).toMatchObject([{ answer: 1 }]));
  standIn().fail({ on: 'CheckInGetUserResponsesV2', status: 502, times: 99 });
  await screen.findByText("Couldn't save — try again", {}, { timeout: 8000 });
  standIn().heal();
  // Forgets the earlier calls, so that the wait below can only be met by a call from now on.
  onDone.mockClear();
  await choose(/On hold/);
  await waitFor(() => expect(onDone).toHaveBeenCalled());
  // The answer that the screen started with must still be sent when chosen again, or the backend
  // would keep 1.
  expect(stored()).toMatchObject([{ answer: -1 }]);
});

test('the recap counts no doses while the earlier ones are not known', async () => {
  function Sheet({ isOpen }: { isOpen: boolean }) {
    const { checkIns } = useCheckInsDataForProgramsSupportedTypes('2025-06-18');
    const { data: responses } = useCheckInResponsesForClientDate('2025-06-18');
    return (
      <>
        {responses.length > 0 && <Text>Loaded</Text>}
        {isOpen && (
          <GLP1DoseCheckInSheet
            checkIn={checkIns.find(isGLP1Medication) ?? null}
            isVisible
            onClosed={jest.fn()}
            onDismiss={jest.fn()}
            onWidgetCheckInEvent={jest.fn()}
            todayResponses={responses}
          />
        )}
      </>
    );
  }
  // Rendered closed at first: today's answers load while the backend still works, and the history,
  // asked for when the sheet opens, meets the failure.
  const { rerender } = render(<Sheet isOpen={false} />, {
    wrapper: ({ children }) => (
      <QueryClientProvider client={queryClient}>
        <MeProvider>
          <FlagsContext value={flagFallbacks}>
            <NavigationContainer>{children}</NavigationContainer>
          </FlagsContext>
        </MeProvider>
      </QueryClientProvider>
    ),
  });
  await screen.findByText('Loaded');
  standIn().fail({ on: 'CheckInGetUserResponsesV2', status: 502, times: 99 });
  rerender(<Sheet isOpen />);
  // The fetch must be seen to begin, as a count of 0 is also true before it starts. The long limit
  // after it leaves room for repeated tries.
  await waitFor(() => expect(queryClient.isFetching({ queryKey: checkInKeys.responses })).toBe(1));
  await waitFor(() => expect(queryClient.isFetching()).toBe(0), { timeout: 9000 });
  standIn().heal();
  await choose(/On hold/);
  fireEvent.press(await screen.findByText('Skip'));
  await screen.findByText('Week done');
  // Looked for only once the recap is on the screen, as the text is absent before then in any
  // case.
  expect(screen.queryByText('Doses logged')).toBeNull();
});
