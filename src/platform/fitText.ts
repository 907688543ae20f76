import type { TextStyle } from 'react-native';

/** Makes an input as wide as its text. On the phone it is so by itself. */
export const fitText: TextStyle = {};
