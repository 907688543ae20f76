/*
 * Fetches a page and reads its title and picture from the markup with regular expressions.
 * Fetching and reading are apart, so that the reading can be tested on plain text. A failed
 * request, a bad status and a timeout all end in the same empty result instead of an error.
 */
import { decode } from 'html-entities';

import { logger } from '@/lib/instrumentation/logger';

interface OpenGraphMetadata {
  title: string | null;
  imageUrl: string | null;
}

const HEADERS = { 'User-Agent': 'Mozilla/5.0 (compatible; TideraApp/1.0)' };
const LONGEST_WAIT_MS = 10_000;
/** What a page says of itself stands at its beginning. */
const LONGEST_TEXT = 500_000;
/**
 * One object shared by the failing paths, so a caller must not change it.
 */
const NOTHING: OpenGraphMetadata = { title: null, imageUrl: null };

function readTag(page: string, property: string): string | undefined {
  const name = `property=["']${property}["']`;
  // Each kind of quote has its own group, so "Lou's eggs" in double quotes keeps its apostrophe.
  // Empty content does not match, which lets the title element step in.
  const value = `content=(?:"([^"]+)"|'([^']+)')`;
  const first = new RegExp(`<meta\\s+${name}\\s+${value}`, 'i').exec(page);
  // The two attributes may stand in either order, but must directly follow "<meta" and each other.
  const match = first ?? new RegExp(`<meta\\s+${value}\\s+${name}`, 'i').exec(page);
  return (match?.[1] ?? match?.[2])?.trim();
}

export function readOpenGraphMetadata(page: string, url: string): OpenGraphMetadata {
  const title = readTag(page, 'og:title') ?? /<title[^>]*>([^<]+)<\/title>/i.exec(page)?.[1]?.trim();
  const image = readTag(page, 'og:image');
  const { origin } = new URL(url);
  const isFound = image && URL.canParse(image, origin);
  return {
    title: title ? decode(title) : null,
    imageUrl: isFound ? new URL(image, origin).toString() : null,
  };
}

/** The title and picture with which a page wants to be shown elsewhere. Nothing when it cannot be read. */
export async function fetchOpenGraphMetadata(url: string): Promise<OpenGraphMetadata> {
  const abort = new AbortController();
  const timer = setTimeout(() => abort.abort(), LONGEST_WAIT_MS);
  try {
    const reply = await fetch(url, { headers: HEADERS, signal: abort.signal });
    if (!reply.ok) return NOTHING;
    return readOpenGraphMetadata((await reply.text()).slice(0, LONGEST_TEXT), url);
  } catch (error) {
    logger.debug('Failed to fetch Open Graph metadata', { url, error });
    return NOTHING;
  } finally {
    // Reached only after the body is read, so the ten seconds cover the download as well as the
    // first answer.
    clearTimeout(timer);
  }
}
