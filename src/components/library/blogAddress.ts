/*
 * Recognises addresses of the blog and takes the post's slug from them. The accepted hosts are
 * computed once, when the module loads, from the two configured site addresses.
 */
import { configuration } from '@/platform/configuration';

/**
 * Gives an empty list for a missing or malformed address, so flatMap simply drops it.
 */
const hostOf = (url: string | undefined) => (url && URL.canParse(url) ? [new URL(url).hostname] : []);
const BLOG_HOSTS = [configuration.WEB_SITE_URL, configuration.OLD_WEB_SITE_URL]
  .flatMap(hostOf)
  .flatMap((host) => [host, `www.${host}`]);

const parse = (url: string | null | undefined) => (url && URL.canParse(url) ? new URL(url) : null);

/** Whether an address leads to the blog. */
export function isTideraBlogUrl(url: string | null | undefined): boolean {
  const address = parse(url);
  return !!address && BLOG_HOSTS.includes(address.hostname) && address.pathname.includes('/blog');
}

/** The slug of the post that an address leads to. */
export function getBlogSlugFromUrl(url: string | null | undefined): string | null {
  // A path of /blog/my-post gives "my-post", while /blog alone has one part and gives null.
  const parts = isTideraBlogUrl(url) ? parse(url)?.pathname.split('/').filter(Boolean) : undefined;
  return parts && parts.length > 1 ? (parts.at(-1) ?? null) : null;
}
