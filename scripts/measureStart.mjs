// Prints how long a signed-in member waits for Today, with its scores and its glucose line, while the backend keeps
// silent. Beside it stand two empty pages: one in Today's place in this app, one of React Native with nothing else.
import { spawnSync } from 'node:child_process';
import { resolve } from 'node:path';

import { openApp } from '../e2e/openApp.mjs';
import { signIn } from '../e2e/signIn.mjs';
import { configurationFor } from '../stand-in/configuration.cjs';

const RUNS = 10;

function build(project, folder, settings) {
  const args = ['expo', 'export', '--platform', 'web', '--output-dir', resolve(folder)];
  const configuration = configurationFor('http://stand-in.test');
  const env = { ...process.env, ...configuration, EXPO_OFFLINE: '1', ...settings };
  const { status } = spawnSync('npx', args, { cwd: project, env, stdio: ['ignore', 'ignore', 'inherit'] });
  if (status !== 0) process.exit(1);
}

const SCORE = '[aria-label*=", score "]';
const LINE = '[data-testid="data-line"]';

/** Runs in the page before anything else, and notes when everything that is waited for stands there. */
function watchFor() {
  const hasArrived = (selector) => {
    const element = document.querySelector(selector);
    return element instanceof SVGElement || element?.innerText.trim();
  };
  const look = () => {
    if (window.name && window.name.split('|').every(hasArrived)) window.arrival = performance.now();
    else requestAnimationFrame(look);
  };
  look();
}

build('.', 'dist/web');
build('.', 'dist/empty-today', { EMPTY_TODAY: '1' });
build('scripts/empty-page', 'dist/empty');
const { page, server, standIn } = await openApp();
await signIn(page);
await page.locator(LINE).first().waitFor();
await page.waitForTimeout(5000); // for the first full sync, and for the delayed saves of the caches
standIn.fail({ on: '*', delayMs: 600_000, times: Infinity });
await page.addInitScript(watchFor);

async function measure({ folder, selectors }) {
  await page.goto('about:blank'); // a page that is only reloaded waits for its own old database
  await page.evaluate((name) => (window.name = name), selectors.join('|'));
  await page.waitForTimeout(500);
  server.folder = folder;
  await page.goto('/');
  const time = await page.waitForFunction(() => window.arrival);
  return time.jsonValue();
}

const builds = [
  { name: 'Today', folder: 'dist/web', selectors: [SCORE, LINE], times: [] },
  {
    name: 'an empty page in its place',
    folder: 'dist/empty-today',
    selectors: ['[data-testid="empty"]'],
    times: [],
  },
  { name: 'an empty page without an app', folder: 'dist/empty', selectors: ['#root'], times: [] },
];
// In turns, so that a busy moment of the machine meets all.
for (let run = 0; run < RUNS; run++) for (const one of builds) one.times.push(await measure(one));

const median = (times) => times.toSorted((one, other) => one - other)[Math.floor(times.length / 2)];
const [today] = builds.map(({ times }) => median(times));
for (const { name, times } of builds) {
  const ratio = (today / median(times)).toFixed(1);
  console.log(`${name}: ${Math.round(median(times))} ms; Today takes ${ratio} times as long`);
}
process.exit(); // the stand-in still holds its replies back
