const PAUSE_MS = 5000;
/** A full batch does not wait. Without a network the oldest records are given up. */
const BATCH = 100;
const MOST_KEPT = 1000;

interface Outbox {
  add: (record: string) => void;
  /** Sends what waits at once. */
  send: () => Promise<void>;
}

/** Sends records of JSON in the background, again after a failure. Nothing ever waits for it. */
export function createOutbox(address: string, token: string): Outbox {
  let waiting: string[] = [];
  let timer: ReturnType<typeof setTimeout> | undefined;

  async function send() {
    clearTimeout(timer);
    timer = undefined;
    const batch = waiting.splice(0, BATCH);
    try {
      const { status } = await fetch(address, {
        method: 'POST',
        headers: { 'content-type': 'application/json', 'dd-api-key': token },
        body: `[${batch.join()}]`,
      });
      if (status >= 500) throw new Error(String(status));
    } catch {
      waiting = [...batch, ...waiting].slice(-MOST_KEPT);
    }
    if (waiting.length) plan();
  }
  const plan = () => void (timer ??= setTimeout(() => void send(), PAUSE_MS));

  return {
    add(record) {
      waiting.push(record);
      if (waiting.length === BATCH) void send();
      else plan();
    },
    send,
  };
}
