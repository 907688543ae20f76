import { readdirSync } from 'node:fs';
import { join } from 'node:path';

/** What the files of a folder export, so that a new file is found without a list. */
export const loadFolder = <T>(folder: string): T[] =>
  readdirSync(join(__dirname, folder))
    .filter((file) => !file.includes('.test.'))
    .flatMap((file): T[] => Object.values(require(join(__dirname, folder, file))));
