import { watchSignOut } from './watchSignOut';

/**
 * For what is read from the phone and then sent: reading can take minutes, and nobody may send it for the next
 * member. Rejects when the member has signed out by its end.
 */
export async function whileSignedIn<T>(read: () => Promise<T>): Promise<T> {
  const isStillSignedIn = watchSignOut();
  const found = await read();
  if (!isStillSignedIn()) throw new Error('The member has signed out.');
  return found;
}
