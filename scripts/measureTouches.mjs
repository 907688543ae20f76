// Touches the built app on a slow phone, which a slowed processor plays. Prints how soon the page shows a first sign, and
// how often that holds the time of a touch that does nothing.
import { dismissAlarms } from '../e2e/dismissAlarms.mjs';
import { openApp } from '../e2e/openApp.mjs';
import { signIn } from '../e2e/signIn.mjs';
import { buildApp } from './buildApp.mjs';

const SLOWED = 6;
const ROUNDS = 5;
const GOAL_MS = 100;
const HELD_MS = 80;
const LONGEST_WAIT_MS = 2000;

buildApp();
const { page } = await openApp();
await signIn(page);
await dismissAlarms(page);
await page.getByTestId('Now-screen').waitFor();
await page.waitForTimeout(10_000); // the first pulls have come
const client = await page.context().newCDPSession(page);

/** Follows the next touch until the frame with the first change is drawn, or the first frame when none is expected. */
const followTouch = ([changes, longest]) => {
  globalThis.sign = new Promise((resolve) => {
    const begin = ({ timeStamp }) => {
      let hasChanged = !changes;
      const observer = new MutationObserver(() => (hasChanged = true));
      observer.observe(document.body, {
        attributeFilter: ['class', 'style'],
        childList: true,
        subtree: true,
      });
      const frame = () => {
        const isLate = performance.now() - timeStamp > longest;
        if (!hasChanged && !isLate) return requestAnimationFrame(frame);
        observer.disconnect();
        // Once the frame's own work is done, but before what the app still has to do.
        const tell = () => resolve(performance.now() - timeStamp);
        void scheduler.postTask(tell, { priority: 'user-blocking' });
      };
      requestAnimationFrame(frame);
    };
    addEventListener('pointerdown', begin, { capture: true, once: true });
  });
};

async function measure(find, changes = true) {
  await page.goto('/');
  await page.getByTestId('Now-screen').waitFor();
  await page.waitForTimeout(4000);
  const target = await find();
  const { x, y, width, height } = await target.boundingBox();
  await client.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
  await page.evaluate(followTouch, [changes, LONGEST_WAIT_MS]);
  const touchPoints = [{ x: x + width / 2, y: y + height / 2 }];
  await client.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints });
  await page.waitForTimeout(HELD_MS);
  await client.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  const time = await page.evaluate(() => globalThis.sign);
  await client.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  return time;
}

const touches = [
  { name: 'nothing', find: () => page.getByText('mg/dL').last(), changes: false },
  { name: '(+)', find: () => page.getByTestId('Logging-tab') },
  {
    name: 'the search for a food',
    async find() {
      await page.getByTestId('Logging-tab').click();
      await page.waitForTimeout(1000);
      return page.getByTestId(/searchButton/);
    },
  },
  { name: 'yesterday', find: () => page.getByTestId('calendar.day').nth(1) },
  { name: 'My Data', find: () => page.getByTestId('Trends-tab') },
  { name: 'More', find: () => page.getByTestId('More-tab') },
  {
    name: 'a check-in',
    async find() {
      const closed = page.getByRole('button', { name: /^Check-ins? available/ });
      if (await closed.isVisible()) await closed.click();
      await page.waitForTimeout(1000);
      return page.getByRole('checkbox', { name: 'Take your psyllium husk' });
    },
  },
].map((one) => ({ ...one, times: [] }));
// In turns, so that a busy moment of the machine meets all.
for (let round = 0; round < ROUNDS; round++)
  for (const { changes, find, times } of touches) times.push(await measure(find, changes));

const median = (times) => times.toSorted((one, other) => one - other)[times.length >> 1];
const [nothing] = touches.map(({ times }) => median(times));
for (const { name, times } of touches) {
  const time = median(times);
  const ratio = (time / nothing).toFixed(1);
  console.log(
    `${name}: first sign after ${Math.round(time)} ms, at most ${GOAL_MS}; ${ratio} times a touch of nothing`,
  );
}
process.exit();
