/*
 * Makes a separate JavaScript context and fills its global object with what the app expects to
 * find there. The language file runs first, then the host's timers, clock and scheduler are added,
 * and `run` evaluates scripts against that same global.
 */
import { readFileSync } from 'node:fs';
import { createContext, runInContext } from 'node:vm';

const LANGUAGE = readFileSync(new URL('hermesLanguage.js', import.meta.url), 'utf8');

/** Stands for whatever native code gives: it can be called, and each of its properties is another one. */
export function anything() {
  const read = (known, name) => {
    if (name === Symbol.toPrimitive) return () => 0;
    // With a `then` an await would take the value for a promise, and with a `toJSON`
    // JSON.stringify would call it.
    if (typeof name === 'symbol' || /^(__.*|then|toJSON)$/.test(name)) return undefined;
    // Remembered, so that reading a property twice gives the same object.
    return (known[name] ??= anything());
  };
  // The target is a function because a proxy can only be called if its target can.
  return new Proxy(function native() {}, { get: read, apply: anything, construct: () => ({}) });
}

/** A JavaScript engine with the language and the globals that React Native's has on a phone. Gives its global object. */
export function createEngine() {
  const engine = createContext({});
  runInContext(LANGUAGE, engine);
  const later = (run) => setTimeout(() => run({ didTimeout: false, timeRemaining: () => 10 }));
  // A task may return a function to go on with. It runs right after, until none is returned or the
  // task is cancelled.
  const runTask = (task, run) => {
    let next = run;
    while (!task.isCancelled && typeof next === 'function') next = next(false);
  };
  return Object.assign(runInContext('globalThis', engine), {
    HermesInternal: {
      hasPromise: () => true,
      enablePromiseRejectionTracker() {},
      getRuntimeProperties: () => ({}),
    },
    RN$Bridgeless: true,
    TextEncoder,
    atob,
    btoa,
    cancelAnimationFrame: clearTimeout,
    cancelIdleCallback: clearTimeout,
    clearInterval,
    clearTimeout,
    nativePerformanceNow: () => performance.now(),
    nativeRuntimeScheduler: {
      unstable_ImmediatePriority: 1,
      unstable_UserBlockingPriority: 2,
      unstable_NormalPriority: 3,
      unstable_LowPriority: 4,
      unstable_IdlePriority: 5,
      unstable_cancelCallback: (task) => void (task.isCancelled = true),
      unstable_getCurrentPriorityLevel: () => 3,
      unstable_now: () => performance.now(),
      unstable_requestPaint() {},
      unstable_scheduleCallback(_priority, run) {
        const task = {};
        setTimeout(runTask, 0, task, run);
        return task;
      },
      unstable_shouldYield: () => false,
    },
    queueMicrotask,
    // About 60 frames a second.
    requestAnimationFrame: (run) => setTimeout(() => run(performance.now()), 16),
    requestIdleCallback: later,
    run: (script) => runInContext(script, engine, { filename: 'app.js' }),
    setInterval,
    setTimeout,
  });
}
