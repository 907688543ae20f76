import type { Query, QueryClient } from '@tanstack/react-query';

/** A query that is invalidated during its first load goes on with it, and the answer may be from before the change. */
export function loadAgainAfterEarlyChange(client: QueryClient): void {
  const outdated = new WeakSet<Query>();
  client.getQueryCache().subscribe((event) => {
    if (event.type !== 'updated') return;
    const { action, query } = event;
    const isFirstLoad = query.state.fetchStatus !== 'idle' && query.state.data === undefined;
    // A failure marks its query, too. Without that mark a change during the next try can be heard.
    if (action.type === 'fetch' && isFirstLoad && query.state.isInvalidated)
      query.setState({ isInvalidated: false });
    if (action.type === 'invalidate' && isFirstLoad) outdated.add(query);
    if (action.type === 'success' && outdated.delete(query))
      void client.invalidateQueries({ queryKey: query.queryKey, exact: true });
  });
}
