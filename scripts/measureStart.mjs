// Prints how long the built app takes from the page's start to its first text, beside an empty page of the same stack.
import { spawnSync } from 'node:child_process';
import { resolve } from 'node:path';

import { chromium } from 'playwright-core';

import { configurationFor } from '../stand-in/configuration.cjs';
import { findChromium } from './chromium.mjs';
import { serve } from './serve.mjs';

const RUNS = 10;
const PHONE = { viewport: { width: 412, height: 915 }, isMobile: true, hasTouch: true };

function build(project, folder) {
  const args = ['expo', 'export', '--platform', 'web', '--output-dir', resolve(folder)];
  const env = { ...process.env, ...configurationFor('http://stand-in.test'), EXPO_OFFLINE: '1' };
  const { status } = spawnSync('npx', args, { cwd: project, env, stdio: ['ignore', 'ignore', 'inherit'] });
  if (status !== 0) process.exit(1);
}

/** Runs in the page: notes the time at which the first text has been drawn. */
function watchForText() {
  const look = () => {
    if (document.querySelector('#root')?.innerText.trim())
      requestAnimationFrame(() => (window.firstText = performance.now()));
    else requestAnimationFrame(look);
  };
  look();
}

async function measure(browser, address) {
  // A context of its own gives each run an empty cache.
  const context = await browser.newContext(PHONE);
  const page = await context.newPage();
  await page.addInitScript(watchForText);
  await page.goto(address);
  const handle = await page.waitForFunction(() => window.firstText);
  const time = await handle.jsonValue();
  await context.close();
  return time;
}

const median = (times) => times.sort((one, other) => one - other)[Math.floor(times.length / 2)];

build('.', 'dist/web');
build('scripts/empty-page', 'dist/empty');
const servers = await Promise.all([serve('dist/web'), serve('dist/empty')]);
const browser = await chromium.launch({ executablePath: findChromium() });
const times = [[], []];
// In turns, so that a busy moment of the machine meets both.
for (let run = 0; run < RUNS; run++) {
  for (const [index, server] of servers.entries())
    times[index].push(await measure(browser, `http://localhost:${server.address().port}`));
}
const [app, empty] = times.map(median);
console.log(`First text after ${Math.round(app)} ms; on an empty page after ${Math.round(empty)} ms.`);
console.log(`That is ${(app / empty).toFixed(1)} times as long.`);
await browser.close();
for (const server of servers) server.close();
