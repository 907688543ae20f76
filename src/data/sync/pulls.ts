import { QueryClient } from '@tanstack/react-query';

import { whileJustAnswered } from '@/data/backend/justAnswered';
import { loadAgainAfterEarlyChange } from '@/data/backend/loadAgainAfterEarlyChange';
import { registerMemberData } from '@/lib/memberData';

/** What the phone has asked the backend for since it was started. Unlike the answers of queries it is not kept. */
export const pulls = new QueryClient({
  defaultOptions: {
    queries: {
      networkMode: 'always',
      refetchOnWindowFocus: false,
      retry: false,
      staleTime: whileJustAnswered,
    },
  },
});
loadAgainAfterEarlyChange(pulls);
registerMemberData('pulls', () => pulls.clear());
