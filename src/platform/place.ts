import type { InitialState } from '@react-navigation/native';

/** A phone keeps no place: the app starts at home, or where a link leads. */
export const takeKeptPlace = (): InitialState | undefined => undefined;

export const keepPlaceOverReload =
  (_getPlace: () => InitialState | undefined): (() => void) =>
  () => {};
