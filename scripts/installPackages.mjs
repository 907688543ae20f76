import { once } from 'node:events';
import { copyFileSync, existsSync, readFileSync } from 'node:fs';

import { startChild } from './children.mjs';

const LOCK = 'package-lock.json';
const INSTALLED = 'node_modules/.installed-lock.json';

/** Brings node_modules to what the lock file says; does nothing when it is there. */
export async function installPackages() {
  if (existsSync(INSTALLED) && readFileSync(INSTALLED).equals(readFileSync(LOCK))) return;
  console.log('Installing packages');
  const command = existsSync('node_modules') ? 'install' : 'ci';
  const [code] = await once(startChild('npm', [command, '--loglevel=error'], { stdio: 'inherit' }), 'exit');
  if (code !== 0) process.exit(1);
  copyFileSync(LOCK, INSTALLED);
}
