import { signatureFor } from './signatureFor';
import { startStandIn } from './startStandIn';

test('refuses, delays and lists what is asked by name', async () => {
  const standIn = await startStandIn();
  const ask = async () => {
    const query = JSON.stringify({ query: 'query GetMe { me { id } }', operationName: 'GetMe' });
    const answer = await fetch(`${standIn.url}/graphql`, { method: 'POST', body: query });
    return (await answer.json()).errors[0].extensions.code;
  };
  standIn.fail({ on: 'GetMe', code: 'APP_VERSION_NOT_SUPPORTED' });
  expect(await ask()).toBe('APP_VERSION_NOT_SUPPORTED');
  // The fault was used up by the first request. This one reaches the backend, which refuses it
  // because it brings no token.
  expect(await ask()).toBe('UNAUTHENTICATED');

  standIn.fail({ on: 'GetMe', delayMs: 300 });
  const asked = performance.now();
  await ask();
  // The limit is a little under 300 ms, as a timer and the clock may differ slightly.
  expect(performance.now() - asked).toBeGreaterThan(290);
  expect(standIn.requests.map(({ name }) => name)).toEqual(['GetMe', 'GetMe', 'GetMe']);
  await standIn.close();
});

test('does the work although its answer is refused or lost', async () => {
  const standIn = await startStandIn();
  const picture = `${standIn.url}/pictures/toast`;
  const send = (body: string) =>
    fetch(`${picture}?signature=${signatureFor('toast')}`, { method: 'PUT', body });
  const kept = async () => (await fetch(picture)).text();

  standIn.fail({ on: 'PUT picture', afterWork: true, offline: true });
  await expect(send('one')).rejects.toThrow('fetch failed');
  // With `afterWork` the picture was stored before the connection was cut.
  expect(await kept()).toBe('one');

  standIn.fail({ on: '*', afterWork: true, status: 502 });
  const answer = await send('two');
  expect([answer.status, answer.headers.get('content-type')]).toEqual([502, 'text/html']);
  expect(await kept()).toBe('two');

  standIn.fail({ on: 'PUT picture', offline: true });
  await expect(send('three')).rejects.toThrow('fetch failed');
  // Without `afterWork` the cut comes before the work, so the second picture is still there.
  expect(await kept()).toBe('two');
  await standIn.close();
});
