/*
 * Presets the shared text input for an email address. The caller's props are spread last and so
 * win over the presets, and the return key submits without closing the keyboard.
 */
import type { ComponentProps } from 'react';

import { TideraTextInput } from '@/design-system/inputs/TideraTextInput';
import { testProperties } from '@/lib/testProperties';

export const EmailInput = (props: ComponentProps<typeof TideraTextInput>) => (
  <TideraTextInput
    accessibilityLabel="Email"
    autoCapitalize="none"
    autoComplete="email"
    autoCorrect={false}
    keyboardType="email-address"
    placeholder="Email"
    returnKeyType="next"
    submitBehavior="submit" // the keyboard stays
    textContentType="emailAddress"
    {...testProperties('email-input')}
    {...props}
  />
);
