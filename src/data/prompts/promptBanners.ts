import { createMemberStore } from '@/lib/memberStore';

/** A short call to action over the header of Today. */
export interface BannerPrompt {
  id: string;
  message: string;
  /** The prompt stays until it is hidden. */
  onPress: () => void;
  /** Runs before the prompt leaves. */
  onClose?: () => void;
  /** Runs once, when the prompt is first on view. */
  onShow?: () => void;
  buttonId?: string;
  closeButtonId?: string;
  backgroundColor?: string;
  /** A promotion, of which there is one in 72 hours. */
  countedPromo?: boolean;
}

/** Only the first is on view; the next one follows when it leaves. */
export const usePromptBannerStore = createMemberStore<{ queue: BannerPrompt[] }>('promptBanners', () => ({
  queue: [],
}));

/** A prompt that is queued already stays as it is. */
export const showPrompt = (prompt: BannerPrompt): void =>
  usePromptBannerStore.setState(({ queue }) =>
    queue.some(({ id }) => id === prompt.id) ? {} : { queue: [...queue, prompt] },
  );

export const hidePrompt = (id: string): void =>
  usePromptBannerStore.setState(({ queue }) => ({ queue: queue.filter((prompt) => prompt.id !== id) }));

/** For the member, who has seen enough of it. */
export function closePrompt({ id, onClose }: BannerPrompt): void {
  onClose?.();
  hidePrompt(id);
}
