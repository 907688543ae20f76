import { APP_IMAGE_SERVICE_URL_PREFIX } from '@/constants/app';

/** The pictures behind the pages on which a member sets up a Dexcom sensor. */
export const ALL_IMAGES = {
  get_started: `${APP_IMAGE_SERVICE_URL_PREFIX}mobile/onboarding-dexcom-get-started.png`,
  dexcom_app: `${APP_IMAGE_SERVICE_URL_PREFIX}mobile/onboarding-dexcom-app.png`,
  finished: `${APP_IMAGE_SERVICE_URL_PREFIX}mobile/onboarding-dexcom-finished.png`,
};
