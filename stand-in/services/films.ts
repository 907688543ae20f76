import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import type { CreateService } from '../service';

const FILM = join(__dirname, '../../src/images/welcome.mp4');

/** Where short links lead: to films that show how something is done. Here it is always the same one. */
export const films: CreateService =
  () =>
  ({ method, path }) => {
    if (method !== 'GET' || !path.startsWith('/links/')) return undefined;
    return { name: 'GET film', answer: () => ({ type: 'video/mp4', body: readFileSync(FILM) }) };
  };
