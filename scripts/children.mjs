import { spawn } from 'node:child_process';
import { constants } from 'node:os';

const running = new Set();

/** Starts a program that ends, with all that it has started, when this process ends. */
export function startChild(command, args, options) {
  const child = spawn(command, args, { ...options, detached: true });
  running.add(child);
  child.on('exit', () => running.delete(child));
  return child;
}

process.on('exit', () => {
  // A detached child leads a process group; the negative id means the whole group.
  for (const { pid } of running) process.kill(-pid, 'SIGTERM');
});
for (const signal of ['SIGINT', 'SIGTERM', 'SIGHUP']) {
  process.on(signal, () => process.exit(128 + constants.signals[signal]));
}

// Whoever stops npm stops only npm and its shell. This process then has another parent.
const parent = process.ppid;
setInterval(() => process.ppid === parent || process.exit(1), 500).unref();
