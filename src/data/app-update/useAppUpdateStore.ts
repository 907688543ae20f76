import { createPhoneStore } from '@/lib/memberStore';

interface AppUpdateState {
  /** The backend has refused this version of the app. It stays true until the app ends. */
  shouldShowUpdateScreen: boolean;
  setShouldShowUpdateScreen(value: boolean): void;
}

export const useAppUpdateStore = createPhoneStore<AppUpdateState>((set) => ({
  shouldShowUpdateScreen: false,
  setShouldShowUpdateScreen: (shouldShowUpdateScreen) => set({ shouldShowUpdateScreen }),
}));
