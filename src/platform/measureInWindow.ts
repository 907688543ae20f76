import type { View } from 'react-native';

/** What stands somewhere in the window. */
export type Measurable = Pick<View, 'measure' | 'measureInWindow'>;

type Tell = (x: number, y: number, width: number, height: number) => void;

/**
 * Where a view stands in the window, which the app fills. React Native's own call of this name counts from below
 * Android's status bar.
 */
export const measureInWindow = (view: Measurable | null | undefined, tell: Tell): void =>
  view?.measure((_x, _y, width, height, pageX, pageY) => tell(pageX, pageY, width, height));
