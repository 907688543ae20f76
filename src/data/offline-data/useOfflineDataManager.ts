import { createMemberStore } from '@/lib/memberStore';

interface OfflineDataManagerState {
  offlineDataManagerVisible: boolean;
  setOfflineDataManagerVisible: (visible: boolean) => void;
}

/** Whether the tool for the data on this phone lies over the app. */
export const useOfflineDataManager = createMemberStore<OfflineDataManagerState>(
  'offlineDataManager',
  (set) => ({
    offlineDataManagerVisible: false,
    setOfflineDataManagerVisible: (offlineDataManagerVisible) => set({ offlineDataManagerVisible }),
  }),
);
