import { create } from 'zustand';

interface OfflineDataManagerState {
  offlineDataManagerVisible: boolean;
  setOfflineDataManagerVisible: (visible: boolean) => void;
}

/** Whether the tool for the data on this phone lies over the app. */
export const useOfflineDataManager = create<OfflineDataManagerState>((set) => ({
  offlineDataManagerVisible: false,
  setOfflineDataManagerVisible: (offlineDataManagerVisible) => set({ offlineDataManagerVisible }),
}));
