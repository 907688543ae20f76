import { createContext, type Dispatch, type PropsWithChildren, use, useMemo, useState } from 'react';

type State = readonly [activeTime: number | null, setActiveTime: Dispatch<number | null>];

const ChartActiveTimeContext = createContext<State | null>(null);
ChartActiveTimeContext.displayName = 'ChartActiveTimeContext';

/** Holds the moment that the member has selected on a chart, for all charts of a screen. */
export function ChartActiveTimeProvider({ children }: PropsWithChildren) {
  const [activeTime, setActiveTime] = useState<number | null>(null);
  const state = useMemo(() => [activeTime, setActiveTime] as const, [activeTime]);
  return <ChartActiveTimeContext value={state}>{children}</ChartActiveTimeContext>;
}

export function useChartActiveTime(): State {
  const state = use(ChartActiveTimeContext);
  if (!state) throw new Error('useChartActiveTime must be used within a ChartActiveTimeProvider');
  return state;
}
