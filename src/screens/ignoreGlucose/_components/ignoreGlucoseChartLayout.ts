/*
 * The chart takes a quarter of the screen's height, its time axis included.
 */
import { X_AXIS_HEIGHT } from '@/components/charts/chartLayout';
import { Layout } from '@/constants/Layout';

export const CHART_HEIGHT = Math.round(Layout.screen.height / 4);
export const CHART_CONTENT_HEIGHT = CHART_HEIGHT - X_AXIS_HEIGHT;
/**
 * Room above the highest level for the date and its bracket, which reaches down to 25.
 */
export const CHART_TOP_INSET = 45;
