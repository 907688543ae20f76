/*
 * Checks where the hook sends each kind of link. Web pages, support and URL opening are mocked,
 * whereas the assistant's store is real and is inspected through its state. The table covers links
 * that end in a web page, and the second test covers the rest.
 */
import { renderHook } from '@testing-library/react-native';

import { useAssistantStore } from '@/data/assistant/useAssistantStore';
import { showHelpScoutContactForm } from '@/data/support-chat/helpScout';
import { APP_LINKING_PREFIX, APP_ROOT_LINKING_PREFIX } from '@/navigation/core/links';
import { useNavigateToWebScreen } from '@/navigation/core/useNavigateToWebScreen';
import { openUrl } from '@/platform/openUrl';

import { useHandleInsightActionUrl } from './useHandleInsightActionUrl';

jest.mock('@/data/support-chat/helpScout');
jest.mock('@/navigation/core/useNavigateToWebScreen');
jest.mock('@/platform/openUrl');

const openPage = jest.fn();
beforeEach(() => {
  // Clears recorded calls, which the counts below depend on. The mocks of openUrl and the contact
  // form must return promises, because the hook calls catch on their results.
  jest.clearAllMocks();
  jest.mocked(useNavigateToWebScreen).mockReturnValue(openPage);
  jest.mocked(openUrl).mockResolvedValue();
  jest.mocked(showHelpScoutContactForm).mockResolvedValue();
});

const follow = (url?: string, title?: string) =>
  renderHook(useHandleInsightActionUrl).result.current({ url, title });

test.each([
  ['/labs', '/labs?darkMode=true&appMode=true', true],
  [`${APP_ROOT_LINKING_PREFIX}/labs?from=story`, '/labs?darkMode=true&appMode=true', true],
  ['https://example.com/labs/results', 'https://example.com/labs/results', undefined],
  ['https://[', 'https://[', undefined],
  [
    'https://example.com/home/metabolic-kit?darkMode=true&appMode=true',
    expect.stringMatching(/\/walkin$/),
    undefined,
  ],
])('%s opens a page in the app', (link, url, shouldAuthenticate) => {
  follow(link, 'Labs');
  expect(openPage.mock.calls).toEqual([[expect.objectContaining({ url, title: 'Labs', openInModal: true })]]);
  // Checked separately because undefined here stands for an option that was not passed.
  expect(openPage.mock.calls[0][0].shouldAuthenticate).toBe(shouldAuthenticate);
});

test('other links lead to the app, to support and to the assistant', () => {
  // Without a URL nothing happens. The count of one openUrl call at the end covers this case as
  // well.
  follow();
  follow(`${APP_LINKING_PREFIX}/learn/abc`);
  expect(openUrl).toHaveBeenCalledWith('tiderahealth://learn/abc');
  // Both %20 and + have to arrive as spaces.
  follow('mailto:care@example.com?subject=Help%20me&body=Hi+there');
  expect(showHelpScoutContactForm).toHaveBeenCalledWith('Help me', 'Hi there');
  follow(`${APP_LINKING_PREFIX}/AskQuorvi`, 'Protein first');
  expect(useAssistantStore.getState().pendingLaunchRequest).toMatchObject({
    initialMessage: expect.stringContaining('"Protein first"'),
  });
  expect(openPage).not.toHaveBeenCalled();
  expect(openUrl).toHaveBeenCalledTimes(1);
});
