/*
 * Tests how `useQuestionDraft` carries typed text and unanswered questions from one chat to the
 * next. Each `open` mounts the hook as one chat would and `unmount` closes it, so a later `open`
 * with the same draft id reads what the earlier one has stored. `findStoredAnswer` rejects unless
 * a test says otherwise, which the hook treats as no answer found. Each test has a draft id of its
 * own, because nothing here empties the storage in between.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';

import type { AskedQuestion } from '@/data/assistant/AskedQuestion';
import { findStoredAnswer } from '@/data/assistant/findStoredAnswer';
import type { Conversation } from '@/data/messaging/Conversation';
import { persistedKey } from '@/lib/persisted-state/persistedKey';
import { AppStorage } from '@/lib/storage/AppStorage';

import { useQuestionDraft } from './useQuestionDraft';

jest.mock('@/data/assistant/findStoredAnswer');
const search = jest.mocked(findStoredAnswer);
// The reset also clears the recorded calls, on which the tests that count searches depend.
beforeEach(() => void search.mockReset().mockRejectedValue(new Error('Network request failed')));

const question: AskedQuestion = {
  id: '1',
  text: 'How did I sleep?',
  askedAt: 0,
  conversationId: null,
  answeredBefore: 0,
};
interface Chat {
  isVisible?: boolean;
  unanswered?: AskedQuestion;
}
const open = (draftId: string, unanswered?: AskedQuestion, isVisible = true) =>
  renderHook((props: Chat) => useQuestionDraft(draftId, props.isVisible ?? true, props.unanswered), {
    initialProps: { isVisible, unanswered },
  });

test('a question without an answer is found in the next chat, until it has one', async () => {
  const chat = open('new', question);
  expect(chat.result.current.text).toBe('');
  chat.unmount();
  const next = open('new');
  await waitFor(() => expect(next.result.current).toMatchObject({ text: question.text, asked: question }));
  // Passing the question means that this chat now shows it, so the field empties. Taking it away
  // again in the next rerender means that its answer has come, which drops it from the storage.
  next.rerender({ unanswered: question });
  expect(next.result.current).toMatchObject({ text: '', asked: undefined });
  next.rerender({});
  expect(next.result.current.text).toBe('');
  expect(open('new').result.current.text).toBe('');
});

test('what the member writes takes the place of the question, which comes back when she deletes it', async () => {
  const chat = open('other', question);
  act(() => chat.result.current.setText('And'));
  expect(chat.result.current.text).toBe('And');
  expect(open('other').result.current).toMatchObject({ text: 'And', asked: undefined });
  act(() => chat.result.current.setText(''));
  // This chat still shows the question itself, so its field stays empty; only a chat without the
  // question begins with it.
  expect(chat.result.current.text).toBe('');
  const next = open('other');
  await waitFor(() => expect(next.result.current.text).toBe(question.text));
});

test('each of several questions without an answer is found again, the oldest first', async () => {
  const second = { ...question, id: '2', text: 'And last week?' };
  open('several', question).unmount();
  open('several', second).unmount();
  const chat = open('several');
  await waitFor(() => expect(chat.result.current.text).toBe(question.text));
  // Showing the first question and then ending it removes it from the kept ones, so the second is
  // next in line.
  chat.rerender({ unanswered: question });
  chat.rerender({});
  await waitFor(() => expect(chat.result.current).toMatchObject({ text: second.text, asked: second }));
});

test('nothing is looked for when the answer has come to the chat', async () => {
  const chat = open('here', question);
  chat.rerender({});
  // Lets effects and promises settle first, as a search that began late would otherwise go
  // unnoticed.
  await act(async () => {});
  expect(search).not.toHaveBeenCalled();
});

test('a question that was answered after its chat had closed is let go without being shown', async () => {
  open('answered', question).unmount();
  // The hook only asks whether an answer is there, so an empty object will do.
  search.mockResolvedValue({} as Conversation);
  const { result } = open('answered');
  await waitFor(() => expect(AppStorage.getString(persistedKey('questionDraft:answered'))).toBeUndefined());
  expect(result.current.text).toBe('');
});

test.each([
  ['was hidden since it was asked', false],
  ['had found no answer before it was hidden', true],
])(
  'a question that another chat has asked is looked for when the chat comes into view, which %s',
  async (_, isVisible) => {
    const draftId = `hidden ${isVisible}`;
    open(draftId, question).unmount();
    const chat = open(draftId, undefined, isVisible);
    await waitFor(() => expect(chat.result.current.text).toBe(isVisible ? question.text : ''));
    chat.rerender({ isVisible: false });
    await act(async () => {});
    // The hidden chat has not searched at all, and the visible one has searched once without
    // success. Hiding it must not start another search.
    expect(search).toHaveBeenCalledTimes(isVisible ? 1 : 0);
    search.mockResolvedValue({} as Conversation);
    chat.rerender({ isVisible: true });
    // Coming into view makes the hook forget that no answer was found, so the question leaves the
    // field at once and is searched for again. The answer then removes it, and with nothing left
    // the stored value goes too.
    expect(chat.result.current.text).toBe('');
    await waitFor(() =>
      expect(AppStorage.getString(persistedKey(`questionDraft:${draftId}`))).toBeUndefined(),
    );
  },
);

// These are stored as bare text, without the JSON form that the hook writes. `5` is also valid
// JSON, so it shows that the text comes back as a string and not as a number.
test.each(['Is 5', '5'])('the half-written question "%s" of an earlier version is still there', (text) => {
  AppStorage.setString(persistedKey('questionDraft:old'), text);
  expect(open('old').result.current).toMatchObject({ text, asked: undefined });
});
