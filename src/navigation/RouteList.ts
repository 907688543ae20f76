import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

interface RouteEntry<Name> {
  name: Name;
  /** Loads the screen's code when the screen is first opened. */
  getComponent: () => ComponentType;
  options?: NativeStackNavigationOptions;
}

/** The screens of a stack. */
export type RouteList<Routes> = RouteEntry<Extract<keyof Routes, string>>[];
