// Prints how long a signed-in member waits for Today and its scores while the backend keeps silent, and for the glucose
// line: below an open list of check-ins, which hides it at first, and with that list closed. Beside it stand two empty
// pages: one in Today's place in this app, one of React Native with nothing else.
import { openApp } from '../e2e/openApp.mjs';
import { signIn } from '../e2e/signIn.mjs';
import { buildApp } from './buildApp.mjs';

const RUNS = 10;
const WARM_UPS = 3;

const SCORE = '[aria-label*=", score "]';
const LINE = '[data-testid="data-line"]';
const CHECK_INS = 'tidera\\@persistedState:check-ins-list-widget-v2-expanded';

const ARRIVED = 'Arrived after ';

/** Runs in the page before anything else, and tells when everything that is waited for stands there. */
function watchFor(arrived) {
  const hasArrived = (selector) => {
    const element = document.querySelector(selector);
    return element instanceof SVGElement || element?.innerText.trim();
  };
  const look = () => {
    if (window.name && window.name.split('|').every(hasArrived)) console.debug(arrived + performance.now());
    else requestAnimationFrame(look);
  };
  look();
}

buildApp();
buildApp({ folder: 'dist/empty-today', settings: { EMPTY_TODAY: '1' } });
buildApp({ folder: 'dist/empty', project: 'scripts/empty-page' });
const { page, server, standIn } = await openApp();
await signIn(page);
await page.locator(LINE).first().waitFor();
await page.waitForTimeout(5000); // for the first full sync, and for the delayed saves of the caches
standIn.fail({ on: '*', delayMs: 600_000, times: Infinity });
await page.addInitScript(watchFor, ARRIVED);

async function open({ areCheckInsOpen = true, folder, selectors }) {
  await page.evaluate(([key, value]) => localStorage.setItem(key, value), [CHECK_INS, areCheckInsOpen]);
  await page.goto('about:blank'); // a page that is only reloaded waits for its own old database
  await page.evaluate((name) => (window.name = name), selectors.join('|'));
  await page.waitForTimeout(500);
  server.folder = folder;
  // The page tells by itself: a question before it stands would hold it up.
  const arrival = page.waitForEvent('console', (message) => message.text().startsWith(ARRIVED));
  await page.goto('/');
  return Number((await arrival).text().slice(ARRIVED.length));
}

/** The browser keeps a page's compiled script only once it has run a few times; a phone's app brings it along. */
async function measure(one) {
  for (let run = 0; run < WARM_UPS; run++) await open(one);
  return open(one);
}

const builds = [
  {
    name: 'an empty page in the place of Today',
    folder: 'dist/empty-today',
    selectors: ['[data-testid="empty"]'],
    times: [],
  },
  { name: 'Today', folder: 'dist/web', selectors: [SCORE], times: [] },
  { name: 'its line, below check-ins', folder: 'dist/web', selectors: [SCORE, LINE], times: [] },
  {
    name: 'Today with its line in sight',
    folder: 'dist/web',
    selectors: [SCORE, LINE],
    areCheckInsOpen: false,
    times: [],
  },
  { name: 'an empty page without an app', folder: 'dist/empty', selectors: ['#root'], times: [] },
];
// In turns, so that a busy moment of the machine meets all.
for (let run = 0; run < RUNS; run++) for (const one of builds) one.times.push(await measure(one));

const median = (times) => times.toSorted((one, other) => one - other)[Math.floor(times.length / 2)];
const [empty] = builds.map(({ times }) => median(times));
for (const { name, times } of builds) {
  const time = median(times);
  console.log(`${name}: ${Math.round(time)} ms, ${(time / empty).toFixed(2)} times the empty page`);
}
process.exit(); // the stand-in still holds its replies back
