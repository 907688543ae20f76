import { useStartupDataStore } from './useStartupDataStore';

/** Whether the sensor status and its like are being loaded, and whether the last try failed. */
export const useStartupFetchStatus = () => useStartupDataStore(({ fetchStatus }) => fetchStatus);
