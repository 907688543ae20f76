// Runs the script of the Android app on a pretended phone: Hermes' share of the language, native code that does
// nothing, a real database and the stand-in. It opens each screen that a navigator holds, signed out and as Ann, and
// tells which end the app, as they would on a phone. Animations are not run, but what they use of the app is checked.
import { spawnSync } from 'node:child_process';
import { readdirSync, readFileSync, rmSync } from 'node:fs';
import { createRequire } from 'node:module';
import { dirname, join } from 'node:path';
import { setTimeout as wait } from 'node:timers/promises';

import { configurationFor } from '../stand-in/configuration.cjs';
import { startStandIn } from '../stand-in/startStandIn.ts';
import { findHeldControls } from '../test/findHeldControls.ts';
import { ADDRESS, buildApp } from './buildApp.mjs';
import { addExpo } from './pretend-phone/addExpo.mjs';
import { addReactNative } from './pretend-phone/addReactNative.mjs';
import { createEngine } from './pretend-phone/createEngine.mjs';
import { findWrongUses } from './pretend-phone/findWrongUses.mjs';
import { createSampleParameters, signedOutParameters } from './pretend-phone/sampleParameters.mjs';

const FOLDER = 'dist/android';
/** This tab only carries the logging button. */
const NEVER_SHOWN = ['UseLoggingInstead'];
const FAILED = 'Oops... Looks like something went wrong.';

function findScript() {
  if (!process.env.IS_BUILT) {
    rmSync(FOLDER, { force: true, recursive: true });
    buildApp({ args: ['--no-bytecode', '--no-minify'], folder: FOLDER, platform: 'android' });
  }
  const folder = `${FOLDER}/_expo/static/js/android`;
  return `${folder}/${readdirSync(folder)[0]}`;
}

const COMPILERS = { darwin: 'osx-bin/hermesc', linux: 'linux64-bin/hermesc', win32: 'win64-bin/hermesc.exe' };

/** Node's engine reads more of the language than the phone's, so that one's own compiler has to understand it too. */
function compile(file) {
  const folder = dirname(createRequire(import.meta.url).resolve('hermes-compiler/package.json'));
  const program = join(folder, 'hermesc', COMPILERS[process.platform]);
  const { status, stderr } = spawnSync(program, [
    '-O0',
    '-w',
    '-emit-binary',
    '-out',
    `${FOLDER}/app.hbc`,
    file,
  ]);
  if (status !== 0) throw new Error(stderr.toString());
}

/** What the app's module of that export gives. Modules have numbers only, but they keep the names of their exports. */
function readExport(engine, script, name) {
  const place = script.indexOf(`exports.${name} = `);
  const [, id] = /\n\},(\d+),\[/.exec(script.slice(place)) ?? [];
  return engine.__r(Number(id))[name];
}

const textsIn = ({ props, children }) => [props.text, ...children.flatMap(textsIn)].filter(Boolean);
const looseTextsIn = ({ name, children }) =>
  children.flatMap((child) =>
    child.name === 'RCTRawText' && !/Text/.test(name) ? [child.props.text] : looseTextsIn(child),
  );

/** The ways from the root to all screens that the open navigators hold. */
const waysIn = ({ routeNames = [], routes }, way = []) => [
  ...routeNames.map((name) => [...way, name]),
  ...routes.flatMap(({ name, state }) => (state ? waysIn(state, [...way, name]) : [])),
];
const focusedIn = ({ index, routes }) => {
  const { name, state } = routes[index ?? 0];
  return [name, ...(state ? focusedIn(state) : [])];
};
const leadTo = ([screen, ...inner], params) => (screen ? { screen, params: leadTo(inner, params) } : params);

Object.assign(process.env, configurationFor(ADDRESS));
const { default: appConfig } = await import('../app.config.js');
const file = findScript();
compile(file);
const script = readFileSync(file, 'utf8');
const standIn = await startStandIn();

/** What would have ended the app on a phone. */
const crashes = [];
process.on('uncaughtException', (error) => crashes.push(error.stack));

/** The app on a phone of its own, with Ann signed in and her last days on it if wanted. */
async function startApp(isSignedIn) {
  const engine = createEngine();
  const problems = [];
  engine.nativeLoggingHook = (message, level) => level > 2 && problems.push(message);
  const { animations, views } = addReactNative(engine);
  addExpo(engine, { appConfig, address: ADDRESS, server: standIn.url });
  engine.run(script);
  engine.ErrorUtils.setGlobalHandler((error) => crashes.push(error.stack));
  engine.getRegistry().runApplication('main', { rootTag: 1, initialProps: {}, fabric: true });
  const read = (name) => readExport(engine, script, name);
  if (isSignedIn) await read('doLogin')('ann@example.com', 'sample-password');
  const navigationRef = read('navigationRef');
  for (let tries = 0; !navigationRef.isReady(); tries++) {
    if (tries === 100) throw new Error(`The app shows no screen:\n${[...crashes, ...problems].join('\n')}`);
    await wait(100);
  }
  await wait(isSignedIn ? 8000 : 500); // the first pulls
  return { animations, navigationRef, problems, read, views };
}

async function settle(views) {
  await wait(100);
  for (let tries = 0; tries < 40 && Date.now() - views.changedAt < 200; tries++) await wait(50);
}

const faults = new Set();
let count = 0;

async function walk(isSignedIn, createParameters) {
  let app = await startApp(isSignedIn);
  const parameters = await createParameters(app.read);
  const ways = new Map();
  // A map takes in what is added while it is gone through. Opened navigators add their screens.
  const findWays = () => {
    for (const way of waysIn(app.navigationRef.getRootState())) {
      const name = way.at(-1);
      if (!ways.has(name) && !NEVER_SHOWN.includes(name)) ways.set(name, way);
    }
  };
  findWays();
  for (const [name, way] of ways) {
    const { animations, navigationRef, problems, views } = app;
    const [screen, ...inner] = way;
    problems.length = 0;
    navigationRef.navigate(screen, leadTo(inner, parameters[name]));
    await settle(views);

    const found = crashes.splice(0);
    const hasFailed = views.read().flatMap(textsIn).includes(FAILED);
    if (hasFailed) found.push(problems.join('\n'));
    else if (!focusedIn(navigationRef.getRootState()).includes(name)) found.push('Another screen is on view');
    for (const text of views.read().flatMap(looseTextsIn))
      found.push(`A text outside of a text view: ${text}`);
    found.push(...views.read().flatMap((view) => findHeldControls(view)));
    for (const animation of animations.sent.splice(0)) found.push(...findWrongUses(animation));
    const news = [...new Set(found)].filter((fault) => !faults.has(fault));
    console.log([`${news.length ? '✗' : '✓'} ${way.join(' › ')}`, ...news].join('\n  '));
    news.forEach((fault) => faults.add(fault));
    count++;
    if (hasFailed) app = await startApp(isSignedIn);
    else findWays();
  }
}

await walk(false, () => signedOutParameters);
await walk(true, createSampleParameters);
console.log(faults.size ? `${faults.size} faults` : `All ${count} screens open`);
process.exit(faults.size ? 1 : 0);
