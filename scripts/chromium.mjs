import { spawnSync } from 'node:child_process';

import { startChild } from './children.mjs';

const INSTALL = 'apt-get update && apt-get install --yes --no-install-recommends chromium fonts-liberation';

/** The browser for the tests; empty when there is none. */
export const findChromium = () =>
  process.env.CHROMIUM_PATH ?? spawnSync('sh', ['-c', 'command -v chromium']).stdout.toString().trim();

/** Installs Debian's Chromium where this is allowed. */
export async function installChromium() {
  if (!findChromium() && process.getuid?.() === 0) {
    console.log('Installing Chromium');
    const installer = startChild('sh', ['-c', INSTALL], { stdio: 'ignore' });
    await new Promise((resolve) => installer.on('exit', resolve));
  }
  if (findChromium()) return;
  console.error(
    'The browser tests need Chromium: install the package chromium, or name yours in CHROMIUM_PATH.',
  );
  process.exit(1);
}
