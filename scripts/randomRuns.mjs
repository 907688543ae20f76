// Lets a member use the phone at random, 10,000 times: node scripts/randomRuns.mjs [runs] [first seed]
import { spawn } from 'node:child_process';
import { availableParallelism } from 'node:os';

const [runs = 10_000, seed = Date.now() % 1_000_000] = process.argv.slice(2).map(Number);
const workers = Math.min(runs, Math.ceil(availableParallelism() / 2));
const share = Math.ceil(runs / workers);

const results = Array.from({ length: workers }, (_, worker) => {
  const env = { ...process.env, RUNS: String(share), SEED: String(seed + worker * share) };
  const jest = ['node_modules/jest/bin/jest.js', 'src/data/logs/randomRuns'];
  const child = spawn(process.execPath, jest, { env, stdio: 'inherit' });
  return new Promise((resolve) => child.on('exit', resolve));
});
const failed = (await Promise.all(results)).filter(Boolean).length;
console.log(
  `${share * workers} runs from seed ${seed}: ${failed ? 'a log was lost or came twice' : 'all well'}`,
);
process.exitCode = failed ? 1 : 0;
