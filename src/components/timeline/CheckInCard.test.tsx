/*
 * Checks that editing an energy answer copes with a save that has failed. The first test takes the
 * card through a refused update, a second edit and a save that works, against a simulated backend.
 * The second renders the sheet alone, with an unsaved rating that differs from the stored one.
 */
import { QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { CheckInResponseContextBottomModal } from '@/components/check-ins/CheckInResponseContextBottomModal';
import { queryClient } from '@/data/backend/queryClient';
import { useCheckInResponsesForClientDate } from '@/data/check-ins/useCheckInResponses';
import { CheckInType } from '@/data/gql/enums';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { atTime } from '@test/atTime';
import { withStandIn } from '@test/withStandIn';

import { CheckInCard } from './CheckInCard';

/**
 * The text names no time zone, so it is read as local time and falls on the date that Answer asks
 * for wherever the test runs.
 */
const now = new Date('2025-06-18T20:00').getTime();
const standIn = withStandIn({ now: () => now });

/**
 * Takes the answer from the query instead of a fixed object, so the card is rendered again with
 * what the query holds after a save.
 */
function Answer() {
  const { data } = useCheckInResponsesForClientDate('2025-06-18');
  const response = data.find(({ type }) => type === CheckInType.Energy);
  return response && <CheckInCard checkInResponse={response} />;
}

test('a note that could not be saved is still there when the answer is edited again', async () => {
  atTime(now);
  await signInWithPassword('ann@example.com', 'sample-password');
  render(<Answer />, {
    wrapper: ({ children }) => <QueryClientProvider client={queryClient}>{children}</QueryClientProvider>,
  });
  const edit = async () =>
    fireEvent.press(await screen.findByLabelText('Edit Energy check-in', { hidden: true }));
  const note = () => screen.getByPlaceholderText('Anything you want to note?');

  standIn().fail({ on: 'CheckInUpdateResponseV2', status: 502 });
  await edit();
  fireEvent.changeText(note(), 'Slept badly');
  fireEvent.press(screen.getByText('Save'));
  // The card puts the values aside only when the update is rejected, so the next edit has to wait
  // until no mutation is running.
  await waitFor(() => expect(queryClient.isMutating()).toBe(0));

  await edit();
  expect(note()).toHaveProp('value', 'Slept badly');
  fireEvent.press(screen.getByText('Save'));
  expect(await screen.findByText('Slept badly')).toBeVisible();
});

test('after a change that has failed the rating can be saved as it was before', () => {
  const save = jest.fn();
  render(
    <CheckInResponseContextBottomModal
      existingData={{ answer: 3 }}
      isVisible
      onDismiss={jest.fn()}
      onSave={save}
      unsaved={{ answer: 4 }}
    />,
  );
  // The third radio stands for rating 3, while the sheet starts from the unsaved 4. Going back to
  // 3 equals the stored answer, and it must still reach onSave.
  fireEvent.press(screen.getAllByRole('radio')[2]!);
  fireEvent.press(screen.getByText('Save'));
  expect(save).toHaveBeenCalledWith(expect.objectContaining({ answer: 3 }));
});
