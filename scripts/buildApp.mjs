import { spawnSync } from 'node:child_process';
import { resolve } from 'node:path';

import { configurationFor } from '../stand-in/configuration.cjs';

/** Where the builds look for the outside world. Whoever opens one leads this address to a stand-in. */
export const ADDRESS = 'http://stand-in.test';

/** Writes the app, or the project in another folder, to `folder`. Ends this process if that fails. */
export function buildApp({ args = [], folder = 'dist/web', platform = 'web', project = '.', settings } = {}) {
  const command = ['expo', 'export', '--platform', platform, '--output-dir', resolve(folder), ...args];
  const env = {
    ...process.env,
    ...configurationFor(ADDRESS),
    EXPO_OFFLINE: '1',
    EXPO_NO_TELEMETRY: '1',
    ...settings,
  };
  console.log(`Building ${folder}`);
  const { status } = spawnSync('npx', command, {
    cwd: project,
    env,
    stdio: ['ignore', 'ignore', 'inherit'],
  });
  if (status !== 0) process.exit(1);
}
