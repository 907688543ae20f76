import { existsSync, mkdirSync, readFileSync, renameSync, writeFileSync } from 'node:fs';
import { dirname } from 'node:path';

/** What the app has written. Everything else follows from the seed and is never stored. */
interface Written {
  userValues: Record<string, Record<string, unknown>>;
  pictures: Record<string, { type: string; base64: string }>;
}

export type World = ReturnType<typeof createWorld>;

/** Without a file the world is forgotten when the process ends. */
export function createWorld(seed: number, file?: string) {
  const written: Written =
    file && existsSync(file) ? JSON.parse(readFileSync(file, 'utf8')) : { userValues: {}, pictures: {} };
  return {
    seed,
    written,
    change(edit: (written: Written) => void) {
      edit(written);
      if (!file) return;
      mkdirSync(dirname(file), { recursive: true });
      // A new file and a rename: a stop in the middle leaves the old world whole.
      writeFileSync(`${file}.new`, JSON.stringify(written));
      renameSync(`${file}.new`, file);
    },
  };
}
