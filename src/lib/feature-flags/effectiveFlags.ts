import { flagFallbacks, type FlagKey, type FlagOverrides, type Flags, type FlagValue } from './flagFallbacks';

const KEYS = Object.keys(flagFallbacks) as FlagKey[];

/** Every known flag with the value that the source has for it, else with its fallback. */
export const flagsFrom = (source: (key: FlagKey) => FlagValue | null | undefined): Flags =>
  Object.fromEntries(KEYS.map((key) => [key, source(key) ?? flagFallbacks[key]])) as Flags;

/** What is set on this phone goes before what came from outside. */
export const effectiveFlags = (overrides: FlagOverrides | null, remote: FlagOverrides | null): Flags =>
  flagsFrom((key) => overrides?.[key] ?? remote?.[key]);

export const areSameFlags = (a: Flags, b: Flags): boolean => KEYS.every((key) => a[key] === b[key]);

/** An override that says what the flag is anyway is none. */
export function withOverride(
  overrides: FlagOverrides | null,
  loaded: Flags | undefined,
  key: FlagKey,
  value: FlagValue,
): FlagOverrides {
  const { [key]: _old, ...others } = overrides ?? {};
  return loaded?.[key] === value ? others : { ...others, [key]: value };
}
