import { readFileSync } from 'node:fs';
import { join } from 'node:path';

import type { CreateService } from '../service';

const FILM = join(__dirname, '../../src/images/welcome.mp4');

/** The page on which the host of a film plays it. */
const PLAYER = `<!doctype html><title>Film</title>
<style>html, body, video { background: black; height: 100%; margin: 0; width: 100%; }</style>
<video controls playsinline src="/videos/film/highest.mp4"></video>`;

/** Short links lead to films that show how something is done, and lessons are films too. Here it is always the same one. */
export const films: CreateService =
  () =>
  ({ method, path }) => {
    if (method === 'GET' && /^\/(embed|video-player)\//.test(path))
      return { name: 'GET player of a film', answer: () => ({ type: 'text/html', body: PLAYER }) };
    if (method !== 'GET' || !/^\/(links\/(?!apob-guide|feedback|walkin)|videos\/)/.test(path))
      return undefined;
    return { name: 'GET film', answer: () => ({ type: 'video/mp4', body: readFileSync(FILM) }) };
  };
