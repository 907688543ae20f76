/*
 * Connects the sources of monitoring data to one outbox. What the app tells through monitoring
 * arrives at the sender set here, while uncaught errors, requests and long tasks come from
 * watchers. Records are built by one function, which adds the session, user and view of the
 * moment, and actions and errors also feed the frustration watch.
 */
import { getEnv } from '@/constants/environment';
import { withTimeout } from '@/lib/promiseHelper';
import { version } from '@/platform/appVersion';
import { configuration } from '@/platform/configuration';
import { type LogContext, monitoring, silentSender } from '@/platform/monitoring';
import { watchUncaughtErrors } from '@/platform/uncaughtErrors';

import { createFrustrationWatch } from './createFrustrationWatch';
import { createOutbox } from './createOutbox';
import { textOf } from './textOf';
import { toRecord } from './toRecord';
import { watchLongTasks } from './watchLongTasks';
import { watchRequests } from './watchRequests';

const LAST_REPORT_MS = 2000;

/** Sends what the app has to tell the monitoring service, and what it finds out by itself. */
export function startMonitoring(): void {
  const { DATADOG_URL: url, DATADOG_CLIENT_TOKEN: token, DATADOG_APPLICATION_ID } = configuration;
  // Returns before a watcher is set up, so fetch stays unwrapped when there is nowhere to send to.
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
  const outbox = createOutbox(`${url}/api/v2/logs`, token);
  // User and view are read at each call, so a record shows what was set last before it. The
  // record's own fields come last and win over common ones of the same name.
  const add = (type: string, record: LogContext) =>
    outbox.add(toRecord({ ...common, type, date: Date.now(), user, view, ...record }));
  const frustration = createFrustrationWatch((sign, element) => add('frustration', { sign, element }));

  monitoring.setSender(
    {
      log: (level, message, context) => add('log', { level, message, context }),
      reportError(message, stack) {
        // Added first, so that an error tap found by the next line follows its error in the
        // outbox.
        add('error', { message, stack });
        frustration.error();
      },
      recordAction(name, context) {
        add('action', { name, context });
        frustration.tap(name);
      },
      recordFlag: (key, value) => add('flag', { key, value }),
      recordSpan: (operation, context) => add('span', { operation, context }),
      // The assignment runs before add does, so this record already carries the new view.
      recordView: (name) => add('view', { name: (view = name) }),
      setUser: (id) => void (user = id),
    },
    session,
  );
  // Holds the errors weakly, so remembering them does not keep them in memory.
  const told = new WeakSet<Error>();
  watchUncaughtErrors(async (error, endsApp) => {
    const { stack = '' } = error instanceof Error ? error : {};
    // Several promises can fail of one error.
    if (!(error instanceof Error && told.has(error)))
      monitoring.reportError(`Uncaught - ${textOf(error)}`, stack);
    if (error instanceof Error) told.add(error);
    // Sends without the outbox's usual pause, as no later moment may come. A rejection is
    // swallowed, or it would itself be a failed promise.
    if (endsApp) await withTimeout(outbox.send(), LAST_REPORT_MS, 'Too late').catch(() => undefined);
  });
  // The outbox posts through the wrapped fetch too. The watcher leaves out the monitoring address,
  // or each batch sent would add a record and so cause the next one.
  watchRequests((facts) => add('request', { ...facts }));
  watchLongTasks((duration) => add('long task', { duration }));
}
