/*
 * Drives the store through getState, without rendering anything. The calls build on each other, so
 * each expectation depends on the order of the steps before it.
 */
import { useAssistantStore } from './useAssistantStore';

const store = () => useAssistantStore.getState();

test('a request to chat keeps the screen on which it was made, and is handed out once', () => {
  store().setScreenContext({ screen: 'today' });
  store().requestQuorviChat('What did I eat?');
  // Replaces the first request: there is one slot and no queue.
  store().requestQuorviChat('How did I sleep?');
  // Comes after the request, to show that the request holds the context from the moment it was
  // made.
  store().setScreenContext({ screen: 'my-data' });
  expect(store().consumePendingLaunchRequest()).toEqual({
    type: 'chat',
    initialMessage: 'How did I sleep?',
    screenContext: { screen: 'today' },
  });
  expect(store().consumePendingLaunchRequest()).toBeNull();
});

test('each opening begins without what an earlier one left', () => {
  store().openInboxWithAssistantMessage('You have a dose due.', { screen: 'glp1_log_suggestion' });
  store().openModal('Hello');
  expect(store()).toMatchObject({
    modalMode: 'quorvi',
    initialMessage: 'Hello',
    initialAssistantMessage: null,
    chatLaunchContext: null,
  });
  store().openModalWithConversation('7');
  expect(store()).toMatchObject({ modalMode: 'inbox', targetConversationId: '7', initialMessage: null });
  store().closeModal();
  // Closing leaves the mode as it was and clears only the opening.
  expect(store()).toMatchObject({ isModalVisible: false, modalMode: 'inbox', targetConversationId: null });
});
