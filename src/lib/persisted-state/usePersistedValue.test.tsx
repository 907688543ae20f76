/*
 * Exercises the typed hooks against the app's storage, where they meet: holders of one key share
 * no React state and learn of each other's writes through the storage listener.
 */
import { act, renderHook } from '@testing-library/react-native';

import { AppStorage } from '@/lib/storage/AppStorage';

import { usePersistedBoolean } from './usePersistedBoolean';
import { usePersistedNumber } from './usePersistedNumber';
import { usePersistedOptionalPayload } from './usePersistedOptionalPayload';
import { usePersistedString } from './usePersistedString';

// The tests share one storage, so what one leaves behind must not reach the next.
afterEach(() => AppStorage.clearDb());

test('every holder of a key follows each write, and the default is never stored', () => {
  const first = renderHook(() => usePersistedBoolean('seen')).result;
  const second = renderHook(() => usePersistedBoolean('seen')).result;
  expect(first.current[0]).toBe(false);
  expect(AppStorage.hasKey('@persistedState:seen')).toBe(false);

  act(() => first.current[1]((seen) => !seen));
  expect(second.current[0]).toBe(true);
  // Written past the hook, yet its holders must follow.
  act(() => AppStorage.setBool('@persistedState:seen', false));
  expect(first.current[0]).toBe(false);
  act(() => first.current[1]());
  expect(AppStorage.hasKey('@persistedState:seen')).toBe(false);
});

test('numbers count up within one turn, and texts and records come back as they were', () => {
  const number = renderHook(() => usePersistedNumber('count', 0)).result;
  // Both updates come before a new render. Each reads the storage rather than the rendered value,
  // so 0 becomes 1 and then 2.
  act(() => {
    number.current[1]((count) => count + 1);
    number.current[1]((count) => count + 1);
  });
  expect(number.current[0]).toBe(2);

  const text = renderHook(() => usePersistedString('name')).result;
  expect(text.current[0]).toBeNull();
  act(() => text.current[1](''));
  expect(text.current[0]).toBe('');

  const record = renderHook(() => usePersistedOptionalPayload<{ order: string[] }>('sections'));
  act(() => record.result.current[1]({ order: ['sleep', 'energy'] }));
  const [kept] = record.result.current;
  expect(kept).toEqual({ order: ['sleep', 'energy'] });
  record.rerender({});
  // The same object, not an equal one: the JSON is parsed again when the stored text changes, not
  // at each render.
  expect(record.result.current[0]).toBe(kept);
  // JSON that cannot be parsed falls back to the default, here null.
  act(() => AppStorage.setString('@persistedState:sections', '{broken'));
  expect(record.result.current[0]).toBeNull();
});
