import { setBadgeCountAsync } from 'expo-notifications';

/** Shows the number on the app's icon; 0 takes it away. */
export async function setAppBadge(count: number): Promise<void> {
  await setBadgeCountAsync(count);
}
