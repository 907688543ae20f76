import { createContext, type PropsWithChildren, use, useCallback, useState } from 'react';
import { createStore, useStore } from 'zustand';

/** The moments of the oldest and of the newest point in view. */
export type VisibleTimeRange = readonly [oldest: number, newest: number];

const createRangeStore = () =>
  createStore<{ visibleTimeRange?: VisibleTimeRange }>(() => ({ visibleTimeRange: undefined }));

const Context = createContext<ReturnType<typeof createRangeStore> | null>(null);

/** Lets what depends on the range follow a scrolling chart, without a redraw of the chart. */
export function VisibleTimeRangeContext({ children }: PropsWithChildren) {
  const [store] = useState(createRangeStore);
  return <Context value={store}>{children}</Context>;
}

function useRangeStore(hook: string) {
  const store = use(Context);
  if (!store) throw new Error(`${hook} must be used within a VisibleTimeRangeContext`);
  return store;
}

export const useVisibleTimeRange = () =>
  useStore(useRangeStore('useVisibleTimeRange'), ({ visibleTimeRange }) => visibleTimeRange);

export function useSetVisibleTimeRange() {
  const store = useRangeStore('useSetVisibleTimeRange');
  return useCallback(
    (next?: VisibleTimeRange) => {
      const { visibleTimeRange: known } = store.getState();
      if (known?.[0] !== next?.[0] || known?.[1] !== next?.[1]) store.setState({ visibleTimeRange: next });
    },
    [store],
  );
}
