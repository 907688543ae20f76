/*
 * Checks when the field hides its text and that its button shows and hides it again.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';

import { TideraTextInput } from './TideraTextInput';

// The first and last rows leave secureTextEntry to the content type; the middle two show that an
// explicit value wins over it, in either direction.
test.each([
  ['newPassword', undefined, true],
  ['password', false, false],
  ['emailAddress', true, true],
  ['emailAddress', undefined, false],
] as const)(
  'a field for %s with secureTextEntry %p hides its text: %p',
  (content, secureTextEntry, isSecret) => {
    render(
      <TideraTextInput
        inputId="field"
        secureTextEntry={secureTextEntry}
        textContentType={content}
        value="x"
      />,
    );
    const isHidden = () => screen.getByTestId('field').props.secureTextEntry;
    expect(isHidden()).toBe(isSecret);
    expect(Boolean(screen.queryByLabelText('Show password'))).toBe(isSecret);
    // A field without a secret has no button to press.
    if (!isSecret) return;

    fireEvent.press(screen.getByLabelText('Show password'));
    expect(isHidden()).toBe(false);
    fireEvent.press(screen.getByLabelText('Hide password'));
    expect(isHidden()).toBe(true);
  },
);
