import { initialWindowMetrics } from 'react-native-safe-area-context';

/** The window's size and safe area, known before the first frame. */
export const firstWindowMetrics = initialWindowMetrics;
