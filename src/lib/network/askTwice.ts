import { fetchWhole } from './fetchWhole';

/**
 * For questions only, never for writes. To the backend they are POSTs, too, which the phone sends once: when a
 * connection breaks nobody else asks again.
 */
export const askTwice: typeof fetch = (...request) =>
  fetchWhole(...request).catch(() => fetchWhole(...request));
