/*
 * Renders the review against a test backend whose profile answer is delayed, and checks what a row
 * shows before and after that answer.
 */
import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { render, screen } from '@testing-library/react-native';

import { queryClient } from '@/data/backend/queryClient';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { withStandIn } from '@test/withStandIn';

import { HealthHistoryReviewScreen } from './HealthHistoryReviewScreen';

const standIn = withStandIn();

test('the review does not say "None" of allergies that it does not know yet', async () => {
  await signInWithPassword('dana@example.com', 'sample-password');
  // The 300 ms leave time for the synchronous checks below, which must run while the values are
  // still on their way.
  standIn().fail({ on: 'GetHealthProfileValues', delayMs: 300 });
  render(
    <QueryClientProvider client={queryClient}>
      <NavigationContainer>
        <HealthHistoryReviewScreen />
      </NavigationContainer>
    </QueryClientProvider>,
  );
  // Until the answer arrives the label is the bare name, without a value.
  screen.getByLabelText('Food Allergies');
  expect(screen.queryByText(/None|Not set/)).toBeNull();
  await screen.findByLabelText('Food Allergies: None');
});
