/*
 * Presets the shared text input for a password. The caller's props come last, so value and
 * handlers pass through and a preset can be replaced.
 */
import type { ComponentProps } from 'react';

import { TideraTextInput } from '@/design-system/inputs/TideraTextInput';
import { testProperties } from '@/lib/testProperties';

export const PasswordInput = (props: ComponentProps<typeof TideraTextInput>) => (
  <TideraTextInput
    accessibilityLabel="Password"
    autoCapitalize="none"
    autoComplete="password"
    autoCorrect={false}
    placeholder="Password"
    returnKeyType="go"
    textContentType="password"
    {...testProperties('password-input')}
    {...props}
  />
);
