export interface Credentials {
  email: string;
  password: string;
}

const EMAIL = /^[^\s@]+@[^\s@.]+(\.[^\s@.]+)+$/;
const SHORTEST_PASSWORD = 8;

function emailMessage(email: string) {
  if (!email) return 'Email is required.';
  return EMAIL.test(email) ? undefined : 'Invalid Email address.';
}

function passwordMessage(password: string) {
  if (!password) return 'Password is required.';
  return password.length < SHORTEST_PASSWORD ? 'Password must have at least 8 characters.' : undefined;
}

/** What is wrong with each field; nothing where it is right. Blanks around an address do no harm. */
export const messagesFor = ({ email, password }: Credentials) => ({
  email: emailMessage(email.trim()),
  password: passwordMessage(password),
});
