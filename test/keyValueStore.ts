import type { KeyValueStore } from '../src/platform/keyValueStore';

type Stored = Parameters<KeyValueStore['set']>[1];

/** Keeps the values of a test in memory. It knows the calls that pure logic makes. */
export function openKeyValueStore(_id: string) {
  const values = new Map<string, Stored>();
  const read =
    <T extends Stored>(type: string) =>
    (key: string) => {
      const value = values.get(key);
      return typeof value === type ? (value as T) : undefined;
    };
  return {
    set: (key: string, value: Stored) => void values.set(key, value),
    getString: read<string>('string'),
    getNumber: read<number>('number'),
    getBoolean: read<boolean>('boolean'),
    contains: (key: string) => values.has(key),
    getAllKeys: () => [...values.keys()],
    remove: (key: string) => values.delete(key),
    clearAll: () => values.clear(),
  };
}
