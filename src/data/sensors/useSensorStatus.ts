import { useStartupValue } from '@/data/start-up/useStartupValue';

/** The backend's link to the member's sensor account. Null until it is known, and for members without one. */
export const useSensorStatus = () => useStartupValue('sensorStatus');
