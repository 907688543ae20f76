type Listener = () => void;

const listeners = new Set<Listener>();

/** Shows the invitation now, to whomever and whenever it was shown last. */
export const forceShowAiAssistantsAnnouncement = (): void => listeners.forEach((listener) => listener());

/** Gives the function that ends the subscription. */
export function onAnnouncementRequest(listener: Listener): () => void {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}
