import { StyleSheet } from 'react-native';

import { oncePerTheme } from './oncePerTheme';
import type { Theme } from './Theme';

/** Gives a function that builds a style sheet once for each theme. */
export const stylesFromTheme = <T extends StyleSheet.NamedStyles<T>>(create: (theme: Theme) => T) =>
  oncePerTheme((theme) => StyleSheet.create(create(theme)));
