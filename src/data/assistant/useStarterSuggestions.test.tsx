/*
 * Guards the starter questions against answers that arrive out of order. The hook runs with a
 * stubbed fetch whose replies are held back, the screen context changes while the first request is
 * open, and the replies are then let through one at a time.
 */
import { act, renderHook } from '@testing-library/react-native';

import type { Me } from '@/data/user/getMe';
import { MeContext } from '@/data/user/useMe';

import { useAssistantStore } from './useAssistantStore';
import { useStarterSuggestions } from './useStarterSuggestions';

jest.mock('./useAuthToken', () => ({ getAuthToken: async () => 'token' }));

const user = {
  me: {} as Me,
  backendError: null,
  clearBackendError() {},
  refetchMe: async () => {},
  isFetched: true,
};
const chat = { isVisible: true, messagesCount: 0, isBusy: false, authToken: 'token', onSendMessage() {} };
const questions = (...suggestions: string[]) => Response.json({ suggestions });

test('the questions are about what the screen shows now, whichever answer comes first', async () => {
  const answers: ((answer: Response) => void)[] = [];
  // Each request stays open until its resolver is called, so an index in `answers` is the order in
  // which the requests went out.
  jest.spyOn(globalThis, 'fetch').mockImplementation(() => new Promise((answer) => answers.push(answer)));
  const { setScreenContext } = useAssistantStore.getState();
  setScreenContext({ screen: 'my-data', title: 'No readings' });
  const { result } = renderHook(() => useStarterSuggestions(chat), {
    wrapper: ({ children }) => <MeContext value={user}>{children}</MeContext>,
  });
  await act(async () => setScreenContext({ screen: 'my-data', title: 'Readings of today' }));
  // This reply is outdated by now: it must neither show its question nor end the loading state of
  // the second request.
  await act(async () => answers[0]?.(questions('Why are there no readings?')));
  expect(result.current).toMatchObject({ currentSuggestions: [], isLoadingStarters: true });
  await act(async () => answers[1]?.(questions('How was my day?')));
  expect(result.current).toMatchObject({ currentSuggestions: ['How was my day?'], isLoadingStarters: false });
});
