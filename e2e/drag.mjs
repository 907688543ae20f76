const STEPS = 10;

/**
 * Draws a finger from one place to another. It can rest before it sets off, take its time, and rest again before it
 * is lifted, so that it throws nothing.
 */
export async function drag(page, from, to, { restMs = 0, stepMs = 0, holdMs = 0 } = {}) {
  const client = await page.context().newCDPSession(page);
  const touch = (type, ...touchPoints) => client.send('Input.dispatchTouchEvent', { type, touchPoints });
  await touch('touchStart', from);
  await page.waitForTimeout(restMs);
  for (let step = 1; step <= STEPS; step++) {
    const way = step / STEPS;
    await touch('touchMove', { x: from.x + (to.x - from.x) * way, y: from.y + (to.y - from.y) * way });
    if (stepMs) await page.waitForTimeout(stepMs);
  }
  await page.waitForTimeout(holdMs);
  await touch('touchEnd');
}
