import type { ThemeLight } from './ThemeLight';

/** The one record from which every screen takes its spacing, corners and colours. */
export type Theme = typeof ThemeLight;
