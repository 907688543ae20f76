/*
 * Runs the provider with a handmade client and checks which value wins: an override, then a loaded
 * flag, then the fallback. The provider's records outlive an unmount in AppStorage, so they are
 * cleared after each test.
 */
import { act, renderHook } from '@testing-library/react-native';

import { AppStorage } from '@/lib/storage/AppStorage';

import { useFeatureFlags, useFlagOverrides, useSetPosthogLoaded } from './FeatureFlagsContext';
import { FeatureFlagsContextProvider } from './FeatureFlagsContextProvider';
import type { FlagValue } from './flagFallbacks';

/**
 * Its fallback is true, so a loaded false can be told from no answer.
 */
const TOGGLE = 'mobile_theme_mode_toggle_20240606';

function open() {
  return renderHook(
    () => ({ flags: useFeatureFlags(), ...useFlagOverrides(), setPosthogLoaded: useSetPosthogLoaded() }),
    { wrapper: FeatureFlagsContextProvider },
  );
}

function makeClient() {
  const remote: Record<string, FlagValue> = {};
  let tell = () => {};
  return {
    remote,
    // The values are merged before the listener is told, because it reads them back through
    // getFeatureFlag.
    load: (flags: Record<string, FlagValue>) => act(() => (Object.assign(remote, flags), tell())),
    onFeatureFlags: (listener: () => void) => {
      tell = listener;
      return () => {};
    },
    getFeatureFlag: (key: string) => remote[key],
    getFeatureFlagPayload: () => undefined,
    reloadFeatureFlags: () => {},
  };
}

afterEach(() => AppStorage.clearDb());

test('a loaded flag goes before its fallback, also in the next run, until the member signs out', () => {
  const client = makeClient();
  const { result, unmount } = open();
  expect(result.current.flags[TOGGLE]).toBe(true);

  act(() => result.current.setPosthogLoaded(client));
  client.load({ [TOGGLE]: false, not_in_the_table: true });
  expect(result.current.flags[TOGGLE]).toBe(false);
  expect(result.current.flags).not.toHaveProperty('not_in_the_table');
  const { flags } = result.current;
  // The listener runs again with unchanged values, and the very same object has to come back.
  client.load({});
  expect(result.current.flags).toBe(flags);

  unmount();
  const next = open().result;
  expect(next.current.flags[TOGGLE]).toBe(false);
  // The provider stays mounted here, so clearing the storage has to reach it at once.
  act(() => AppStorage.clearDb());
  expect(next.current.flags[TOGGLE]).toBe(true);
});

test('an override holds over what is loaded, and ends when it is set to the loaded value', () => {
  const client = makeClient();
  const { result } = open();
  // Set before anything is loaded, so there is no value yet to compare it with and it is kept.
  act(() => result.current.overrideFeatureFlag('alpha_user', true));
  act(() => result.current.setPosthogLoaded(client));
  client.load({ alpha_user: false });
  expect(result.current.flags.alpha_user).toBe(true);
  expect(result.current.areOverridesEnabled).toBe(true);

  // Equals the loaded value, so the override is dropped and not stored as false.
  act(() => result.current.overrideFeatureFlag('alpha_user', false));
  expect(result.current.flags.alpha_user).toBe(false);
  expect(result.current.areOverridesEnabled).toBe(false);
});
