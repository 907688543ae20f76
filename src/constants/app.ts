import { Platform } from 'react-native';

import { configuration } from '@/platform/configuration';

import { isBeta } from './environment';

export const APP_FONT_FAMILY = 'TT Hoves';

/** Where built-in pictures lie; it ends in "/". */
export const APP_IMAGE_SERVICE_URL_PREFIX = configuration.IMAGE_SERVICE_URL ?? '';

const isIos = Platform.OS === 'ios';
const storePage = isIos ? configuration.APP_STORE_URL : configuration.PLAY_STORE_URL;
const nightlyBuild = isIos ? configuration.NIGHTLY_IOS_URL : configuration.NIGHTLY_ANDROID_URL;

/** Where a member finds a newer version of the app. */
export const UPGRADE_URL = (isBeta() ? nightlyBuild : storePage) ?? '';
