import { useMatchCurrentSensorConfiguration } from './useMatchCurrentSensorConfiguration';

const WITH_ATTRIBUTION = { model: 'g7', connection: 'dexcom_oauth' } as const;

/** Whether a chart of the member's glucose names Dexcom as its source. */
export const useShowDexcomAttribution = (): boolean => useMatchCurrentSensorConfiguration(WITH_ATTRIBUTION);
