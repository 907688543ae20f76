/*
 * Recognises the service's own blog by comparing an address's host with those of the configured
 * sites and looking for "/blog" in its path.
 */
import { configuration } from '@/platform/configuration';

/**
 * A setting that is missing or cannot be parsed is left out, as new URL would otherwise throw
 * while the module loads.
 */
const HOSTS = ['WEB_SITE_URL', 'OLD_WEB_SITE_URL', 'WEB_APP_URL', 'OLD_WEB_APP_URL'].flatMap((key) => {
  const address = configuration[key];
  return address && URL.canParse(address) ? [new URL(address).host] : [];
});

/** Whether the address is one of the service's own blog. */
export function isTideraBlogUrl(url: string): boolean {
  if (!URL.canParse(url)) return false;
  const { host, pathname } = new URL(url);
  return HOSTS.includes(host.replace(/^www\./, '')) && pathname.includes('/blog');
}
