/*
 * Checks which source the hook gives for a queued photo, for a key without one and for no key,
 * also when keys change faster than lookups end.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import { database } from '@/data/dbConfig/database';
import { delay } from '@/lib/promiseHelper';

import { createImage } from './ImagesWriter';
import { useGetSourceForLogImage } from './useGetSourceForLogImage';

test('shows a waiting photo from the phone, and never that of another log', async () => {
  // Empties the queue first, since createImage refuses a key that is already there.
  await database.write((writer) => writer.reset());
  await createImage('ann/1', 'file:///one.jpg');
  const seen: (string | undefined)[] = [];
  const useShown = ({ imageKey }: { imageKey: string | null }) =>
    seen.push(useGetSourceForLogImage(imageKey)?.uri.replace(/.*food-log/, ''));
  const { rerender } = renderHook(useShown, { initialProps: { imageKey: 'ann/1' as string | null } });
  await waitFor(() => expect(seen.at(-1)).toBe('file:///one.jpg'));
  rerender({ imageKey: 'ann/2' });
  rerender({ imageKey: 'ann/1' }); // its lookup is not over when the next key comes
  rerender({ imageKey: 'ann/2' });
  // Gives the overtaken lookup of ann/1 time to end, so that a late answer of it would show up in
  // seen.
  await act(() => delay(20));
  expect(seen.at(-1)).toMatch(/^\/ann\/2\.jpg\?tr=h-300,w-300/);
  rerender({ imageKey: null });
  expect(seen.at(-1)).toBeUndefined();
});
