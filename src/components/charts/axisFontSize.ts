/*
 * Axis text sizes, chosen once at load, smaller on small devices.
 */
import { Layout } from '@/constants/Layout';

export const TIME_AXIS_FONT_SIZE = Layout.isSmallDevice ? 12 : 14;
export const Y_AXIS_FONT_SIZE = Layout.isSmallDevice ? 11 : 14;
