/*
 * Holds the member's id for the food database and makes requests wait for it. A waiting request
 * leaves a callback in `waiters`, which a usable id calls or an abort removes.
 */
import { registerMemberData } from '@/lib/memberData';

let remoteUserId: string | number = 0;
const waiters = new Set<() => void>();

const isUsable = (id: string | number | null | undefined) => Boolean(id) && id !== '0';
const cancelled = () => new Error('Nutritionix request cancelled');

/** The food database counts its users. Requests wait until the member is known; 0 makes later ones wait again. */
export function updateNutritionixUserId(id: string | number): void {
  remoteUserId = id;
  if (!isUsable(id)) return;
  // Copied first, since clearing the set would leave nobody to release.
  const released = [...waiters];
  waiters.clear();
  for (const release of released) release();
}
registerMemberData('food database', () => updateNutritionixUserId(0));

const nextUserId = (signal?: AbortSignal) =>
  new Promise<void>((resolve, reject) => {
    const cancel = () => {
      waiters.delete(release);
      reject(cancelled());
    };
    const release = () => {
      signal?.removeEventListener('abort', cancel);
      resolve();
    };
    waiters.add(release);
    signal?.addEventListener('abort', cancel, { once: true });
  });

export async function getRemoteUserIdForRequest(signal?: AbortSignal): Promise<string> {
  // Checks again after each wakening: the id may have gone back to 0 before the request resumes.
  while (!signal?.aborted && !isUsable(remoteUserId)) await nextUserId(signal);
  if (signal?.aborted) throw cancelled();
  return String(remoteUserId);
}
