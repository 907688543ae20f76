/*
 * Takes a new member through the first questions and the recommended habits, with one step back on
 * the way, and then compares the stored diary with what was chosen. Sex is the one answer she
 * picks herself; height and weight are accepted as the screens offer them.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';

import { openApp } from './openApp.mjs';
import { signIn } from './signIn.mjs';

const app = await openApp();
after(app.close);
const { errors, page, standIn } = app;

test('a new member answers the first questions, goes a step back, and takes the recommended habits', async () => {
  const press = (name) =>
    page.getByRole('button', { name, exact: true }).filter({ visible: true }).last().click();
  await signIn(page, 'eli@example.com');
  await press("Let's get started");
  await page.getByText('Answer a few questions').waitFor();
  await press('Next');
  await page.getByRole('radio', { name: 'Intersex' }).click();
  await press('Next');
  await page.getByText('What is your height?').waitFor();
  await page.keyboard.press('Escape'); // the phone's way back
  await page.getByText('What is your biological sex?').filter({ visible: true }).waitFor();
  // The answer is not picked again, so going on shows that the step back has kept it.
  await press('Next');
  await page.getByText('What is your height?').filter({ visible: true }).last().waitFor();
  await press('Next');
  await page.getByText('currently weigh?').waitFor();
  await press('Next');
  await page.getByText('Set up Habit Loops').waitFor();
  await press('Next');
  await press('Use Recommended Habits');
  await page.getByText('3 of 3 habits selected').waitFor();
  await press('Continue');
  // The checks below read what is stored without waiting, so the screen has to be gone first.
  await page.getByText('3 of 3 habits selected').waitFor({ state: 'hidden' });

  // Finds the diary by its height. If none was saved, the next line fails.
  const [diary] = Object.values(standIn.world.written.diaries).filter(({ height }) => height);
  assert.equal(diary.demographics.sex, 'intersex');
  assert.equal(diary.height.value, 67);
  assert.deepEqual(Object.values(diary.weights), [150]);
  // The order counts as well: priorities run from 1 in the order in which the habits are stored.
  assert.deepEqual(
    diary.habits.map(({ metricType, priority }) => [metricType, priority]),
    [
      ['total_protein', 1],
      ['total_fiber', 2],
      ['step_count', 3],
    ],
  );
  assert.deepEqual(errors, []);
});
