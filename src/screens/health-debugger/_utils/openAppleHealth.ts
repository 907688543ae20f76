import { canOpenUrl, openUrl } from '@/platform/openUrl';

const APPLE_HEALTH_APP_URL = 'x-apple-health://browse';

const canOpenAppleHealth = () => canOpenUrl(APPLE_HEALTH_APP_URL);

/** Opens Apple Health, or the app's page of the system settings where it cannot be opened. */
export async function openAppleHealth(): Promise<void> {
  await openUrl((await canOpenAppleHealth()) ? 'x-apple-health://Browse' : 'app-settings:');
}
