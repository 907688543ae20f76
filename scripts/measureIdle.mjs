// Prints what the built app does by itself: its requests at a sign-in, a start, a return and in five minutes of rest, its
// longest block in the minute after a start on a slowed processor, and the work of its main thread at rest.
import { openApp } from '../e2e/openApp.mjs';
import { signIn } from '../e2e/signIn.mjs';
import { buildApp } from './buildApp.mjs';

const MINUTE_MS = 60_000;
const SLOWED = 6;
const SOON_S = 2;
const MOST_OF_START = 0.5;
const MOST_BLOCKED_MS = 200;
const MOST_BUSY_PERCENT = 2;
/** Browsers tell of no block below this. */
const LEAST_BLOCK_MS = 50;

buildApp();
const { page, standIn } = await openApp();
const client = await page.context().newCDPSession(page);
// The protocol reports network events and metrics only once their domains are enabled, so this
// precedes the first measurement.
await client.send('Network.enable');
await client.send('Performance.enable');
let bytes = 0;
client.on('Network.loadingFinished', ({ encodedDataLength }) => (bytes += encodedDataLength));
let questions = [];
// Keeps the whole body as the text, so two questions are the same only if their variables are too.
client.on('Network.requestWillBeSent', ({ request, timestamp }) => {
  if (request.postData && request.url.endsWith('/graphql'))
    questions.push({ text: request.postData, time: timestamp });
});

/** The operations that the app has sent again, with the same variables, within two seconds. */
const findRepeated = () =>
  questions
    .filter(({ text, time }, index) =>
      questions.slice(0, index).some((earlier) => earlier.text === text && time - earlier.time < SOON_S),
    )
    .map(({ text }) => JSON.parse(text).operationName);

/**
 * Clears the counters, acts, and waits so that late requests count as well. The ratio is questions
 * to distinct questions: 6 with 4 distinct give 1.50. Returns the number of requests, which the
 * rest is later compared with.
 */
async function countRequests(name, act, waitMs) {
  const before = standIn.requests.length;
  bytes = 0;
  questions = [];
  await act();
  await page.waitForTimeout(waitMs);
  const count = standIn.requests.length - before;
  const ratio = (questions.length / new Set(questions.map(({ text }) => text)).size).toFixed(2);
  const repeated = findRepeated().join(', ') || 'none';
  console.log(`${name}: ${count} requests, ${Math.round(bytes / 1024)} KB; each question ${ratio} times`);
  console.log(`  Asked twice within ${SOON_S} seconds, at most none: ${repeated}`);
  return count;
}

const open = async () => {
  await page.goto('/');
  await page.getByTestId('Now-screen').waitFor();
};
/**
 * Shadows the browser's own value on the document and fires the event by hand. It has to be
 * configurable, since it is defined a second time for the return.
 */
const setVisibility = (state) =>
  page.evaluate((value) => {
    Object.defineProperty(document, 'visibilityState', { configurable: true, value });
    document.dispatchEvent(new Event('visibilitychange'));
  }, state);

await countRequests('A sign-in', () => signIn(page), 20_000);
// Unloads the app, so that `open` is a full start, now with the session of the sign-in.
await page.goto('about:blank');
const ofStart = await countRequests('A start', open, 20_000);
await setVisibility('hidden');
await page.waitForTimeout(1000);
await countRequests('A return', () => setVisibility('visible'), 20_000);

/**
 * Turns the list of metrics into an object by name. The values used here are running totals, so
 * only the difference of two readings tells something.
 */
const readWork = async () => {
  const { metrics } = await client.send('Performance.getMetrics');
  return Object.fromEntries(metrics.map(({ name, value }) => [name, value]));
};
const before = await readWork();
const asked = standIn.requests.length;
bytes = 0;
await page.waitForTimeout(5 * MINUTE_MS);
const after = await readWork();
const ofRest = standIn.requests.length - asked;
const share = (ofRest / ofStart).toFixed(2);
console.log(
  `Five minutes of rest: ${ofRest} requests, ${Math.round(bytes / 1024)} KB; ${share} times a start, at most ${MOST_OF_START}`,
);
/**
 * Both are in seconds: 3 seconds of tasks within 300 make 1.0 %.
 */
const busy = (100 * (after.TaskDuration - before.TaskDuration)) / (after.Timestamp - before.Timestamp);
console.log(`The main thread at rest: ${busy.toFixed(1)} % of the time, at most ${MOST_BUSY_PERCENT} %`);

// Takes effect in documents loaded from now on, so the app must be opened anew before blocks are
// recorded.
await page.addInitScript(() => {
  globalThis.longestBlock = 0;
  new PerformanceObserver((list) => {
    for (const { duration } of list.getEntries())
      globalThis.longestBlock = Math.max(globalThis.longestBlock, duration);
  }).observe({ type: 'longtask' });
});
await page.goto('about:blank');
const watchMinute = async () => {
  await open();
  // Forgets the blocks up to the first screen, so that only the minute after it counts.
  await page.evaluate(() => (globalThis.longestBlock = 0));
  await page.waitForTimeout(MINUTE_MS);
  // Without any long task the result is 50 rather than 0, which also keeps the ratio below from
  // dividing by zero.
  return Math.max(LEAST_BLOCK_MS, await page.evaluate(() => globalThis.longestBlock));
};
/**
 * Measured before the processor is slowed, as the throttling stays on for the page: 150 ms slowed
 * against 50 here prints 3.0 times.
 */
const usual = await watchMinute();
await client.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
await page.goto('about:blank');
const slowed = await watchMinute();
console.log(
  `The longest block in the minute after a start on a slowed processor: ${Math.round(slowed)} ms, at most ${MOST_BLOCKED_MS}; ${(slowed / usual).toFixed(1)} times that on a fast one`,
);
process.exit();
