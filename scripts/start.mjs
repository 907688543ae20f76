// Runs the app in the browser beside a stand-in of the outside world, from a fresh clone on, until Ctrl-C.
import { spawnSync } from 'node:child_process';
import { once } from 'node:events';
import { createServer } from 'node:net';
import { setTimeout as wait } from 'node:timers/promises';

import { configurationFor } from '../stand-in/configuration.cjs';
import { startForever } from './children.mjs';
import { installPackages } from './installPackages.mjs';

const { APP_PORT = '8081', STAND_IN_PORT = '4000' } = process.env;

for (const [name, port] of Object.entries({ APP_PORT, STAND_IN_PORT })) {
  const probe = createServer().listen(port);
  await once(probe, 'listening').catch(() => {
    console.error(
      `Port ${port} is taken. End the program that uses it, or choose another port: ${name}=… npm start`,
    );
    process.exit(1);
  });
  probe.close();
}
await installPackages();
const { status } = spawnSync('npm', ['run', '--silent', 'generate'], {
  stdio: ['ignore', 'ignore', 'inherit'],
});
if (status !== 0) process.exit(1);

const app = `http://localhost:${APP_PORT}`;
const standIn = `http://localhost:${STAND_IN_PORT}`;
const env = { ...process.env, ...configurationFor(standIn), STAND_IN_PORT, EXPO_NO_TELEMETRY: '1' };
const programs = {
  'The stand-in': [
    'node_modules/tsx/dist/cli.mjs',
    'watch',
    '--clear-screen=false',
    '--include=schema/*',
    'stand-in/main.ts',
  ],
  'The app': ['node_modules/expo/bin/cli', 'start', '--offline', '--port', APP_PORT],
};
for (const [name, args] of Object.entries(programs)) {
  const child = startForever(name, process.execPath, args, { env, stdio: ['ignore', 'pipe', 'inherit'] });
  // Through a pipe Expo leaves out its code for phones and its key commands.
  child.stdout.pipe(process.stdout);
}

async function answerOf(address) {
  for (;;) {
    const answer = await fetch(address).catch(() => undefined);
    if (answer) return answer.text();
    await wait(100);
  }
}

const [members, page] = await Promise.all([answerOf(standIn), answerOf(app)]);
// The first bundle takes some seconds; after it the page opens at once.
await answerOf(new URL(page.match(/<script src="([^"]+)"/)[1].replaceAll('&amp;', '&'), app));
console.log(`\nTidera runs: ${app}\n${members}\nCtrl-C ends it.\n`);
