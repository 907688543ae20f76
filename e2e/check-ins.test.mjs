/*
 * Ticks off one check-in, looks for it on the timeline and among the answers that standIn has
 * stored, and expects the tick to survive a reload.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';

import { dismissAlarms } from './dismissAlarms.mjs';
import { openApp } from './openApp.mjs';
import { signIn } from './signIn.mjs';

const app = await openApp();
after(app.close);
const { page, standIn, errors } = app;

const psylliumHusk = page.getByRole('checkbox', { name: 'Take your psyllium husk' });
/**
 * Collects the ids of answered check-ins from the stored diaries. A missing answer becomes an
 * empty list, which flatMap drops, so it leaves no gap in the result.
 */
const answers = () =>
  Object.values(standIn.world.written.diaries).flatMap(({ checkInAnswers }) =>
    Object.values(checkInAnswers).flatMap((answer) => answer?.checkIn.id ?? []),
  );

test('a check-in is ticked off with one touch, stays so, and stands on the timeline', async () => {
  await signIn(page);
  await dismissAlarms(page);
  await psylliumHusk.click();
  await page.getByRole('checkbox', { name: 'Take your psyllium husk', checked: true }).waitFor();
  await page.getByText('Supplement Check-in').first().waitFor();
  assert.deepEqual(answers(), ['psyllium-husk']);

  await page.reload();
  // The list closes by itself some seconds after a tick.
  const closed = page.getByRole('button', { name: /^Check-ins? available/ });
  // The list can be open or already closed by now. Whichever shows first decides whether it has to
  // be opened.
  await closed.or(psylliumHusk).first().waitFor();
  if (await closed.isVisible()) await closed.click();
  await page.getByRole('checkbox', { name: 'Take your psyllium husk', checked: true }).waitFor();
  assert.deepEqual(errors, []);
});
