/*
 * Holds the feature flags and hands them down in three contexts: the values, the payloads and the
 * controls. Once a client is set, each load it reports is read for the known keys and stored. The
 * stored flags are then merged with the overrides of this phone, which go first, into the object
 * that screens read.
 */
import { type ReactNode, useCallback, useEffect, useMemo, useRef, useState } from 'react';

import { useDoOnAppForegrounded } from '@/lib/hooks/useDoOnAppForegrounded';
import { logger } from '@/lib/instrumentation/logger';
import { usePersistedOptionalPayload } from '@/lib/persisted-state/usePersistedOptionalPayload';
import { posthog } from '@/lib/posthog/posthog';

import { areSameFlags, effectiveFlags, flagsFrom, withOverride } from './effectiveFlags';
import {
  type FeatureFlagClient,
  FlagControlsContext,
  type FlagPayloads,
  FlagPayloadsContext,
  FlagsContext,
} from './FeatureFlagsContext';
import type { FlagKey, FlagOverrides, Flags, FlagValue } from './flagFallbacks';

const NONE: FlagOverrides = {};
/** The one flag that comes with texts. */
const WITH_PAYLOAD: FlagKey = 'mobile_outage_message';

/** The same object until a value changes, so that no screen draws again for an equal answer. */
function useEffectiveFlags(overrides: FlagOverrides | null, remote: Flags | null): Flags {
  const newest = useMemo(() => effectiveFlags(overrides, remote), [overrides, remote]);
  const held = useRef(newest);
  // Compares value by value, because each load stores a new object even when no flag has changed,
  // and useMemo alone would pass that on.
  if (!areSameFlags(held.current, newest)) held.current = newest;
  return held.current;
}

/** Starts with the flags of the last run. They are loaded anew at each return to the app. */
export function FeatureFlagsContextProvider({ children }: { children: ReactNode }) {
  const [remote, storeRemote] = usePersistedOptionalPayload<Flags>('remoteFeatureFlagsWithFallbacks');
  const [payloads, storePayloads] = usePersistedOptionalPayload<FlagPayloads>('remoteFeatureFlagPayloads');
  const [overrides, storeOverrides] = usePersistedOptionalPayload<FlagOverrides>('featureFlagOverrides');
  const [client, setClient] = useState<FeatureFlagClient>();
  // The flags loaded in this run, not the stored ones of the last. Until the first load it is
  // undefined, and withOverride then keeps whatever is set.
  const loaded = useRef<Flags>(undefined);
  // Lets the listener below read the current overrides without depending on them, or each override
  // would end the subscription and start another.
  const newestOverrides = useRef(overrides);
  useEffect(() => {
    newestOverrides.current = overrides;
  });

  // What onFeatureFlags gives back becomes the effect's cleanup, so a new client ends the
  // listening on the one before.
  useEffect(
    () =>
      client?.onFeatureFlags(() => {
        // Fallbacks are already filled in here, so a flag that the client has no value for is
        // stored with its fallback.
        const flags = flagsFrom((key) => client.getFeatureFlag(key));
        const set = newestOverrides.current ?? NONE;
        if (Object.keys(set).length)
          logger.warn('[FeatureFlagsContextProvider] Feature flag loaded with overrides', {
            originalFlags: flags,
            overrides: set,
          });
        posthog.capture('App Init - Set User Cohort Properties', { $set_once: {} });
        loaded.current = flags;
        storeRemote(flags);
        storePayloads({ [WITH_PAYLOAD]: client.getFeatureFlagPayload(WITH_PAYLOAD) });
      }),
    [client, storeRemote, storePayloads],
  );
  // Only asks for the flags; the answer arrives through the listener above.
  useDoOnAppForegrounded(() => client?.reloadFeatureFlags());

  const overrideFeatureFlag = useCallback(
    (key: FlagKey, value: FlagValue) =>
      storeOverrides((current) => withOverride(current, loaded.current, key, value)),
    [storeOverrides],
  );
  const controls = useMemo(
    () => ({
      overrides: overrides ?? NONE,
      overrideFeatureFlag,
      resetOverrides: () => storeOverrides(NONE),
      setPosthogLoaded: (next: FeatureFlagClient) => setClient(next),
    }),
    [overrides, overrideFeatureFlag, storeOverrides],
  );
  return (
    <FlagControlsContext value={controls}>
      <FlagPayloadsContext value={payloads}>
        <FlagsContext value={useEffectiveFlags(overrides, remote)}>{children}</FlagsContext>
      </FlagPayloadsContext>
    </FlagControlsContext>
  );
}
