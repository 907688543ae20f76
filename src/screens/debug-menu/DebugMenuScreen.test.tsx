/*
 * Tests the debug menu through the rendered screen, and the refresh of recommendations by calling
 * its action directly. The screen tests write flag overrides to storage, render the menu inside
 * the providers it needs, and then look at the screen, the storage and the toast store.
 */
import '@test/signedOutPhone';
import { NavigationContainer } from '@react-navigation/native';
import { QueryClientProvider } from '@tanstack/react-query';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { queryClient } from '@/data/backend/queryClient';
import { CHECK_IN_CELEBRATION_STORAGE_KEY_PREFIX } from '@/data/check-ins/checkInCelebrationKeys';
import { ThemeProvider } from '@/design-system/theme/ThemeProvider';
import { useToastStore } from '@/design-system/toast/toastStore';
import { FeatureFlagsContextProvider } from '@/lib/feature-flags/FeatureFlagsContextProvider';
import { storage } from '@/lib/storage/storage';
import { createStack } from '@/navigation/core/createStack';

import { refreshRecommendations } from './_data/debugActions';
import { DebugMenuScreen } from './DebugMenuScreen';

const Stack = createStack();

/**
 * The overrides have to be in storage before the render, so that the flags are there when the
 * provider first looks. The menu sits in a real navigator because it sets its own header.
 */
function open(flags: object) {
  storage.set('@persistedState:featureFlagOverrides', JSON.stringify(flags));
  render(
    <ThemeProvider>
      <QueryClientProvider client={queryClient}>
        <FeatureFlagsContextProvider>
          <NavigationContainer>
            <Stack.Navigator>
              <Stack.Screen component={DebugMenuScreen} name="DebugMenuHome" />
            </Stack.Navigator>
          </NavigationContainer>
        </FeatureFlagsContextProvider>
      </QueryClientProvider>
    </ThemeProvider>,
  );
}

// The search field stands for the whole menu here: it is rendered together with the tools or not
// at all.
test('only those who build the app see the tools', () => {
  open({});
  expect(screen.queryByPlaceholderText('Find a specific debug item')).toBeNull();
});

test('the search finds a tool in any case, which forgets the celebrated days and nothing else', async () => {
  open({ alpha_user: true });
  // Two keys with the shared prefix, to match the 2 in the toast and in the key count below.
  storage.set(`${CHECK_IN_CELEBRATION_STORAGE_KEY_PREFIX}2026-12-01`, true);
  storage.set(`${CHECK_IN_CELEBRATION_STORAGE_KEY_PREFIX}2026-12-02`, true);
  const search = screen.getByPlaceholderText('Find a specific debug item');
  fireEvent.changeText(search, 'CELEBRATIONS');
  expect(screen.queryByText('Component library')).toBeNull();

  // Counted after the two writes and before the press. A fall of exactly 2 shows that no other key
  // went with them.
  const before = storage.getAllKeys().length;
  fireEvent.press(screen.getByText('Clear check-in celebrations'));
  // The press does not wait for the tool to finish, so the toast is polled for.
  await waitFor(() =>
    expect(useToastStore.getState().shown?.text2).toBe('Removed 2 stored celebration states'),
  );
  expect(storage.getAllKeys()).toHaveLength(before - 2);

  fireEvent.changeText(search, 'no such tool');
  expect(screen.getByText('No debug items match your search term.')).toBeTruthy();
});

// One row for each outcome: a result, null, and a rejected promise. In the last case the action
// has to catch the error itself, or the awaited call would fail the test.
test.each([
  [async () => true, 'Recommendations updated!'],
  [async () => null, 'Recommendations update failed'],
  [() => Promise.reject(new Error('No network')), 'Error updating recommendations'],
])('a refresh of the recommendations always tells how it went', async (create, text1) => {
  await refreshRecommendations(create);
  expect(useToastStore.getState().shown).toMatchObject({ text1 });
});
