/*
 * Checks ways to a screen other than a tap on its tab: a drag over the tab bar, an address, a
 * reload and a tapped push message. The second test needs the session of the first. It puts a
 * half-written note in the way of later messages, to see when the note stays and when it is given
 * up.
 */
import assert from 'node:assert/strict';
import { after, test } from 'node:test';

import { drag } from './drag.mjs';
import { openApp } from './openApp.mjs';
import { signIn } from './signIn.mjs';

const app = await openApp();
after(app.close);
const { page, standIn, errors } = app;

/** The member taps a push message that leads there. */
async function tapMessage(path) {
  // getItem gives null until a token is stored, so the app must have stored one before a message
  // is sent.
  const token = await page.evaluate(() => localStorage.getItem('pushToken'));
  const message = { token, isTap: true, data: { url: `tiderahealth://${path}` } };
  await fetch(`${standIn.url}/messages`, { method: 'POST', body: JSON.stringify(message) });
}

async function middleOf(name) {
  const { x, y, width, height } = await page.getByRole('button', { name, exact: true }).boundingBox();
  return { x: x + width / 2, y: y + height / 2 };
}

test('a member drags from tab to tab, and an address leads to its screen with a way back', async () => {
  await signIn(page);
  await page.getByTestId('Now-screen').waitFor();
  // Both middles are measured before the drag begins.
  await drag(page, await middleOf('Today'), await middleOf('More'));
  const more = page.getByText('Manage your app settings and preferences');
  await more.waitFor();
  await page.reload();
  await more.waitFor();

  await page.goto('/now/nothing/here');
  await page.getByText('The URL could not be found').waitFor();
  await page.reload();
  await page.getByRole('button', { name: 'Go back' }).last().click();
  await page.getByTestId('Now-screen').waitFor();
  assert.deepEqual(errors, []);
});

test('a message that is tapped takes a note away only when the member agrees, and leads there then', async () => {
  const note = page.getByPlaceholder('Feeling tired, stressed, etc.');
  await tapMessage('new/NOTE');
  await note.fill('Slept badly');
  await tapMessage('log/search');
  await page.getByLabel('Search for food').waitFor();
  await page.getByRole('button', { name: 'Close' }).first().click();
  // The search opened over the note and not in its place, so closing it brings back the text as it
  // was.
  assert.equal(await note.inputValue(), 'Slept badly');

  await tapMessage('new/NOTE');
  await page.getByRole('button', { name: 'Cancel' }).click();
  assert.equal(await note.inputValue(), 'Slept badly');
  await tapMessage('new/NOTE');
  await page.getByRole('button', { name: 'Yes, Discard' }).click();
  // inputValue does not wait for a value to change, so the question has to be gone before the
  // emptied note is read.
  await page.waitForFunction(() => !document.body.innerText.includes('Unsaved Changes'));
  assert.equal(await note.inputValue(), '');
  assert.deepEqual(errors, []);
});
