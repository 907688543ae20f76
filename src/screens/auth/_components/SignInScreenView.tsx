/*
 * Holds what the member types, checks it on each render and hands it to onSubmit only when both
 * fields pass. The messages are derived, not stored: messagesFor judges the current values, and
 * the record of fields already left decides which verdicts may be seen. The keyboard leads through
 * the form, from the address to the password and from there to the same submit as the button.
 * Errors from the backend come in as a prop and stand apart from the form's own message.
 */
import { useRef, useState } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';

import { InlineButtonWithChevron } from '@/design-system/buttons/InlineButtonWithChevron';
import { TideraButton } from '@/design-system/buttons/TideraButton';
import { useHeaderHeightPatched } from '@/design-system/headers/useHeaderHeightPatched';
import { BackendErrors } from '@/design-system/layout/BackendErrors';
import { KeyboardShift } from '@/design-system/layout/KeyboardShift';
import { LoadingIndicator } from '@/design-system/layout/LoadingIndicator';
import { ScrollingScreenContainer } from '@/design-system/layout/ScrollingScreenContainer';
import { stylesFromTheme } from '@/design-system/theme/stylesFromTheme';
import { useTheme } from '@/design-system/theme/useTheme';
import { TideraText } from '@/design-system/typography/TideraText';
import { testProperties } from '@/lib/testProperties';

import { openPasswordReset } from '../_utils/openPasswordReset';
import { type Credentials, messagesFor } from '../_utils/signInRules';
import { EmailInput } from './EmailInput';
import { PasswordInput } from './PasswordInput';

interface Props {
  /**
   * Called only with values in which messagesFor finds nothing wrong.
   */
  onSubmit: (values: Credentials) => void;
  /**
   * Read for the first render only; a later change of this prop does not reach the fields.
   */
  initialValues: Credentials;
  /**
   * Disables the button and puts the indicator over it; the title becomes a blank meanwhile.
   */
  isLoading: boolean;
  errors: Parameters<typeof BackendErrors>[0]['backendErrors'];
}

/** The form. It tells what is wrong with a field once the member has left it or tried to sign in. */
export function SignInScreenView({ onSubmit, initialValues, isLoading, errors }: Props) {
  const styles = createStyles(useTheme());
  const topOffset = useHeaderHeightPatched();
  // Lets the return key of the address field move the focus here.
  const passwordInput = useRef<TextInput>(null);
  const [values, setValues] = useState(initialValues);
  // Each blur copies the other field's flag from the latest state, so leaving one field does not
  // forget the other. A flag is never set back to false.
  const [left, setLeft] = useState({ email: false, password: false });

  const wrong = messagesFor(values);
  // False until the field has been left, then the message, or undefined if the value is right.
  const emailMessage = left.email && wrong.email;
  const passwordMessage = left.password && wrong.password;
  // With both fields left empty this reads "Email is required. Password is required." With nothing
  // to tell it is an empty string; the text below then draws a blank at opacity 0, which keeps its
  // line so that the button does not jump.
  const message = [emailMessage, passwordMessage].filter(Boolean).join(' ');

  const submit = () => {
    // Both fields count as left from here on, so pressing the button on an untouched form shows
    // what is missing.
    setLeft({ email: true, password: true });
    // The verdicts are those of the render that made this function, and they belong to the same
    // values that are sent.
    if (!wrong.email && !wrong.password) onSubmit(values);
  };

  return (
    <KeyboardShift topOffset={topOffset} {...testProperties('Sign-in-screen')}>
      <ScrollingScreenContainer defaultPadding keyboardShouldPersistTaps="handled">
        <TideraText accessibilityRole="header" fontSize={30} fontWeight="600" style={styles.title}>
          Welcome to Tidera
        </TideraText>
        <EmailInput
          hasError={Boolean(emailMessage)}
          inputId="signIn.emailInput"
          onBlur={() => setLeft((fields) => ({ ...fields, email: true }))}
          onChangeText={(email) => setValues((fields) => ({ ...fields, email }))}
          onSubmitEditing={() => passwordInput.current?.focus()}
          style={styles.field}
          value={values.email}
        />
        <PasswordInput
          hasError={Boolean(passwordMessage)}
          inputId="signIn.passwordInput"
          onBlur={() => setLeft((fields) => ({ ...fields, password: true }))}
          onChangeText={(password) => setValues((fields) => ({ ...fields, password }))}
          onSubmitEditing={submit}
          ref={passwordInput}
          style={styles.field}
          value={values.password}
        />
        <TideraText
          accessibilityLiveRegion="polite"
          color="negative"
          fontSize={17}
          fontWeight="500"
          style={[styles.message, { opacity: message ? 1 : 0 }]}>
          {message || ' '}
        </TideraText>
        <BackendErrors backendErrors={errors} />
        <View style={styles.button}>
          <TideraButton
            accessibilityLabel="Sign In"
            buttonId="SignInScreenView.handleSubmit"
            disabled={isLoading}
            onPress={submit}
            title={isLoading ? ' ' : 'Sign In'}
            {...testProperties('sign-in-button')}
          />
          {isLoading && (
            <View pointerEvents="none" style={StyleSheet.absoluteFill}>
              <LoadingIndicator />
            </View>
          )}
        </View>
        <InlineButtonWithChevron
          buttonId="SignInScreenView.handleForgotPassword"
          label="Reset password"
          onPress={openPasswordReset}
          style={styles.reset}
          {...testProperties('reset-button')}
        />
      </ScrollingScreenContainer>
    </KeyboardShift>
  );
}

const createStyles = stylesFromTheme(({ spacing }) => ({
  title: { marginBottom: spacing.xl, textAlign: 'center' },
  field: { marginBottom: spacing.m },
  message: { textAlign: 'center' },
  button: { marginTop: spacing.m },
  reset: { alignSelf: 'center', marginTop: spacing.l },
}));
