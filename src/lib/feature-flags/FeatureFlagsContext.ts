import { createContext, use } from 'react';

import type { FlagKey, FlagOverrides, Flags, FlagValue } from './flagFallbacks';

/** What the flags need of the analytics client, which loads them. */
export interface FeatureFlagClient {
  /** Calls the listener each time the flags have been loaded. Gives the function that ends it. */
  onFeatureFlags: (listener: () => void) => () => void;
  getFeatureFlag: (key: string) => FlagValue | undefined;
  /** What the service hands over with a flag, such as the texts of a notice. */
  getFeatureFlagPayload: (key: string) => unknown;
  reloadFeatureFlags: () => void;
}

interface FlagControls {
  overrides: FlagOverrides;
  overrideFeatureFlag: (key: FlagKey, value: FlagValue) => void;
  resetOverrides: () => void;
  setPosthogLoaded: (client: FeatureFlagClient) => void;
}

export type FlagPayloads = Readonly<Partial<Record<FlagKey, unknown>>>;

export const FlagPayloadsContext = createContext<FlagPayloads | null>(null);
export const FlagsContext = createContext<Flags | undefined>(undefined);
export const FlagControlsContext = createContext<FlagControls | undefined>(undefined);

const outsideOf = (name: string) => new Error(`${name} used outside of FeatureFlagsContextProvider`);

/** Every flag with its value for this member. */
export function useFeatureFlags(): Flags {
  const flags = use(FlagsContext);
  if (!flags) throw outsideOf('useFeatureFlags');
  return flags;
}

/** The record that came with the flag, if any. */
export const useFeatureFlagPayload = (key: FlagKey): unknown => use(FlagPayloadsContext)?.[key];

/** The analytics client is handed in here once it is ready. */
export function useSetPosthogLoaded(): FlagControls['setPosthogLoaded'] {
  const controls = use(FlagControlsContext);
  if (!controls) throw outsideOf('useSetPosthogLoaded');
  return controls.setPosthogLoaded;
}

const refuse = (name: string) => () => {
  throw outsideOf(name);
};

/** Flags that are set by hand on this phone. */
export function useFlagOverrides() {
  const controls = use(FlagControlsContext);
  return {
    areOverridesEnabled: Object.keys(controls?.overrides ?? {}).length > 0,
    overrideFeatureFlag: controls?.overrideFeatureFlag ?? refuse('overrideFeatureFlag'),
    resetOverrides: controls?.resetOverrides ?? refuse('resetOverrides'),
  };
}
