// Sends the sheet that adds items to a meal down and up again in the built app. Prints how soon it sets out, and how
// smoothly it moves beside a page at rest. A busy machine slows both.
import { openApp } from '../e2e/openApp.mjs';
import { signIn } from '../e2e/signIn.mjs';
import { buildApp } from './buildApp.mjs';

const TIMES = 5;
const WATCHED_MS = 1000;

buildApp();
const app = await openApp();
const { page } = app;
await signIn(page);
await page.getByTestId('Now-screen').waitFor();
await page.goto('/log/customFoods');
await page.getByTestId('FoodItem').first().waitFor();
await page.waitForTimeout(3000); // the screen behind it has been read

/** Presses the control, if one is named, and follows the modes at the foot of the sheet frame by frame. */
const watch = (control) =>
  page.evaluate(
    ([id, duration]) =>
      new Promise((resolve) => {
        const find = (name) => document.querySelector(`[data-testid="${name}"]`);
        const modes = find('LoggingInputModeSelector.search');
        const frames = [];
        const start = performance.now();
        const follow = () => {
          const time = performance.now() - start;
          frames.push({ time, top: modes.getBoundingClientRect().top });
          if (time < duration) requestAnimationFrame(follow);
          else resolve(frames);
        };
        requestAnimationFrame(follow);
        if (!id) return;
        const { left, top, width, height } = find(id).getBoundingClientRect();
        const finger = {
          bubbles: true,
          clientX: left + width / 2,
          clientY: top + height / 2,
          isPrimary: true,
        };
        for (const type of ['pointerdown', 'pointerup'])
          find(id).dispatchEvent(new PointerEvent(type, finger));
        find(id).click();
      }),
    [control, WATCHED_MS],
  );

const longest = (frames) =>
  Math.round(Math.max(...frames.slice(1).map(({ time }, index) => time - frames[index].time)));

console.log('At rest', { 'longest frame, ms': longest(await watch()) });
for (let time = 1; time <= TIMES; time++) {
  for (const [name, control] of [
    ['Down', 'LogReview.ItemCount'],
    ['Up', 'LoggingAddItemsModeSelector.AddAdditionalItemsButton'],
  ]) {
    const frames = await watch(control);
    const isMoving = ({ top }, index) => index > 0 && top !== frames[index - 1].top;
    const moving = frames.filter(isMoving);
    console.log(name, {
      'sets out after, ms': Math.round(moving[0].time),
      'arrives after, ms': Math.round(moving.at(-1).time),
      'longest frame, ms': longest(moving),
    });
  }
}
await app.close();
