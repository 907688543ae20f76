import assert from 'node:assert/strict';
import { after, test } from 'node:test';

import { openApp } from './openApp.mjs';
import { signIn } from './signIn.mjs';

const app = await openApp();
after(app.close);
const { page, standIn, errors } = app;

/**
 * When several buttons share the name, the last in document order is tapped.
 */
const press = (name) => page.getByRole('button', { name, exact: true }).last().click();

test('a member answers for her dose on Today, and her program knows it', async () => {
  await signIn(page, 'cleo@example.com');
  await page.getByRole('button', { name: /^Take your GLP-1 medication/ }).click();
  await page.getByRole('radio', { name: 'Taken' }).click();
  await page.getByRole('checkbox', { name: 'Nausea' }).click();
  await press('Next');
  await press('Skip');
  await page.getByText('Week 7 of your GLP-1 program').waitFor();
  await page.getByText('6 of 7 weeks').waitFor();
  await press('Done');

  await press('My Program');
  await page.getByText('Dose completed').waitFor();
  await page.getByLabel(/^Doses, 4 doses streak\./).waitFor();
  await press('View symptom history');
  await page.getByLabel(/^Today, .* Nausea\.$/).waitFor();
  // Diaries without check-in answers are passed over. The first that remains must hold exactly
  // two, both with the numeric answer 1.
  const [diary] = Object.values(standIn.world.written.diaries).filter(
    ({ checkInAnswers }) => Object.keys(checkInAnswers).length,
  );
  assert.deepEqual(
    Object.values(diary.checkInAnswers).map(({ numericAnswer }) => numericAnswer),
    [1, 1],
  );
  assert.deepEqual(errors, []);
});
