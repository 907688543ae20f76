import { DevicePlatform } from '@/constants/DevicePlatform';

export const TICKS_PER_SECOND = DevicePlatform.isIOS ? 30 : 24;
/** Two seconds of the line are on view. */
export const POINT_COUNT = TICKS_PER_SECOND * 2;
/** The height of the line's area. Level 0 is its lower edge. */
export const LINE_RANGE = 320;
