export interface ChatUser {
  email: string;
  name: string;
  latestOS: string;
  latestOSVersion: string;
  latestAppVersion: string;
}

/** With nothing in it the widget opens on its first page. */
export interface SupportTopic {
  query?: string;
  subject?: string;
  text?: string;
}

interface Widget {
  /** Where the widget's script lies. */
  address: string;
  beaconId: string;
  user?: ChatUser;
  signature: string | null;
  topic: SupportTopic;
}

/** A page that holds the support widget and nothing else. */
export function supportPage({ address, beaconId, user, signature, topic: { query, subject, text } }: Widget) {
  const calls = [
    ['init', beaconId],
    ...(user ? [['identify', { ...user, ...(signature && { signature }) }]] : []),
    ['open'],
    ...(query ? [['search', query]] : []),
    ...(subject !== undefined
      ? [
          ['prefill', { subject, text }],
          ['navigate', '/ask/'],
        ]
      : []),
  ];
  // A name or text that holds a tag must not end the script.
  const script = JSON.stringify(calls).replaceAll('<', '\\u003c');
  const html = `<!doctype html><meta name="viewport" content="width=device-width">
<script>
  window.Beacon = (method, options, data) => window.Beacon.readyQueue.push({ method, options, data });
  window.Beacon.readyQueue = [];
  for (const call of ${script}) window.Beacon(...call);
</script>
<script async src="${encodeURI(address)}"></script>`;
  return { html, baseUrl: address };
}
