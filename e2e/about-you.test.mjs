/*
 * Walks a new member through the questions of one set-up task, from the task list to the review,
 * changes one answer there and expects the next task to be offered. The steps share one page and
 * have to run in order, since each press counts on the screen that the step before it opened.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';

import { openApp } from './openApp.mjs';
import { signIn } from './signIn.mjs';

const app = await openApp();
after(app.close);
const { errors, page } = app;

/**
 * An id can be in the page more than once, and Playwright refuses to click when several elements
 * match, so the last one is taken.
 */
const press = (id) => page.getByTestId(id).last().click();
const goOn = () => press('onboardingV2Navigation.nextButton');
const asked = (text) => page.getByText(text, { exact: true }).last().waitFor();
const choose = (answer) => press(`healthProfileOption.${answer}`);

test('a new member tells about herself, changes an answer in the review, and the task is done', async () => {
  await signIn(page, 'ben@example.com');
  await page.getByText('My Setup Tasks').click();
  await page.getByText('Tell us about you', { exact: true }).last().click();
  await page.getByRole('button', { name: 'Start' }).click();
  await press('onboardingOptions.[Female]');
  await goOn();
  await asked('What is your height?');
  await goOn();
  await asked('How much do you currently weigh?');
  await goOn();
  await asked('What is your ideal weight?');
  await press('onboardingV2Navigation.skipButton');
  await press('activityLevel.very_active');
  await press('onboarding.activityLevel.next');
  await choose('energy');
  await goOn();
  // One name, an empty entry and the same name again. The review is matched exactly, so it has to
  // show the name once.
  await page.getByLabel('Medications').fill('Metformin, , Metformin');
  await goOn();
  for (const answer of ['7-8', '4-6', '0', 'none', 'no']) {
    await choose(answer);
    await goOn();
  }
  await asked('Current diet approach');
  await goOn();

  await asked('Medications: Metformin');
  await asked('Not set'); // the ideal weight
  await page.getByText('Movement', { exact: true }).click();
  await choose('5-6');
  // From here the button leads back to the review, not on to the question after this one.
  await goOn();
  await page.getByLabel('Movement: 5 to 6 days').waitFor();
  await goOn();
  // The next open task is offered at once.
  await page.getByText(/^Step 3 of/).waitFor();
  assert.deepEqual(errors, []);
});
