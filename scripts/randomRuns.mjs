// Lets a member use the phone at random, 10,000 times: node scripts/randomRuns.mjs [runs] [first seed]
import { spawn } from 'node:child_process';
import { once } from 'node:events';
import { availableParallelism } from 'node:os';

const [runs = 10_000, firstSeed = Date.now() % 1_000_000] = process.argv.slice(2).map(Number);
const SHARE = 250; // jest keeps something of every start of the app, so no process runs for long
const JEST = ['node_modules/jest/bin/jest.js', '--silent', 'src/data/logs/randomRuns'];
let begun = 0;
let done = 0;

async function work() {
  while (begun < runs) {
    const seed = firstSeed + begun;
    begun += SHARE;
    const env = { ...process.env, RUNS: String(SHARE), SEED: String(seed) };
    const child = spawn(process.execPath, JEST, { env, stdio: ['ignore', 'ignore', 'pipe'] });
    let report = '';
    child.stderr.on('data', (text) => (report += text));
    const [code] = await once(child, 'close');
    if (code !== 0) {
      console.log(report);
      process.exitCode = 1;
    }
    console.log(`${(done += SHARE)} runs done, those from seed ${seed} ${code === 0 ? 'well' : 'NOT WELL'}`);
  }
}
await Promise.all(Array.from({ length: availableParallelism() }, work));
