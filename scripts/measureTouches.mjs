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
/** By then My Data is drawn behind Today. How long that blocks the page is measured with the start. */
const SETTLED_MS = 8000;

buildApp();
const { page } = await openApp();
await signIn(page);
await dismissAlarms(page);
await page.getByTestId('Now-screen').waitFor();
await page.waitForTimeout(10_000); // the first pulls have come
const client = await page.context().newCDPSession(page);

/** Follows the next touch until the first change is drawn, or until the first frame when none is expected. */
const followTouch = ([event, changes, longest]) => {
  globalThis.sign = new Promise((resolve) => {
    const begin = ({ timeStamp }) => {
      let hasChanged = !changes;
      let isDrawn = false;
      // An animation's first step can be too small to be seen.
      const round = (style) => style?.replaceAll(/\d+\.\d+/g, (number) => Math.round(number * 100) / 100);
      const isVisible = ({ attributeName, oldValue, target }) =>
        attributeName !== 'style' || round(oldValue) !== round(target.getAttribute('style'));
      const changeObserver = new MutationObserver((changed) => (hasChanged ||= changed.some(isVisible)));
      changeObserver.observe(document.body, {
        attributeFilter: ['class', 'style'],
        attributeOldValue: true,
        childList: true,
        subtree: true,
      });
      // Browsers tell of sizes last before they draw, so this one is changed in each frame.
      const probe = document.documentElement.appendChild(document.createElement('i'));
      probe.style.cssText = 'position: fixed; contain: strict; visibility: hidden';
      const drawObserver = new ResizeObserver(() => (isDrawn = hasChanged));
      drawObserver.observe(probe);
      let frames = 0;
      const frame = () => {
        const time = performance.now() - timeStamp;
        // The next frame begins once that one is drawn. A task would wait for all that the touch has started.
        if (!isDrawn && time < longest) {
          probe.style.width = `${(frames++ % 2) + 1}px`;
          return requestAnimationFrame(frame);
        }
        changeObserver.disconnect();
        drawObserver.disconnect();
        probe.remove();
        resolve(time);
      };
      requestAnimationFrame(frame);
    };
    addEventListener(event, begin, { capture: true, once: true });
  });
};

async function measure({ find, changes = true, event = 'pointerdown' }) {
  await page.goto('/');
  await page.getByTestId('Now-screen').waitFor();
  await page.waitForTimeout(SETTLED_MS);
  const target = await find();
  const { x, y, width, height } = await target.boundingBox();
  await client.send('Emulation.setCPUThrottlingRate', { rate: SLOWED });
  await page.evaluate(followTouch, [event, changes, LONGEST_WAIT_MS]);
  const touchPoints = [{ x: x + width / 2, y: y + height / 2 }];
  await client.send('Input.dispatchTouchEvent', { type: 'touchStart', touchPoints });
  await page.waitForTimeout(HELD_MS);
  await client.send('Input.dispatchTouchEvent', { type: 'touchEnd', touchPoints: [] });
  const time = await page.evaluate(() => globalThis.sign);
  await client.send('Emulation.setCPUThrottlingRate', { rate: 1 });
  return time;
}

const touches = [
  { name: 'nothing', find: () => page.getByText('mg/dL', { exact: true }).last(), changes: false },
  { name: '(+)', find: () => page.getByTestId('Logging-tab') },
  {
    name: 'the search for a food',
    async find() {
      await page.getByTestId('Logging-tab').click();
      await page.waitForTimeout(1000);
      return page.getByTestId(/searchButton/);
    },
  },
  // A finger on a day may also scroll the strip, so that the day only answers when it is let go.
  { name: 'yesterday', find: () => page.getByTestId('calendar.day').nth(1), event: 'pointerup' },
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
  for (const touch of touches) touch.times.push(await measure(touch));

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
