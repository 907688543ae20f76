// Prints how long a signed-in member waits for Today with its scores while the backend keeps silent, beside the
// first text of an empty page of the same stack.
import { spawnSync } from 'node:child_process';
import { resolve } from 'node:path';

import { openApp } from '../e2e/openApp.mjs';
import { signIn } from '../e2e/signIn.mjs';
import { configurationFor } from '../stand-in/configuration.cjs';
import { serve } from './serve.mjs';

const RUNS = 10;

function build(project, folder) {
  const args = ['expo', 'export', '--platform', 'web', '--output-dir', resolve(folder)];
  const env = { ...process.env, ...configurationFor('http://stand-in.test'), EXPO_OFFLINE: '1' };
  const { status } = spawnSync('npx', args, { cwd: project, env, stdio: ['ignore', 'ignore', 'inherit'] });
  if (status !== 0) process.exit(1);
}

const SCORE = '[aria-label*=", score "]';

/** Runs in the page before anything else, and notes when the element stands there with its text. */
function watchFor(selector) {
  const look = () => {
    if (document.querySelector(selector)?.innerText.trim()) window.arrival = performance.now();
    else requestAnimationFrame(look);
  };
  look();
}

async function measure(page, address) {
  await page.goto('about:blank'); // a page that is only reloaded waits for its own old database
  await page.waitForTimeout(500);
  await page.goto(address);
  const time = await page.waitForFunction(() => window.arrival);
  return time.jsonValue();
}

const median = (times) => times.toSorted((one, other) => one - other)[Math.floor(times.length / 2)];

build('.', 'dist/web');
build('scripts/empty-page', 'dist/empty');
const app = await openApp();
await signIn(app.page);
await app.page.locator(SCORE).first().waitFor();
await app.page.waitForTimeout(5000); // for the first full sync, and for the delayed saves of the caches
app.standIn.fail({ on: '*', delayMs: 600_000, times: Infinity });
const server = await serve('dist/empty');
const empty = await app.page.context().newPage();
const pages = [
  [app.page, '/'],
  [empty, `http://localhost:${server.address().port}`],
];
const times = pages.map(() => []);
await app.page.addInitScript(watchFor, SCORE);
await empty.addInitScript(watchFor, '#root');
// In turns, so that a busy moment of the machine meets both.
for (let run = 0; run < RUNS; run++) {
  for (const [index, [page, address]] of pages.entries()) {
    await page.bringToFront();
    times[index].push(await measure(page, address));
  }
}
const [today, least] = times.map(median);
console.log(`Today stands after ${Math.round(today)} ms, an empty page after ${Math.round(least)} ms.`);
console.log(`That is ${(today / least).toFixed(1)} times as long.`);
process.exit(); // the stand-in still holds its replies back
