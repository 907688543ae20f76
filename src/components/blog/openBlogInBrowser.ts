import { openBrowserAsync, WebBrowserPresentationStyle } from 'expo-web-browser';

import { API_URL } from '@/constants/environment';
import { palette } from '@/design-system/theme/palette';
import { configuration } from '@/platform/configuration';

/** Tells a page of the service that it is shown inside the app. */
export const IN_APP_BROWSER_QUERY_PARAM = 'in_app';
export const IN_APP_BROWSER_ENABLED_VALUE = '1';

const BLOG_BROWSER_OPTIONS = {
  presentationStyle: WebBrowserPresentationStyle.AUTOMATIC,
  toolbarColor: palette.gray[800],
  controlsColor: palette.gray[50],
  dismissButtonStyle: 'close' as const,
};

const BLOG_URL = configuration.BLOG_URL ?? '';
const isLocal = API_URL.includes('localhost');
const PUBLIC_BLOGS = [configuration.WEB_SITE_URL, configuration.OLD_WEB_SITE_URL]
  .flatMap((site) => (site ? [site, site.replace('://', '://www.')] : []))
  .map((site) => `${site}/blog`);

/** A developer reads the posts of the own machine. */
function normalizeBlogUrl(url: string): string {
  const known = isLocal && PUBLIC_BLOGS.find((blog) => url.includes(blog));
  return known ? url.replace(known, BLOG_URL) : url;
}

/** The address under which a post opens in the app, from its slug or its public address. */
export function buildBlogUrl(slugOrUrl: string): string {
  const url = new URL(
    slugOrUrl.startsWith('http') ? normalizeBlogUrl(slugOrUrl) : `${BLOG_URL}/${slugOrUrl}`,
  );
  url.searchParams.set(IN_APP_BROWSER_QUERY_PARAM, IN_APP_BROWSER_ENABLED_VALUE);
  return url.toString();
}

/** Shows a post in the in-app browser. When that does not open, nothing else happens. */
export async function openBlogInBrowser(slugOrUrl: string): Promise<void> {
  try {
    await openBrowserAsync(buildBlogUrl(slugOrUrl), BLOG_BROWSER_OPTIONS);
  } catch {
    // The member sees that no browser has opened.
  }
}
