/*
 * Opens the story screen in a navigator with a home screen beneath it, and checks where the member
 * ends up and what the backend was told. Each test starts from route parameters, as a caller
 * would, and then looks at the current route, the recorded requests or the text on view. Login
 * happens once, before the tests.
 */
import '@test/signedOutPhone';
import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';

import { cacheClient } from '@/data/backend/cacheClient';
import type { UserFeedPage } from '@/data/insights/UserFeed';
import { doLogin } from '@/data/start-up/doLogin';
import { ThemeProvider } from '@/design-system/theme/ThemeProvider';
import { createStack } from '@/navigation/core/createStack';
import { navigationRef } from '@/navigation/core/navigationRef';
import type { RootRoutes } from '@/navigation/core/routes';
import { withStandIn } from '@test/withStandIn';

import { InsightContentViewerModal } from './InsightContentViewerModal';

const standIn = withStandIn();
beforeAll(() => doLogin('ann@example.com', 'sample-password'));

const Stack = createStack();
const Nothing = () => null;

function open(params: RootRoutes['InsightContentViewerModal']) {
  // Home lies beneath the story, so that goBack has a screen to return to and the tests can tell
  // that the story closed.
  const state = { routes: [{ name: 'Home' }, { name: 'InsightContentViewerModal', params }] };
  render(
    <ThemeProvider>
      <ApolloProvider client={cacheClient}>
        <NavigationContainer initialState={state} ref={navigationRef}>
          <Stack.Navigator>
            <Stack.Screen component={Nothing} name="Home" />
            <Stack.Screen component={InsightContentViewerModal} name="InsightContentViewerModal" />
            <Stack.Screen component={Nothing} name="WebModal" />
          </Stack.Navigator>
        </NavigationContainer>
      </ApolloProvider>
    </ThemeProvider>,
  );
}
const currentRoute = () => navigationRef.getCurrentRoute()?.name;
/**
 * Read through a function, so that waitFor sees requests that arrive later.
 */
const marks = () => standIn().requests.map(({ name }) => name);
const story = (id: string, pagedContent: UserFeedPage[], link?: string) => ({
  insight: { id, identifier: id, activeAt: 0, content: { title: 'A story', link, pagedContent } },
});

test('a story counts as read on its last page, where it can be left', async () => {
  const onCompleted = jest.fn();
  open({ ...story('two-pages', [{ pageHeadline: 'One' }, { pageHeadline: 'Two' }]), onCompleted });
  await screen.findByText('One');
  // On the first of two pages 0 + 1 is less than 2, so the story is not completed yet.
  expect(onCompleted).not.toHaveBeenCalled();
  fireEvent.press(screen.getByLabelText('Next page'));
  await screen.findByText('Two');
  expect(onCompleted).toHaveBeenCalledTimes(1);
  // This button is drawn on the last page only, so finding it also shows that the ending has
  // appeared.
  fireEvent.press(screen.getByText('Dismiss'));
  await waitFor(() => expect(currentRoute()).toBe('Home'));
  await waitFor(() => expect(marks()).toContain('DismissInsightModal'));
});

test('a story without pages leads on to its link', async () => {
  open(story('no-pages', [], 'https://example.com/article'));
  await waitFor(() => expect(currentRoute()).toBe('WebModal'));
  // The story itself must be gone from the stack, so that going back from the link leads to Home.
  expect(navigationRef.getRootState()?.routes.map(({ name }) => name)).toEqual(['Home', 'WebModal']);
});

test('a template is loaded by its name, and an unknown one closes the story', async () => {
  open({ insightIdentifier: 'sleep_and_glucose' });
  await screen.findByText('Why it happens');
  // The first tree goes before the second is opened, as both use the same navigationRef.
  screen.unmount();
  open({ insightIdentifier: 'gone' });
  // The loading text comes first; the return to Home follows once the lookup has ended without a
  // story.
  await screen.findByText('Loading content...');
  await waitFor(() => expect(currentRoute()).toBe('Home'));
});
