import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import type { CreateService } from '../service';

const FILM = join(__dirname, '../../src/images/welcome.mp4');

/** Short links lead to films that show how something is done, and lessons are films too. Here it is always the same one. */
export const films: CreateService =
  () =>
  ({ method, path }) => {
    if (method !== 'GET' || !/^\/(links|videos)\//.test(path)) return undefined;
    return { name: 'GET film', answer: () => ({ type: 'video/mp4', body: readFileSync(FILM) }) };
  };
