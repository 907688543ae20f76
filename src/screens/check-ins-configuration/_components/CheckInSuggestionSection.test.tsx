/*
 * Runs the suggestion section and its sheet together, from opening to the confirmed thanks, with
 * fake timers to pass the sending delay and spies to observe analytics and the dialog.
 */
import '@test/signedOutPhone';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Alert } from 'react-native';

import { posthog } from '@/lib/posthog/posthog';

import { CheckInSuggestionSection } from './CheckInSuggestionSection';

const sent = jest.spyOn(posthog, 'capture');
/**
 * The mock shows no dialog, so the test must call the button's handler itself.
 */
const alert = jest.spyOn(Alert, 'alert').mockImplementation();
const LABEL = 'What would you like to track or be reminded of each day?';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

test('a suggestion is sent once, and its text stays until the member has read the thanks', async () => {
  render(<CheckInSuggestionSection />);
  fireEvent.press(screen.getByText('Suggest a Check-in'));
  fireEvent.changeText(screen.getByPlaceholderText(LABEL), ' Stretching ');
  fireEvent.press(screen.getByText('Submit'));
  // The button has changed its title and is disabled by now; this press must have no effect, which
  // the count of one survey event checks.
  fireEvent.press(screen.getByText('Submitting...'));
  // 1000 ms is more than the 750 ms the sheet waits, and the async form lets the code after the
  // await run.
  await act(() => jest.advanceTimersByTimeAsync(1000));

  const names = sent.mock.calls.map(([name]) => name);
  expect(names.filter((name) => name === 'survey sent')).toHaveLength(1);
  expect(sent).toHaveBeenCalledWith(
    'Check In Suggestion Submitted',
    expect.objectContaining({
      suggestion: 'Stretching',
      suggestionLength: 10,
      timestamp: expect.any(Number),
    }),
    undefined,
  );
  expect(screen.getByDisplayValue(' Stretching ')).toBeOnTheScreen();
  // Third argument of the last alert, first button: the "OK" under the thanks, whose handler
  // clears the draft.
  act(() => alert.mock.lastCall?.[2]?.[0]?.onPress?.());
  expect(screen.queryByDisplayValue(' Stretching ')).toBeNull();
});
