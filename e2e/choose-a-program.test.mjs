/*
 * Leads a new member from the set-up tasks through the choice and questions of a program to its
 * page, then compares what standIn has stored with the answers given. The screens have to be
 * passed in this order, and the stored diary is read after the program's page has appeared.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';

import { SAMPLE_MEMBERS } from '../stand-in/sample/members.ts';
import { openApp } from './openApp.mjs';
import { signIn } from './signIn.mjs';

const app = await openApp();
after(app.close);
const { page, standIn, errors } = app;

const press = (name) => page.getByRole('button', { name, exact: true }).last().click();

test('a new member chooses a program, answers its questions and follows it', async () => {
  const { id } = SAMPLE_MEMBERS.find(({ email }) => email === 'ben@example.com');
  // Marks the personal details as done before the sign-in, so that the choice of a program is the
  // task on offer.
  standIn.world.diary(id).tasks = { PERSONAL_DETAILS: 'COMPLETED' };
  await signIn(page, 'ben@example.com');
  await press('My Program');
  // Until there is one, the way there leads over the set-up task.
  await press('Go to Choose your program');
  await press('Start');
  await page.getByRole('button', { name: /^Heart Health/ }).click();
  await press('Next');
  await press('Configure Program');
  await page.getByText('How much do you currently weigh?').waitFor();
  // The weight is accepted as the screen offers it, and has to be stored as the 170 checked below.
  await press('Next');
  await page.getByRole('radio', { name: /^Very Active/ }).click();
  await press('Next');
  await press('Start Program');

  // Its task is done: the next one is offered, and the way to the program is open.
  await page.getByText('Turn on notifications').waitFor();
  await press('Close');
  await press('My Program');
  await page.getByRole('heading', { name: 'Heart Health' }).waitFor();
  await page.getByText('0 of 60 Days').waitFor();
  await page.getByText('Increase Fiber').waitFor();
  // Keeps the diaries that hold a program and takes the first. If none was saved, the next line
  // fails.
  const [diary] = Object.values(standIn.world.written.diaries).filter(({ programs }) => programs.length);
  assert.equal(diary.programs[0].type, 'HEART_HEALTH');
  assert.deepEqual(Object.values(diary.weights), [170]);
  assert.equal(diary.demographics.activityLevel, 'very_active');
  assert.deepEqual(errors, []);
});
