import { configuration } from '@/platform/configuration';

const host = (key: string, path = '') => (configuration[key] ? configuration[key] + path : '');

/** The app's own links. */
export const SCHEME_PREFIX = 'tiderahealth://';
/** The web site. */
export const NEW_LINKING_PREFIX = host('WEB_SITE_URL');
const OLD_LINKING_PREFIX = host('OLD_WEB_SITE_URL');
/** The web app. */
export const APP_LINKING_PREFIX = host('WEB_APP_URL', '/app');
export const OLD_APP_LINKING_PREFIX = host('OLD_WEB_APP_URL', '/app');
export const APP_ROOT_LINKING_PREFIX = host('WEB_APP_URL');

// "…/app" comes before the root that it begins with.
const WEB_PREFIXES = [
  APP_LINKING_PREFIX,
  OLD_APP_LINKING_PREFIX,
  OLD_LINKING_PREFIX,
  NEW_LINKING_PREFIX,
  APP_ROOT_LINKING_PREFIX,
].filter(Boolean);

const isUnder = (url: string, prefix: string) =>
  url.startsWith(prefix) && /^(?:[/?#]|$)/.test(url.slice(prefix.length));

/** Turns a link of the service's pages into one that opens in the app. Any other stays as it is. */
export function convertToURLScheme(url: string): string {
  const prefix = WEB_PREFIXES.find((known) => isUnder(url, known));
  return prefix === undefined ? url : SCHEME_PREFIX + url.slice(prefix.length).replace(/^\//, '');
}
