import { usePersistedBoolean } from '@/lib/persisted-state/usePersistedBoolean';

/** Whether photos taken for logs also go to the phone's photo library; with its setter. */
export const useSaveLogPhotosEnabledPersisted = () => usePersistedBoolean('@saveLogPhotosEnabled');

export const useSaveLogPhotosEnabled = (): boolean => useSaveLogPhotosEnabledPersisted()[0];
