/*
 * Checks against a test backend that a refused user value stays on the phone and is sent by the
 * next call of sendKeptUserValues.
 */
import { doLogin } from '@/data/start-up/doLogin';
import { delay } from '@/lib/promiseHelper';
import { withStandIn } from '@test/withStandIn';

import { getMe } from './getMe';
import { keepUserValue, readKeptUserValues, sendKeptUserValues } from './keptUserValues';

const KEY = 'user_completed_onboarding_intro';
const standIn = withStandIn();
const writes = () => standIn().requests.filter(({ name }) => name === 'SetUserValue').length;

test('a value that the backend refuses is kept for the next start, and not sent again before', async () => {
  await doLogin('ann@example.com', 'sample-password');
  standIn().fail({ on: 'SetUserValue', code: 'BAD_USER_INPUT' });
  keepUserValue(KEY, { value: false });
  // The shortest pause between tries is 500 ms, so a second try would show up within this second.
  await delay(1000);
  expect(writes()).toBe(1);
  expect(readKeptUserValues()).toEqual({ [KEY]: { value: false } });

  // Plays the next start. Once the backend has the value, it must leave the kept ones and appear
  // in the member's answer.
  sendKeptUserValues();
  await delay(300);
  expect(readKeptUserValues()).toEqual({});
  expect((await getMe()).me.userValues).toMatchObject({ [KEY]: { value: false } });
});
