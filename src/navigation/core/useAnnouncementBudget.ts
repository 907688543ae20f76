import { use } from 'react';

import { ModalContext } from './ModalContext';

/** For promotions that are no windows: whether the last one was too short a time ago. */
export function useAnnouncementBudget(): { isPromoHeldBack: boolean } {
  const queue = use(ModalContext);
  if (!queue) throw new Error('useAnnouncementBudget must be used within a ModalQueueProvider');
  return { isPromoHeldBack: queue.isPromoHeldBack };
}
