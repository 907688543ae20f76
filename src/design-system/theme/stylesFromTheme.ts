import { StyleSheet } from 'react-native';

import type { Theme } from './Theme';

/** Gives a function that builds a style sheet once for each theme. */
export function stylesFromTheme<T extends StyleSheet.NamedStyles<T>>(create: (theme: Theme) => T) {
  const sheets = new Map<Theme, T>();
  return (theme: Theme): T => {
    const known = sheets.get(theme);
    if (known) return known;
    const sheet = StyleSheet.create(create(theme));
    sheets.set(theme, sheet);
    return sheet;
  };
}
