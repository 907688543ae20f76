import { createRandom } from '../sample/random';
import type { CreateService } from '../service';

/** Colours of a ground and of what lies before it. */
const MOODS = [
  ['#0b4f43', '#21caa1', '#d9f5ec'],
  ['#3a2f6b', '#8f7bea', '#ece8fb'],
  ['#8a3b12', '#f0a35e', '#fdeedd'],
  ['#123c69', '#5aa9e6', '#e2f0fb'],
  ['#6b1f3a', '#e6798f', '#fbe6ea'],
] as const;

/** A quiet picture of hills under a sun, the same for the same name. */
function draw(name: string): string {
  const next = createRandom(
    Array.from(name, (letter) => letter.charCodeAt(0)).reduce((seed, code) => Math.imul(seed, 31) + code, 7),
  );
  const [dark, middle, light] = MOODS[Math.floor(next() * MOODS.length)] ?? MOODS[0];
  const at = (from: number, to: number) => Math.round(from + next() * (to - from));
  const hill = (top: number, color: string, opacity: number) =>
    `<path d="M0 ${top + at(-60, 60)}C${at(150, 350)} ${top - at(80, 220)} ${at(450, 650)} ${top + at(60, 180)} 1200 ${top + at(-120, 40)}V800H0z" fill="${color}" opacity="${opacity}"/>`;
  return `<svg xmlns="http://www.w3.org/2000/svg" width="1200" height="800" viewBox="0 0 1200 800"><path fill="${light}" d="M0 0h1200v800H0z"/><circle cx="${at(250, 950)}" cy="${at(180, 320)}" r="${at(70, 120)}" fill="${middle}" opacity=".7"/>${hill(430, middle, 0.45)}${hill(540, middle, 0.8)}${hill(660, dark, 0.95)}</svg>`;
}

/** The pictures of the CMS and of the blog. */
export const cmsFiles: CreateService =
  () =>
  ({ method, path }) => {
    if (method !== 'GET' || !/^\/(cms-files|blog\/posts)\/.+\.(jpg|png)/.test(path)) return undefined;
    const name = path.match(/([^/]+)\.(jpg|png)/)?.[1] ?? '';
    return { name: 'GET picture of the CMS', answer: () => ({ type: 'image/svg+xml', body: draw(name) }) };
  };
