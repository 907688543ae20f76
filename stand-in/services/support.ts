/*
 * Answers GET /support with a script that shows on the page what was queued in
 * `window.Beacon.readyQueue`. The queue becomes an object by method name, so of several calls to
 * one method the last one counts. Lines without a value are left out, except that a missing email
 * reads "nobody" and a missing signature "no".
 */
import type { CreateService } from '../service';

/** Shows what the app has told the support chat, in the place of its widget. */
const WIDGET = `
const told = Object.fromEntries(window.Beacon.readyQueue.map(({ method, options }) => [method, options]));
const { identify = {}, prefill = {}, search, init } = told;
const lines = {
  Team: init,
  Member: identify.email ?? 'nobody',
  Signed: identify.signature ? 'yes' : 'no',
  Search: search,
  Subject: prefill.subject,
  Text: prefill.text,
};
document.body.style.cssText = 'background: white; font: 17px sans-serif; margin: 24px';
const title = document.createElement('h1');
title.textContent = 'How can we help?';
document.body.replaceChildren(title);
for (const [name, text] of Object.entries(lines)) {
  if (text === undefined) continue;
  const line = document.createElement('p');
  line.textContent = name + ': ' + text;
  document.body.append(line);
}`;

export const support: CreateService =
  () =>
  ({ method, path }) =>
    method === 'GET' && path === '/support'
      ? { name: 'support widget', answer: () => ({ type: 'text/javascript', body: WIDGET }) }
      : undefined;
