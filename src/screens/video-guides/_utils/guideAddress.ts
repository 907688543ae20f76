import { configuration } from '@/platform/configuration';

const originOf = (address = '') => (URL.canParse(address) ? new URL(address).origin : '');

const EMBED_ORIGIN = originOf(configuration.VIDEO_GUIDES_URL);
/** The guides' player, and where its films lie. */
export const LOOM_ORIGIN_WHITELIST = [EMBED_ORIGIN, originOf(configuration.VIDEO_GUIDES_ASSETS_URL)];

const LOOM_ID = /^[\da-f]{32}$/;

/** The page that plays a guide, or nothing when the address leads anywhere else. */
export function validatedLoomEmbedUri(embedUrl: string, loomId: string): string | undefined {
  if (!LOOM_ID.test(loomId) || !URL.canParse(embedUrl)) return undefined;
  const page = new URL(embedUrl);
  return page.origin === EMBED_ORIGIN && page.pathname === `/embed/${loomId}` ? page.href : undefined;
}

/** Whether the player may go there by itself. */
export const allowLoomNavigation = (url: string): boolean =>
  url === 'about:blank' || (URL.canParse(url) && LOOM_ORIGIN_WHITELIST.includes(new URL(url).origin));

/** "16 / 9" as a number; whatever is not written so counts as 4 to 3. */
export function parseHowToVideoAspectRatio(text: string | undefined): number {
  const [, width, height] = text?.match(/^(\d+) \/ (\d+)$/)?.map(Number) ?? [];
  return width && height ? width / height : 4 / 3;
}
