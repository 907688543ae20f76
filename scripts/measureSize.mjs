// Prints how large the Android app's script is, and which packages take most of it.
import { readdirSync, readFileSync } from 'node:fs';
import { SourceMap } from 'node:module';
import { join } from 'node:path';

import { buildApp } from './buildApp.mjs';

const FOLDER = 'dist/size';
const SHOWN = 15;
const MOST_MB = 10;
const PACKAGE = /.*node_modules\/((?:@[^/]+\/)?[^/]+)/;

// Bytecode would leave no lines of text to measure, and the map is what leads a line back to its
// source.
buildApp({ args: ['--no-bytecode', '--source-maps'], folder: FOLDER, platform: 'android' });
const files = readdirSync(FOLDER, { recursive: true }).map((name) => join(FOLDER, name));
const script = readFileSync(
  files.find((name) => /\.(js|hbc)$/.test(name)),
  'utf8',
);
const map = new SourceMap(
  JSON.parse(
    readFileSync(
      files.find((name) => name.endsWith('.map')),
      'utf8',
    ),
  ),
);

const sizes = new Map();
// Each line holds one module.
for (const [index, line] of script.split('\n').entries()) {
  // Looks up the middle of the line, where the module's own code is likelier than the bundler's
  // wrapping at its ends.
  const source = map.findEntry(index, line.length >> 1).originalSource ?? '';
  const owner = PACKAGE.exec(source)?.[1] ?? (source ? 'the app itself' : 'the bundler');
  // Counts bytes, not characters, and one more for the line break that `split` removed.
  sizes.set(owner, (sizes.get(owner) ?? 0) + Buffer.byteLength(line) + 1);
}
const total = Buffer.byteLength(script);
const inMb = (bytes) => `${(bytes / 1e6).toFixed(2)} MB`;
console.log(`The script: ${inMb(total)}, at most ${MOST_MB} MB`);
for (const [owner, size] of [...sizes].sort(([, one], [, other]) => other - one).slice(0, SHOWN))
  console.log(`${owner}: ${inMb(size)}, ${((100 * size) / total).toFixed(1)} % of the script`);
