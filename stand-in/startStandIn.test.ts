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
  expect(await ask()).toBe('UNAUTHENTICATED');

  standIn.fail({ on: 'GetMe', delayMs: 300 });
  const asked = performance.now();
  await ask();
  expect(performance.now() - asked).toBeGreaterThan(290);
  expect(standIn.requests.map(({ name }) => name)).toEqual(['GetMe', 'GetMe', 'GetMe']);
  await standIn.close();
});
