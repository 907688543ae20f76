import { watchSignOut } from './auth/watchSignOut';
import { createMemberMap } from './memberStore';

/** The last work of each key. */
const last = createMemberMap<string, Promise<unknown>>('inTurn');

/** Works of one key are done one after another. What still waits when the member signs out is not done any more. */
export async function inTurn<R>(key: string, work: () => Promise<R>): Promise<R> {
  const isStillSignedIn = watchSignOut();
  const start = () => {
    if (!isStillSignedIn()) throw new Error('The member has signed out.');
    return work();
  };
  const done = (last.get(key) ?? Promise.resolve()).then(start, start);
  last.set(key, done);
  try {
    return await done;
  } finally {
    if (last.get(key) === done) last.delete(key);
  }
}
