// Moves Ann's glucose chart, the cards below it and the page with fingers in the built app, and prints how smoothly
// they follow, beside a page at rest. A busy machine slows all of them.
import { openApp } from '../e2e/openApp.mjs';
import { signIn } from '../e2e/signIn.mjs';
import { buildApp } from './buildApp.mjs';

const SECONDS = 10;

buildApp();
const app = await openApp();
const { page } = app;
await signIn(page);
await page.getByTestId('Now-screen').waitFor();
await page.addInitScript(() => {
  globalThis.renders = 0;
  // React tells its developer tools of each render, also in a built app.
  globalThis.__REACT_DEVTOOLS_GLOBAL_HOOK__ = {
    supportsFiber: true,
    inject: () => 1,
    onCommitFiberRoot: () => globalThis.renders++,
    onCommitFiberUnmount() {},
  };
});
await page.reload();
const unit = page.getByText('mg/dL', { exact: true }).last();
await unit.waitFor();
await page.waitForTimeout(5000); // the first pulls have come
const chartY = (await unit.boundingBox()).y + 110;

const client = await page.context().newCDPSession(page);
const touch = (type, ...places) =>
  client.send('Input.dispatchTouchEvent', {
    type,
    touchPoints: places.map(([x, y], id) => ({ x, y, id })),
  });

/** Measures the page while the fingers go from place to place, and lifts them between. */
async function measure(name, strokes) {
  await page.evaluate(() => {
    const counts = { frames: [], lines: 0, renders: globalThis.renders, isOver: false };
    globalThis.counts = counts;
    const isLine = (node) => node instanceof Element && !!node.querySelector('[data-testid="data-line"]');
    counts.observer = new MutationObserver((changes) => {
      if (changes.some(({ addedNodes }) => [...addedNodes].some(isLine))) counts.lines++;
    });
    counts.observer.observe(document.body, { childList: true, subtree: true });
    const frame = (time) => {
      counts.frames.push(time);
      if (!counts.isOver) requestAnimationFrame(frame);
    };
    requestAnimationFrame(frame);
  });
  const end = Date.now() + SECONDS * 1000;
  let count = 0;
  while (Date.now() < end) {
    const [from, to] = strokes[count++ % strokes.length];
    const steps = 30;
    await touch('touchStart', ...from);
    for (let step = 1; step <= steps; step++) {
      const between = (start, end) => start + ((end - start) * step) / steps;
      await touch(
        'touchMove',
        ...from.map(([x, y], finger) => [between(x, to[finger][0]), between(y, to[finger][1])]),
      );
    }
    await touch('touchEnd');
    await page.waitForTimeout(100);
  }
  const result = await page.evaluate(() => {
    const { frames, lines, observer, renders } = globalThis.counts;
    globalThis.counts.isOver = true;
    observer.disconnect();
    const lengths = frames.slice(1).map((time, index) => time - frames[index]);
    return {
      'frames a second': Math.round((lengths.length * 1000) / (frames.at(-1) - frames[0])),
      'longest frame, ms': Math.round(Math.max(...lengths)),
      renders: globalThis.renders - renders,
      'lines drawn': lines,
    };
  });
  console.log(name, { strokes: count, ...result });
}

/** One stroke there and one back, of fingers that start and end at these places. */
const thereAndBack = (from, to) => [
  [from, to],
  [to, from],
];
const onChart = (...xs) => xs.map((x) => [x, chartY]);

await measure('Resting', thereAndBack([[5, 5]], [[5, 5]]));
await page.getByTestId('GlucoseChartVisibleDurationPicker.6-hours').click();
await page.waitForTimeout(500);
await measure('Moving the chart', thereAndBack(onChart(100), onChart(330)));
await measure('Pinching the chart', thereAndBack(onChart(120, 300), onChart(190, 230)));
const card = page.getByTestId(/^timelineZone/).first();
await card.evaluate((element) => element.scrollIntoView({ block: 'center' }));
await page.waitForTimeout(500);
const { y, height } = await card.boundingBox();
const cardY = y + height / 2;
await measure('Swiping the cards', thereAndBack([[100, cardY]], [[330, cardY]]));
await measure('Scrolling the page', thereAndBack([[200, 750]], [[200, 250]]));
await app.close();
