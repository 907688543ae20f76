import '@test/signedOutPhone';
import { QueryClientProvider } from '@tanstack/react-query';
import { render, screen } from '@testing-library/react-native';

import { queryClient } from '@/data/backend/queryClient';
import { ConversationFilter } from '@/data/gql/enums';
import { signInWithPassword } from '@/lib/auth/signInWithPassword';
import { withStandIn } from '@test/withStandIn';

import { ConversationList } from './ConversationList';

const standIn = withStandIn();

test('asks for what a search finds once typing pauses, and shows all again when it is cleared', async () => {
  await signInWithPassword('ann@example.com', 'sample-password');
  const list = (searchQuery: string) => (
    <QueryClientProvider client={queryClient}>
      <ConversationList
        filter={ConversationFilter.All}
        onCompose={() => {}}
        onOpen={() => {}}
        searchQuery={searchQuery}
      />
    </QueryClientProvider>
  );
  render(list(''));
  await screen.findAllByTestId(/^inbox\.conversation/);
  for (const typed of ['x', 'xy', 'xyz']) screen.rerender(list(typed));
  // Two, because the team's section and the assistant's are both empty and each says so.
  expect(await screen.findAllByText('Nothing found for "xyz"')).toHaveLength(2);
  // A request without a searchQuery gives an empty array, which flatMap drops, so the first load
  // does not count.
  const searches = standIn().requests.flatMap(({ name, variables }) =>
    name === 'ListConversations' ? ((variables as { searchQuery?: string }).searchQuery ?? []) : [],
  );
  expect(searches).toEqual(['xyz']);
  screen.rerender(list(''));
  // Checked without waiting, since clearing must take effect before any pause is over.
  expect(screen.queryByText(/^Nothing found/)).toBeNull();
});
