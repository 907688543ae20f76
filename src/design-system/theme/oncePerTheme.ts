import type { Theme } from './Theme';

/** Keeps what is made of a theme, so that it is made once for each. */
export function oncePerTheme<T>(create: (theme: Theme) => T): (theme: Theme) => T {
  const made = new Map<Theme, T>();
  return (theme) => {
    const known = made.get(theme);
    if (known) return known;
    const value = create(theme);
    made.set(theme, value);
    return value;
  };
}
