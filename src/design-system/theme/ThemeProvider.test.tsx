/*
 * Checks the theme from stored text to what is seen: the colours, the system background, the
 * status bar and the toggle. The cases write straight to storage before rendering, since the
 * provider takes its first scheme from there.
 */
import { act, render, renderHook } from '@testing-library/react-native';
import { setBackgroundColorAsync } from 'expo-system-ui';
import { StatusBar } from 'react-native';

import { storage } from '@/lib/storage/storage';

import { ThemeProvider } from './ThemeProvider';
import { useTheme } from './useTheme';
import { useToggleTheme } from './useToggleTheme';

jest.mock('expo-system-ui', () => ({ setBackgroundColorAsync: jest.fn(async () => {}) }));

const KEY = '@persistedState:@appTheme';

/**
 * Both hooks run under one provider, so a toggle shows up in the same result.
 */
const renderTheme = () =>
  renderHook(() => ({ theme: useTheme(), ...useToggleTheme() }), { wrapper: ThemeProvider }).result;

// Nothing stored means dark, while an unknown word such as 'sepia' means light, and its toggle
// leads to 'dark'.
test.each([
  [undefined, true, '#13171B', 'light'],
  ['dark', true, '#13171B', 'light'],
  ['light', false, '#F8F6F2', 'dark'],
  ['sepia', false, '#F8F6F2', 'dark'],
  ['', false, '#F8F6F2', 'dark'],
])(
  'with %p stored the theme is dark: %p, and the other one is a press away',
  (stored, dark, ground, next) => {
    storage.clearAll();
    if (stored !== undefined) storage.set(KEY, stored);

    const result = renderTheme();
    expect(result.current.theme.dark).toBe(dark);
    expect(result.current.theme.colors.background.primary).toBe(ground);
    expect(setBackgroundColorAsync).toHaveBeenLastCalledWith(ground);

    act(() => result.current.toggle());
    expect(storage.getString(KEY)).toBe(next);
    expect(result.current.theme.dark).toBe(next === 'dark');
  },
);

test('the status bar can be read on either ground', () => {
  storage.set(KEY, 'light');
  const bar = () => render(<ThemeProvider />).UNSAFE_getByType(StatusBar).props;
  expect(bar()).toMatchObject({ barStyle: 'dark-content', backgroundColor: '#F8F6F2', translucent: true });
  // `void` drops the return value, so `act` sees a plain synchronous callback. The next `bar()`
  // renders anew and falls back to dark.
  act(() => void storage.remove(KEY));
  expect(bar()).toMatchObject({ barStyle: 'light-content', backgroundColor: '#13171B' });
});

test('without a provider texts are dark-themed, and changing the theme says what is missing', () => {
  expect(renderHook(useTheme).result.current.dark).toBe(true);
  // Keeps React's report of the expected throw out of the test output.
  jest.spyOn(console, 'error').mockImplementation();
  expect(() => renderHook(useToggleTheme)).toThrow('useToggleTheme must be used within a ThemeProvider');
});
