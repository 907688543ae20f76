/*
 * Renders the hook with a navigation whose setOptions is a mock, then reads the options of its
 * last call: how the title is cut, and what stands at the left of the header.
 */
import { renderHook } from '@testing-library/react-native';

import { useNewScreenHeaderStyle } from './useNewScreenHeaderStyle';

// The hook calls useNavigation even when it is handed a navigation, and there is no navigator
// around it here.
jest.mock('@react-navigation/native', () => ({ useNavigation: () => undefined }));

function header(title: string, canGoBack: boolean, options?: Parameters<typeof useNewScreenHeaderStyle>[1]) {
  const setOptions = jest.fn();
  const navigation = { canGoBack: () => canGoBack, goBack: () => {}, setOptions };
  renderHook(() => useNewScreenHeaderStyle(title, options, navigation));
  return setOptions.mock.lastCall[0];
}

// A title of 30 is already marked as cut. The third has 35 characters: its first 30 end in two
// spaces, and trimming leaves 28 before the ellipsis.
test.each([
  ['a'.repeat(29), 'a'.repeat(29)],
  ['a'.repeat(30), `${'a'.repeat(30)}…`],
  [`${'a'.repeat(28)}   more`, `${'a'.repeat(28)}…`],
])('the title %j reads %j', (title, shown) => {
  expect(header(title, true)).toMatchObject({ title: shown, headerTitle: shown });
});

test('a screen with nothing behind it has a close button only on request', () => {
  expect(header('Day', false).headerLeft({ canGoBack: false })).toBeNull();
  const { headerLeft } = header('Day', false, { shouldFallbackToCloseButton: true });
  expect(headerLeft({ canGoBack: false }).props.buttonId).toBe('header[Day].closeButton');
  // The caller's options are spread last, so its headerLeft replaces the default one.
  const own = () => null;
  expect(header('Day', true, { headerLeft: own }).headerLeft).toBe(own);
});
