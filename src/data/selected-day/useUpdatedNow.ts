import { create } from 'zustand';

import { useDoOnAppForegrounded } from '@/lib/hooks/useDoOnAppForegrounded';

interface NowState {
  /** Epoch milliseconds. */
  now: number;
  setNow: (now: number) => void;
}

const useNowStore = create<NowState>((set) => ({ now: Date.now(), setNow: (now) => set({ now }) }));

/**
 * The one moment that all of Today measures against. It moves at each return to the app and when the member
 * pulls down for what is new; no clock drives the screen.
 */
export function useUpdatedNow(): NowState {
  const state = useNowStore();
  useDoOnAppForegrounded(() => state.setNow(Date.now()));
  return state;
}
