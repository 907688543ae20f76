// Everything that must hold before a change lands, from a fresh clone on. Builds and checks run side by side, then the tests.
import { text } from 'node:stream/consumers';

import { configurationFor } from '../stand-in/configuration.cjs';
import { startChild } from './children.mjs';
import { installChromium } from './chromium.mjs';
import { installPackages } from './installPackages.mjs';

const env = {
  ...process.env,
  // e2e/openApp.mjs leads this address to the test's own stand-in.
  ...configurationFor('http://stand-in.test'),
  EXPO_OFFLINE: '1',
  EXPO_NO_TELEMETRY: '1',
  IS_BUILT: '1', // before the tests begin
};
const failed = [];
const tests = { passed: 0, failed: 0 };

/** Runs one of package.json's scripts and prints what it said once it has ended, so that outputs do not mix. */
async function run(script) {
  const started = Date.now();
  const child = startChild('sh', ['-c', `npm run --silent ${script} 2>&1`], {
    env,
    stdio: ['ignore', 'pipe', 'inherit'],
  });
  const ended = new Promise((resolve) => child.on('exit', resolve));
  const output = await text(child.stdout);
  const passed = (await ended) === 0;
  console.log(`${passed ? '✓' : '✗'} ${script} (${Math.round((Date.now() - started) / 1000)} s)`);
  if (!passed) {
    failed.push(script);
    console.log(output);
  }
  return { passed, output };
}

async function runTests(script, passed, failed) {
  const { output } = await run(script);
  tests.passed += Number(output.match(passed)?.[1] ?? 0);
  tests.failed += Number(output.match(failed)?.[1] ?? 0);
}

await Promise.all([installPackages(), installChromium()]);
if (!(await run('generate')).passed) process.exit(1);
const [web, android] = await Promise.all([
  run('build:web'),
  run('build:android'),
  run('types'),
  run('lint'),
  run('format'),
]);
// Tests wait for real answers and real screens, so nothing else runs beside them. Jest leaves one core to the walk.
await Promise.all([
  runTests('unit', /^Tests:.*?(\d+) passed/m, /^Tests:.*?(\d+) failed/m),
  android.passed && run('walk:android'),
]);
if (web.passed) await runTests('e2e', /^. pass (\d+)/m, /^. fail (\d+)/m);

if (failed.length) console.log(`Failed: ${failed.join(', ')}`);
console.log(`${tests.passed} passed, ${tests.failed} failed`);
process.exitCode = failed.length ? 1 : 0;
