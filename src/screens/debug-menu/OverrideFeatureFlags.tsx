/*
 * Lists the current feature flags and draws an editor for each one that holds a boolean or a
 * string. The values come from one hook and the means to change them from another; the rows keep
 * no copy, so an edit goes out through overrideFeatureFlag and shows again only once the flags
 * from the context change.
 */
import { Fragment } from 'react';

import { useNewScreenHeaderStyle } from '@/design-system/headers/useNewScreenHeaderStyle';
import { ScrollingScreenContainer } from '@/design-system/layout/ScrollingScreenContainer';
import { SeparatorWithoutMargin } from '@/design-system/layout/SeparatorWithoutMargin';
import { useFeatureFlags, useFlagOverrides } from '@/lib/feature-flags/FeatureFlagsContext';
import type { FlagKey } from '@/lib/feature-flags/flagFallbacks';

import { BooleanFeatureFlagItem } from './_components/BooleanFeatureFlagItem';
import { ResetCard } from './_components/ResetCard';
import { StringFeatureFlagItem } from './_components/StringFeatureFlagItem';
import { WarningCard } from './_components/WarningCard';

/** Lets those who build the app force a flag on this phone. */
export function OverrideFeatureFlags() {
  useNewScreenHeaderStyle('Override Feature Flags');
  const flags = useFeatureFlags();
  const { areOverridesEnabled, overrideFeatureFlag, resetOverrides } = useFlagOverrides();
  // Without the flag that opens the debug menu nobody could set it back.
  const names = (Object.keys(flags) as FlagKey[]).filter((name) => name !== 'alpha_user');

  // With "handled", a tap on a switch or on the reset card while the keyboard is up reaches that
  // control instead of only closing the keyboard.
  return (
    <ScrollingScreenContainer
      contentContainerStyle={{ paddingHorizontal: 16 }}
      keyboardShouldPersistTaps="handled">
      <WarningCard />
      <ResetCard areOverridesEnabled={areOverridesEnabled} resetOverrides={resetOverrides} />
      {names.map((name) => {
        const value = flags[name];
        // The type of the present value picks the editor: true gives a switch, 'blue' gives a text
        // field, and a number or an object gives no row. After this check the else branch below
        // can only be a string.
        if (typeof value !== 'boolean' && typeof value !== 'string') return null;
        return (
          <Fragment key={name}>
            {typeof value === 'boolean' ? (
              <BooleanFeatureFlagItem flagName={name} flagValue={value} onChange={overrideFeatureFlag} />
            ) : (
              <StringFeatureFlagItem flagName={name} flagValue={value} onChange={overrideFeatureFlag} />
            )}
            <SeparatorWithoutMargin />
          </Fragment>
        );
      })}
    </ScrollingScreenContainer>
  );
}
