import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';

export interface Screen {
  /** Loads the screen's code when the screen is first opened. */
  getComponent: () => ComponentType;
  options?: NativeStackNavigationOptions;
}

/** The screens of a stack, one for each route that its parameters are named for. */
export type Screens<Routes> = Record<Extract<keyof Routes, string>, Screen>;
