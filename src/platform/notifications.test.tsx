/*
 * Checks that scheduled notifications carry the channel the app creates, and that the Expo
 * configuration names the same one as default for push messages.
 */
import Constants from 'expo-constants';
import * as Notifications from 'expo-notifications';

import { scheduleNotification } from './notifications';

jest.mock('expo-notifications', () => ({
  AndroidImportance: {},
  SchedulableTriggerInputTypes: { DAILY: 'daily' },
  scheduleNotificationAsync: jest.fn(async () => 'id'),
  setNotificationChannelAsync: jest.fn(async () => null),
  // Importing the notifications module already calls this, so the mock must have it.
  setNotificationHandler: () => {},
}));

test('messages of the app, and push messages that name no channel, come in the one that the app makes', async () => {
  const daily = { type: Notifications.SchedulableTriggerInputTypes.DAILY, hour: 9, minute: 0 } as const;
  await scheduleNotification({ content: { title: 'Weigh in' }, trigger: daily });
  await scheduleNotification({ content: { title: 'Weigh in' }, trigger: null });

  // The name is read from the call that makes the channel, so the test holds for whatever name is
  // used.
  const channel = jest.mocked(Notifications.setNotificationChannelAsync).mock.calls[0]?.[0];
  const triggers = jest
    .mocked(Notifications.scheduleNotificationAsync)
    .mock.calls.map(([{ trigger }]) => trigger);
  // Spreading a null trigger adds nothing, which leaves the channel alone.
  expect(triggers).toEqual([{ ...daily, channelId: channel }, { channelId: channel }]);
  expect(Constants.expoConfig?.plugins).toContainEqual([
    'expo-notifications',
    expect.objectContaining({ defaultChannel: channel }),
  ]);
});
