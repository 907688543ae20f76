/*
 * Checks which bottom padding a scrolling page or list ends up with, inside the tab bar's provider
 * and without it. Each case finds the scroller by its test ID and flattens its content style
 * first, since that may be a nested array in which the last value wins.
 */
import { render, screen } from '@testing-library/react-native';
import { StyleSheet, Text } from 'react-native';

import { TideraScrollView } from '@/design-system/layout/TideraScrollView';
import { FloatingTabBarProvider } from '@/navigation/core/floatingTabBar';

import { TideraFlatList } from './TideraFlatList';

const list = (paddingBottom: number, floatingTabBarPadding?: boolean) => (
  <TideraFlatList
    contentContainerStyle={{ paddingBottom }}
    data={['row']}
    floatingTabBarPadding={floatingTabBarPadding}
    renderItem={() => <Text>row</Text>}
    testID="scroller"
  />
);
const page = (paddingBottom: number, horizontal?: boolean) => (
  <TideraScrollView contentContainerStyle={{ paddingBottom }} horizontal={horizontal} testID="scroller" />
);

// The page goes from 16 to 104, which is 88 more, while the list's 10 becomes 88 in all and not
// 98. Scrolling sideways or `floatingTabBarPadding` set to false leaves the given number as it
// was.
test.each([
  ['a page', page(16), 104],
  ['a page that scrolls sideways', page(16, true), 16],
  ['a list', list(10), 88],
  ['a list that goes without', list(10, false), 10],
])('under the tab bar %s ends clear of it', (_, scroller, padding) => {
  render(<FloatingTabBarProvider>{scroller}</FloatingTabBarProvider>);
  const { contentContainerStyle } = screen.getByTestId('scroller').props;
  expect(StyleSheet.flatten(contentContainerStyle).paddingBottom).toBe(padding);
});

test('outside the tabs a page keeps its own padding', () => {
  render(page(16));
  const { contentContainerStyle } = screen.getByTestId('scroller').props;
  expect(StyleSheet.flatten(contentContainerStyle).paddingBottom).toBe(16);
});
