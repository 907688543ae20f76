// Runs the script of the Android app on a pretended phone: Hermes' share of the language, native code that does
// nothing, a real database and the stand-in. It signs Ann in, opens one screen after the other, and tells which end
// the app, as they would on a phone. Animations are not run; `npm run lint` checks what they call.
import { readdirSync, readFileSync, rmSync } from 'node:fs';
import { setTimeout as wait } from 'node:timers/promises';

import { configurationFor } from '../stand-in/configuration.cjs';
import { startStandIn } from '../stand-in/startStandIn.ts';
import { ADDRESS, buildApp } from './buildApp.mjs';
import { addExpo } from './pretend-phone/addExpo.mjs';
import { addReactNative } from './pretend-phone/addReactNative.mjs';
import { createEngine } from './pretend-phone/createEngine.mjs';

const FOLDER = 'dist/pretended-phone';
const FAILED = 'Oops... Looks like something went wrong.';

const inTab = (tab) => (screen, params) => ['MainTabs', { screen: tab, params: { screen, params } }];
const [today, myData, more] = ['NowTab', 'TrendsTab', 'MoreTab'].map(inTab);
const inMore = (stack) => (screen) => more(stack, { screen });
const inFlow = (screen) => ['ProgramFlowModal', { screen }];
const date = new Date(Date.now() - 24 * 3_600_000).toISOString().slice(0, 10);

const SCREENS = [
  today('NowRoot'),
  today('DayReview', { date }),
  today('DailyFoodLogs', { date }),
  today('WaterDetails', { date }),
  today('TrendDetails', { metric: 'GLUCOSE_AVG' }),
  ...['ActivityCatalogue', 'GoalDashboard', 'IgnoreGlucose', 'PastChallenges', 'ProgramDetails'].map((name) =>
    today(name),
  ),
  ...['TrendsHome', 'MyNutritionBreakdown', 'LabResultsSummary', 'HealthScoresDetail', 'BiomarkersList'].map(
    (name) => myData(name),
  ),
  ...['MoreHome', 'DietitianHome', 'SensorModule', 'VideoGuideResources'].map((name) => more(name)),
  ...['library', 'library/search', 'library/bookmarks', 'library/all-categories'].map(inMore('LibraryTab')),
  ...['SettingsRoot', 'AiAssistants', 'NotificationSettings', 'Personalization', 'settings/about'].map(
    inMore('Settings'),
  ),
  ...['ProgramSettings', 'ProgramSelection', 'ProgramReview', 'CheckInsConfiguration'].map(inFlow),
  ['LoggingWithMacros', { mode: 'search' }],
  ['LoggingWithMacros', { mode: 'photo', isQuickLog: true }],
  ['LoggingNonFood', { type: 'EXERCISE' }],
  ['LoggingWater'],
  ['HabitSelection'],
  ['OnboardingTasksV2'],
  ['StabilityScoreOnboarding', { debugMode: true }],
  ['library/story-show', { slug: 'eat-carbs-last' }],
];

function buildScript() {
  rmSync(FOLDER, { force: true, recursive: true });
  buildApp({ args: ['--no-bytecode', '--no-minify'], folder: FOLDER, platform: 'android' });
  const scripts = `${FOLDER}/_expo/static/js/android`;
  return readFileSync(`${scripts}/${readdirSync(scripts)[0]}`, 'utf8');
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

Object.assign(process.env, configurationFor(ADDRESS));
const { default: appConfig } = await import('../app.config.js');
const script = buildScript();
const standIn = await startStandIn();

/** The app with Ann signed in and her last days on the phone. */
async function startApp() {
  const engine = createEngine();
  const problems = [];
  engine.nativeLoggingHook = (message, level) => level > 2 && problems.push(message);
  const readViews = addReactNative(engine);
  addExpo(engine, { appConfig, address: ADDRESS, server: standIn.url });
  engine.run(script);
  engine.ErrorUtils.setGlobalHandler((error) => problems.push(error.stack));
  engine.getRegistry().runApplication('main', { rootTag: 1, initialProps: {}, fabric: true });
  await readExport(engine, script, 'doLogin')('ann@example.com', 'sample-password');
  const navigationRef = readExport(engine, script, 'navigationRef');
  for (let tries = 0; !navigationRef.isReady(); tries++) {
    if (tries === 100) throw new Error(`The app shows no screen:\n${problems.join('\n')}`);
    await wait(100);
  }
  await wait(8000); // the first pulls
  return { navigationRef, problems, readViews };
}

let faults = 0;
let app = await startApp();
for (const [name, params] of SCREENS) {
  app.problems.length = 0;
  app.navigationRef.navigate(name, params);
  await wait(1000);
  const views = app.readViews();
  const hasFailed = views.flatMap(textsIn).includes(FAILED);
  const loose = views.flatMap(looseTextsIn);
  const screen = app.navigationRef.getCurrentRoute()?.name ?? JSON.stringify([name, params]);
  console.log(hasFailed || loose.length ? '✗' : '✓', screen);
  if (loose.length) console.log('  Texts outside of a text view:', loose);
  if (hasFailed) console.log(`  ${app.problems[0]}`);
  if (hasFailed || loose.length) faults++;
  if (hasFailed) app = await startApp();
  else if (app.navigationRef.canGoBack()) app.navigationRef.goBack();
}
console.log(faults ? `${faults} screens fail` : 'All of them open');
process.exit(faults ? 1 : 0);
