import type { ReactElement } from 'react';

import { LoadFailure } from '@/design-system/layout/LoadFailure';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';

interface Pages {
  fetchNextPage: () => Promise<unknown>;
  hasNextPage: boolean;
  isError: boolean;
  isFetching: boolean;
}

/**
 * What a list needs that loads its next page when the member comes to its end. After a failure it waits for them: each
 * change of the footer brings the end into view again, so the list would ask without a pause.
 */
export const growAtEnd = (
  { fetchNextPage, hasNextPage, isError, isFetching }: Pages,
  /** Stands there once all is loaded. */
  footer: ReactElement | null = null,
) => ({
  ListFooterComponent:
    isFetching && (hasNextPage || !footer) ? (
      <LoadingIndicator style={{ margin: 16 }} />
    ) : hasNextPage && isError ? (
      <LoadFailure
        buttonId="list.loadMore"
        failure="The rest could not be loaded"
        isSmall
        refetch={fetchNextPage}
      />
    ) : (
      footer
    ),
  onEndReached: () => {
    if (hasNextPage && !isFetching && !isError) void fetchNextPage();
  },
});
