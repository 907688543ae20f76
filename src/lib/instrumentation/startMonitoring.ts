import { getEnv } from '@/constants/environment';
import { version } from '@/platform/appVersion';
import { configuration } from '@/platform/configuration';
import { type LogContext, monitoring, silentSender } from '@/platform/monitoring';

const PAUSE_MS = 5000;
/** A full batch does not wait. Without a network the oldest records are given up. */
const BATCH = 100;
const MOST_KEPT = 1000;

/** Errors lose their text when they become JSON. */
const readable = (_key: string, value: unknown) =>
  value instanceof Error ? { name: value.name, message: value.message, stack: value.stack } : value;

/** Sends what the app has to tell the monitoring service in the background. Nothing ever waits for it. */
export function startMonitoring(): void {
  const { DATADOG_URL: url, DATADOG_CLIENT_TOKEN: token, DATADOG_APPLICATION_ID } = configuration;
  if (!url || !token) {
    console.warn('Without a token and an address nothing is sent to the monitoring service');
    monitoring.setSender(silentSender);
    return;
  }

  const session = Math.random().toString(36).slice(2) + Date.now().toString(36);
  const common = {
    service: 'tidera_mobile',
    env: getEnv(),
    version,
    application: DATADOG_APPLICATION_ID,
    session,
  };
  let user: string | undefined;
  let view: string | undefined;
  let waiting: string[] = [];
  let timer: ReturnType<typeof setTimeout> | undefined;

  async function send() {
    clearTimeout(timer);
    timer = undefined;
    const batch = waiting.splice(0, BATCH);
    try {
      const { status } = await fetch(`${url}/api/v2/logs`, {
        method: 'POST',
        headers: { 'content-type': 'application/json', 'dd-api-key': token ?? '' },
        body: `[${batch.join()}]`,
      });
      if (status >= 500) throw new Error(String(status));
    } catch {
      waiting = [...batch, ...waiting].slice(-MOST_KEPT);
    }
    if (waiting.length) plan();
  }
  const plan = () => void (timer ??= setTimeout(() => void send(), PAUSE_MS));

  const add = (type: string, record: LogContext) => {
    waiting.push(JSON.stringify({ ...common, type, date: Date.now(), user, view, ...record }, readable));
    if (waiting.length === BATCH) void send();
    else plan();
  };
  monitoring.setSender(
    {
      log: (level, message, context) => add('log', { level, message, context }),
      reportError: (message, stack) => add('error', { message, stack }),
      recordAction: (name, context) => add('action', { name, context }),
      recordFlag: (key, value) => add('flag', { key, value }),
      recordSpan: (operation, context) => add('span', { operation, context }),
      recordView: (name) => add('view', { name: (view = name) }),
      setUser: (id) => void (user = id),
    },
    session,
  );
}
