let own: { scheme: string; follow: (url: string) => void } | undefined;

/** Opens an address in a tab of its own, and the app's own links in the app. */
export async function openUrl(url: string): Promise<void> {
  if (own && url.startsWith(own.scheme)) own.follow(url);
  else if (/^https?:/.test(url)) window.open(url, '_blank', 'noopener');
  else if (/^(?:mailto|tel|sms):/.test(url)) window.location.assign(url);
}

export const canOpenUrl = async (_url: string): Promise<boolean> => true;

/** A browser knows nothing of the app's links. Whoever listens here follows them. */
export function onOwnLink(scheme: string, follow: (url: string) => void): () => void {
  own = { scheme, follow };
  return () => {
    own = undefined;
  };
}
