/*
 * Talks to the assistant on one page, through the consent, a broken answer, failed requests and
 * the way back from a meal. The tests build on each other and have to run in this order: the first
 * signs in and agrees, and the second goes on in the chat that the first left open. The standIn
 * object makes requests fail and lists the ones it received, so the tests can tell a question that
 * was sent from one that merely shows on the screen.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';

import { dismissAlarms } from './dismissAlarms.mjs';
import { openApp } from './openApp.mjs';
import { signIn } from './signIn.mjs';
import { until } from './until.mjs';

const app = await openApp();
after(app.close);
const { page, standIn, errors } = app;

const button = (name) => page.getByRole('button', { name, exact: true });

test('a question waits for the consent', async () => {
  await signIn(page);
  await dismissAlarms(page);
  await button('Ask Quorvi').click();
  await button('More options').click();
  await page.getByText('View Quorvi Guide').click();
  await page.getByText(/coffee per day/).click();
  await page.getByText('Before you begin').waitFor();
  const countQuestions = () => standIn.requests.filter(({ name }) => name === 'assistant').length;
  // Picking a suggested question must send nothing yet. The one request counted below may leave
  // only after the consent.
  assert.equal(countQuestions(), 0);
  await button('Agree and start').click();
  await button('Copy reply').waitFor();
  await page.getByRole('status').getByText('Quorvi has answered').waitFor();
  assert.equal(countQuestions(), 1);
});

test('a question about the week outlives a lost connection, a closed chat and a reload', async () => {
  standIn.fail({ on: 'assistant', cutAfter: 40 });
  await page.getByTestId('quorvi.input').fill('How was my week?');
  await button('Send').click();
  await page.getByText('The connection broke off before the end of this answer.').waitFor();

  await page.getByTestId('quorvi.close').click();
  await button('Ask Quorvi').click();
  // The question is not typed again: the chat has to repeat the one whose answer broke off.
  await button('Try again').click();
  await page.getByText(/^Average glucose from /).waitFor();

  await page.reload();
  await page.getByTestId('Logging-tab').click();
  await button('Open Quorvi recent conversations').click();
  // The conversation is listed under its words about coffee, yet it holds the answer about the
  // week, because both questions were asked in one chat.
  await page.getByText(/^How often did I have coffee/).click();
  await page.getByText(/^Average glucose from /).waitFor();
});

test('questions that could not be asked are there at the next start, and an old answer is not taken for theirs', async () => {
  const countQuestions = () => standIn.requests.filter(({ name }) => name === 'assistant').length;
  const field = page.getByTestId('quorvi.input');
  await page.goto('/');
  await button('Ask Quorvi').click();
  // The same words are asked and answered once before the failures, so that an old answer exists
  // which could be mistaken for the new one.
  await field.fill('How did I sleep?');
  await button('Send').click();
  await button('Copy reply').waitFor();

  // One failure for each question of the loop below, so that the later attempts are answered.
  standIn.fail({ on: 'assistant', status: 502, times: 2 });
  for (const question of ['How did I sleep?', 'How was my day?']) {
    await page.reload();
    await page.getByTestId('Logging-tab').click();
    await page.getByTestId('LoggingPopupMenu.quorviPrompt').fill(question);
    await page.keyboard.press('Enter');
    await page.getByText('Your question is kept').waitFor();
  }
  await page.reload();
  await button('Ask Quorvi').click();
  // Taken after the failed attempts, so that whatever they added to the list does not count.
  const before = countQuestions();
  for (const question of ['How did I sleep?', 'How was my day?']) {
    // The kept questions come back into the field one at a time, oldest first. The second has to
    // appear once the first is sent.
    await until(async () => (await field.inputValue()) === question, question);
    await button('Send').click();
  }
  await until(async () => (await button('Copy reply').count()) === 2, 'two answers');
  assert.equal(countQuestions(), before + 2);
  // An empty field shows that no question is offered a second time.
  assert.equal(await field.inputValue(), '');
});

test('the way back from a meal leads to the chat that had led there', async () => {
  await page.goto('/');
  await button('Ask Quorvi').click();
  await page.getByTestId('quorvi.input').fill('What did I eat yesterday?');
  await button('Send').click();
  await page
    .getByRole('button', { name: /^View details for / })
    .first()
    .click();
  // On the page of the meal another chat begins, with what there is to say of the meal once that is known.
  await page.getByText('Meal Review').waitFor();
  await button('Ask Quorvi').click();
  const opening = /^(How can I help\?|This meal )/;
  await page.getByTestId('quorvi.modal').getByText(opening).first().waitFor();
  await page.getByTestId('quorvi.close').click();
  // Closing the chat about the meal must not end the earlier one: a step back has to show its
  // question again.
  await page.goBack();
  await page.getByText('What did I eat yesterday?').waitFor();
  assert.deepEqual(errors, []);
});
