import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { constants } from 'node:os';
import { setTimeout as wait } from 'node:timers/promises';

const running = new Set();
let isEnding = false;

/** Starts a program that ends, with all that it has started, when this process ends. */
export function startChild(command, args, options) {
  const child = spawn(command, args, { ...options, detached: true });
  running.add(child);
  child.on('exit', () => running.delete(child));
  return child;
}

/** Starts a program that has to run as long as this process. */
export function startForever(name, ...program) {
  const child = startChild(...program);
  child.on('exit', (code) => {
    if (isEnding) return;
    console.error(`${name} has ended (${code}).`);
    void end(1);
  });
  return child;
}

// A detached child leads a process group; the negative id means the whole group.
const signalAll = (signal) => running.forEach(({ pid }) => process.kill(-pid, signal));

/** Ends this process once the others have ended, so that their ports are free for the next start. */
async function end(code) {
  if (isEnding) return;
  isEnding = true;
  signalAll('SIGTERM');
  const ended = Promise.all([...running].map((child) => once(child, 'exit')));
  await Promise.race([ended, wait(5000)]);
  process.exit(code);
}

process.on('exit', () => signalAll('SIGKILL'));
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) {
  process.on(signal, () => end(128 + constants.signals[signal]));
}

// Whoever stops npm stops only npm and its shell. This process then has another parent.
const parent = process.ppid;
setInterval(() => process.ppid === parent || end(1), 500).unref();
