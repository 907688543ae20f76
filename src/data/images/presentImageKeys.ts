import { rememberedJson } from '@/lib/storage/rememberedValues';

/** A log can still be on its way to the backend, or in an open form. Later than so many photos it has come. */
const MOST_KEYS = 100;

const [read, write] = rememberedJson<[oldKey: string, newKey: string][]>('NEW_IMAGE_KEYS');

/** Remembers that the backend has filed a photo under another key than its logs were given. */
export function noteNewImageKey(oldKey: string, newKey: string): void {
  const others = (read() ?? []).filter(([key]) => key !== oldKey);
  const followed = others.map(([key, present]): [string, string] => [
    key,
    present === oldKey ? newKey : present,
  ]);
  write([...followed, [oldKey, newKey] as [string, string]].slice(-MOST_KEYS));
}

/** Gives what tells under which key a photo lies now. */
export function readPresentImageKeys(): (imageKey: string | null | undefined) => string | null {
  const keys = new Map(read());
  return (imageKey) => (imageKey ? (keys.get(imageKey) ?? imageKey) : null);
}
