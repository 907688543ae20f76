/*
 * Opens the review of yesterday, moves one section above another, steps a day back and returns,
 * then reads an insight to its end. The second test goes on from the page where the first one
 * ends, with the member still signed in. The order of sections is judged by where their headings
 * stand on the screen, and the reading of the insight by the requests that standIn has received.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';

import { dismissAlarms } from './dismissAlarms.mjs';
import { drag } from './drag.mjs';
import { openApp } from './openApp.mjs';
import { signIn } from './signIn.mjs';

const app = await openApp();
after(app.close);
const { page, errors, standIn } = app;

/**
 * Hidden screens can hold the same elements, so the last visible match is taken.
 */
const seen = (locator) => locator.locator('visible=true').last();
const title = (name) => seen(page.getByRole('heading', { name, exact: true }));
/**
 * A smaller number is higher on the screen, so "above" is tested with a plain less-than.
 */
const topOf = async (locator) => (await locator.boundingBox()).y;

test('a member looks back on yesterday and puts its sections into her own order', async () => {
  await dismissAlarms(page);
  // It points at the share button after twelve seconds, which a busy machine can need.
  const tip = page.getByText('Let others see your progress - tap to share!');
  await page.addLocatorHandler(tip, () => page.getByRole('button', { name: 'Close' }).last().click());
  await signIn(page);
  await page.getByRole('button', { name: 'Day Review for yesterday' }).click();
  await title('Energy').waitFor();
  assert.ok((await topOf(title('Glucose'))) < (await topOf(title('Energy'))));

  await page.getByTestId('dayReview.reorder.toggle').click();
  const row = await seen(page.getByText('Energy', { exact: true })).boundingBox();
  const [x, y] = [row.x + 10, row.y + 10];
  // The finger rests on the row for 400 ms, a hold rather than the start of a scroll, and then
  // moves it up by 100 pixels.
  await drag(page, { x, y }, { x, y: y - 100 }, { restMs: 400 });
  await page.getByTestId('dayReview.reorder.done').click();
  await title('Glucose').waitFor();
  assert.ok((await topOf(title('Energy'))) < (await topOf(title('Glucose'))));

  await seen(page.getByRole('button', { name: 'Previous day' })).click();
  await seen(page.getByTestId('dayReview.selectDate').getByText(/^\w{3}, \w{3} \d+$/)).waitFor();
  // The next test begins on the page this leads to.
  await seen(page.getByTestId('back')).click();
  await page.getByRole('button', { name: 'Day Review for yesterday' }).waitFor();
  assert.deepEqual(errors, []);
});

test('an insight is read page by page', async () => {
  await page
    .getByTestId(/^entryCard.insights.feed-/)
    .first()
    .click();
  const dismiss = page.getByTestId('insightContentViewer.dismissButton');
  const hint = page.getByText('Tap to go to the next page');
  // Works for a story of any length. Each round waits until either the hint or the dismiss button
  // shows, and turns the page while it is the hint. The wait is repeated after each turn, because
  // neither may be there for a moment.
  for (await hint.or(dismiss).waitFor(); await hint.isVisible(); await hint.or(dismiss).waitFor())
    await page.getByRole('button', { name: 'Next page' }).click({ position: { x: 100, y: 100 } });
  await dismiss.click();
  await page.getByTestId('todayHeader.date').waitFor();
  // Read after the insight has closed, so that the request for its dismissal can be among them.
  const told = standIn.requests.map(({ name }) => name);
  for (const mark of ['MarkModalOpened', 'MarkStoryCompleted', 'DismissInsightModal'])
    assert.ok(told.includes(mark), mark);
  assert.deepEqual(errors, []);
});
