/** Browsers that share nothing copy the address. */
export async function shareLink(title: string, url: string, message?: string): Promise<void> {
  if (typeof navigator.share !== 'function') return navigator.clipboard.writeText(url);
  try {
    await navigator.share({ title, url, text: message });
  } catch (error) {
    const isCancelled = error instanceof DOMException && error.name === 'AbortError';
    if (!isCancelled) throw error;
  }
}
