// Prints how long a member who is signed in waits for the first text, beside an empty page of the same stack.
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

/** Runs in the page before anything else, and notes when the first text has been drawn. */
function watchForText() {
  const look = () => {
    if (document.querySelector('#root')?.innerText.trim()) window.firstText = performance.now();
    else requestAnimationFrame(look);
  };
  look();
}

async function measure(page) {
  await page.reload();
  const time = await page.waitForFunction(() => window.firstText);
  return time.jsonValue();
}

const median = (times) => times.toSorted((one, other) => one - other)[Math.floor(times.length / 2)];

build('.', 'dist/web');
build('scripts/empty-page', 'dist/empty');
const app = await openApp();
await signIn(app.page);
await app.page.getByTestId('Now-screen').waitFor();
const server = await serve('dist/empty');
const empty = await app.page.context().newPage();
await empty.goto(`http://localhost:${server.address().port}`);
const pages = [app.page, empty];
const times = pages.map(() => []);
for (const page of pages) await page.addInitScript(watchForText);
// In turns, so that a busy moment of the machine meets both.
for (let run = 0; run < RUNS; run++) {
  for (const [index, page] of pages.entries()) {
    await page.bringToFront();
    times[index].push(await measure(page));
  }
}
const [first, least] = times.map(median);
console.log(`First text after ${Math.round(first)} ms; on an empty page after ${Math.round(least)} ms.`);
console.log(`That is ${(first / least).toFixed(1)} times as long.`);
await app.close();
server.close();
