import { createContext } from 'react';

export interface ModalOptions {
  /** A promotion: all of them together share one showing in 72 hours. */
  countedPromo?: boolean;
}

export interface ModalQueue {
  /** Gives the new entry's id at once. */
  register: (options?: ModalOptions) => string;
  updateRegistration: (id: string, options: ModalOptions) => void;
  unregister: (id: string) => void;
  markModalShown: (id: string) => void;
  recordPromoShown: () => void;
  activeModalID: string | undefined;
  /** A window or the assistant lies over the screens. */
  isScreenCovered: boolean;
  isPromoHeldBack: boolean;
}

/** False outside a provider: then a window shows whenever it wants to. */
export const ModalContext = createContext<ModalQueue | false>(false);
