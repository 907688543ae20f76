/*
 * Wraps the navigation object in a proxy that marks the start of a view before passing `navigate`,
 * `push` or `replace` on. Parents reached through `getParent` are wrapped the same way, so moves
 * made through them are marked too.
 */
import { useNavigation } from '@react-navigation/native';
import { useMemo } from 'react';

import { ViewEvent, viewTracer } from '@/lib/instrumentation/viewTracer';

import type { ScreenNavigation } from './routes';

type Call = (...input: unknown[]) => unknown;

const MARKED = ['navigate', 'push', 'replace'] as const;

/** The route is named by a text or in a record. */
function markStart(target: unknown): void {
  // Both `navigate('DayReview')` and `navigate({ name: 'DayReview' })` mark 'DayReview'. A target
  // without a text name marks nothing, but the call still goes ahead.
  const name = typeof target === 'object' && target && 'name' in target ? target.name : target;
  if (typeof name === 'string') viewTracer.markViewEvent(name, ViewEvent.NAVIGATION_START);
}

const marking =
  (call: Call): Call =>
  (...input) => {
    markStart(input[0]);
    return call(...input);
  };

function instrument<Navigation extends object>(navigation: Navigation): Navigation {
  const wrapped = new Map<PropertyKey, Call>();
  for (const name of MARKED) {
    const call: unknown = Reflect.get(navigation, name);
    // Not every navigator has all three: a tab navigator has no `push`. One that is absent stays
    // absent on the proxy.
    if (typeof call === 'function')
      wrapped.set(
        name,
        marking((...input) => Reflect.apply(call, navigation, input)),
      );
  }
  const getParent: unknown = Reflect.get(navigation, 'getParent');
  if (typeof getParent === 'function')
    wrapped.set('getParent', (...input) => {
      const parent: unknown = Reflect.apply(getParent, navigation, input);
      // Each call builds a new proxy, so two results of `getParent` are not equal by identity.
      return typeof parent === 'object' && parent ? instrument(parent) : undefined;
    });
  return new Proxy(navigation, {
    get: (target, name) => wrapped.get(name) ?? Reflect.get(target, name),
  });
}

/** The screen's navigation object, which notes when each way to another screen began. */
export function useInstrumentedNavigation(): ScreenNavigation {
  const navigation = useNavigation<ScreenNavigation>();
  // Keeps one proxy for as long as the navigation object is the same, so effects that depend on it
  // do not run again at each render.
  return useMemo(() => instrument(navigation), [navigation]);
}
