/*
 * Checks the messages for pairs of address and password. The third pair shows that only the
 * address is trimmed: eight blanks pass as a password.
 */
import { messagesFor } from './signInRules';

test.each([
  ['', '', 'Email is required.', 'Password is required.'],
  ['ann', '1234567', 'Invalid Email address.', 'Password must have at least 8 characters.'],
  [' Ann@Example.COM ', '        ', undefined, undefined],
  ['ann@example', 'sample-password', 'Invalid Email address.', undefined],
])('of "%s" and "%s" the member reads what is wrong', (email, password, emailMessage, passwordMessage) => {
  expect(messagesFor({ email, password })).toEqual({ email: emailMessage, password: passwordMessage });
});
