import '@test/signedOutPhone';
import { QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/data/backend/queryClient';
import { doLogin } from '@/data/start-up/doLogin';
import { withStandIn } from '@test/withStandIn';

import { ProgramsWeightCheckInModal } from './ProgramsWeightCheckInModal';

const standIn = withStandIn();

test('a weigh-in waits for the weight with which it begins, and for another try after a failure', async () => {
  await doLogin('ann@example.com', 'sample-password');
  // Set before the sheet is drawn, so that its first load meets the failure.
  standIn().fail({ on: 'PaginatedDayStatsInRange', status: 502, delayMs: 100 });
  const onWeightSubmitted = jest.fn();
  render(
    <QueryClientProvider client={queryClient}>
      <ProgramsWeightCheckInModal
        isSubmitting={false}
        onDismiss={() => {}}
        onWeightSubmitted={onWeightSubmitted}
        visible
      />
    </QueryClientProvider>,
  );
  fireEvent.press(await screen.findByText('Try again'));
  await screen.findByText('Your last recorded weight:');
  // No wheel is turned, so what is saved is the weight with which the form began.
  fireEvent.press(screen.getByText('Save'));
  // Must come first, as the check below would also pass if nothing had been submitted.
  await waitFor(() => expect(onWeightSubmitted).toHaveBeenCalled());
  expect(onWeightSubmitted).not.toHaveBeenCalledWith(170);
});
