/*
 * Checks the banner queue through its public functions: order, duplicates, closing and hiding.
 */
import {
  type BannerPrompt,
  closePrompt,
  hidePrompt,
  showPrompt,
  usePromptBannerStore,
} from './promptBanners';

const prompt = (id: string, more?: Partial<BannerPrompt>) => ({ id, message: id, onPress() {}, ...more });
const messages = () => usePromptBannerStore.getState().queue.map(({ message }) => message);

test('prompts wait in their order, each once', () => {
  // The queue is still whole here, which proves that onClose runs before the prompt is removed.
  const onClose = jest.fn(() => expect(messages()).toEqual(['a', 'b', 'c']));
  const first = prompt('a', { onClose });
  [first, prompt('b'), prompt('a', { message: 'again' }), prompt('c')].forEach(showPrompt);
  closePrompt(first);
  expect(onClose).toHaveBeenCalledTimes(1);
  hidePrompt('c');
  // Hiding an id that has already left changes nothing.
  hidePrompt('c');
  expect(messages()).toEqual(['b']);
});
