import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { act, render, screen } from '@testing-library/react-native';

import { queryClient } from '@/data/backend/queryClient';
import { database } from '@/data/dbConfig/database';
import { LogsSchema } from '@/data/dbConfig/LogsSchema';
import { insert } from '@/lib/database/operations';
import { createStack } from '@/navigation/core/createStack';
import { withStandIn } from '@test/withStandIn';

import { LoggingNonFood } from './LoggingNonFood';

withStandIn();
const Stack = createStack();
// Half of the forms are timed, for which the phone has more than a test.
beforeAll(() =>
  Object.assign(performance, { mark: () => {}, clearMarks: () => {}, measure: () => ({ duration: 1 }) }),
);

test('a log that was just written elsewhere opens when it arrives, and never as an empty new one', async () => {
  render(
    <QueryClientProvider client={queryClient}>
      <NavigationContainer>
        <Stack.Navigator>
          <Stack.Screen
            component={LoggingNonFood}
            initialParams={{ id: 'walk', type: 'EXERCISE' }}
            name="LoggingNonFood"
          />
        </Stack.Navigator>
      </NavigationContainer>
    </QueryClientProvider>,
  );
  await screen.findByText('This log is still on its way');
  expect(screen.queryByText('Save')).toBeNull();
  const log = { id: 'walk', pubId: 'walk', state: 'active', type: 'EXERCISE', note: 'Walk', timestamp: 1e12 };
  await act(() => database.write((writer) => writer.batch([insert(LogsSchema, log)])));
  await screen.findByDisplayValue('Walk');
});
