/*
 * Gives a window a place in a shared queue and says when it may show. Wanting to show registers a
 * place, whose id is kept in state; once the context names that id as the active one, the window
 * becomes visible and is reported as shown. The place is given back on dismissal, on unmount, or
 * after the window has not wanted to show for a while. Without a surrounding context there is no
 * waiting for a turn.
 */
import { use, useCallback, useEffect, useRef, useState } from 'react';

import { ModalContext, type ModalOptions } from './ModalContext';
import { navigationRef } from './navigationRef';

/** A window keeps its place that long after it stopped wanting to show. */
const RELEASE_AFTER_MS = 1200;

/** The screens that no queued window may cover. */
export const shouldNotDisplayModalOnScreen = (routeName: string): boolean => routeName === 'WhatsNewModal';

function isOnScreenWithoutWindows(): boolean {
  // Before the container is ready no route is known, and windows are not held back.
  const route = navigationRef.isReady() ? navigationRef.getCurrentRoute() : undefined;
  return route !== undefined && shouldNotDisplayModalOnScreen(route.name);
}

/** Lets one window at a time ask for the member's attention: show it while `isVisible`. */
export function useModalQueue(
  wantsToShow: boolean,
  onDismiss?: () => void,
  { countedPromo = false }: ModalOptions = {},
): { isVisible: boolean; onModalDismiss: () => void } {
  const queue = use(ModalContext);
  const { register, updateRegistration, unregister, markModalShown, recordPromoShown } = queue || {};
  const [id, setId] = useState<string>();
  // A ref, so that `release` sees the place at once; the `id` in state is there to draw again.
  const held = useRef<{ id: string; countedPromo: boolean }>(undefined);
  const reported = useRef<string>(undefined);

  const release = useCallback(() => {
    if (!held.current) return;
    unregister?.(held.current.id);
    held.current = undefined;
    setId(undefined);
  }, [unregister]);

  useEffect(() => release, [release]);

  useEffect(() => {
    if (!register) return;
    if (!wantsToShow) {
      // Wanting to show again within 1200 ms clears the timer, so the window keeps its id and its
      // place.
      const timer = setTimeout(release, RELEASE_AFTER_MS);
      return () => clearTimeout(timer);
    }
    if (!held.current) {
      held.current = { id: register({ countedPromo }), countedPromo };
      setId(held.current.id);
    } else if (held.current.countedPromo !== countedPromo) {
      held.current.countedPromo = countedPromo;
      updateRegistration?.(held.current.id, { countedPromo });
    }
  }, [wantsToShow, countedPromo, register, updateRegistration, release]);

  // Until a place is registered `id` is undefined, and must not match a queue that has no active
  // window.
  const isItsTurn = !queue || (id !== undefined && queue.activeModalID === id);
  const isVisible = wantsToShow && isItsTurn && !isOnScreenWithoutWindows();

  useEffect(() => {
    // Hiding and showing again under the same id is not counted twice.
    if (!isVisible || !id || reported.current === id) return;
    reported.current = id;
    markModalShown?.(id);
    if (countedPromo) recordPromoShown?.();
  }, [isVisible, id, countedPromo, markModalShown, recordPromoShown]);

  const onModalDismiss = useCallback(() => {
    // Without a context nothing is held here, so only `onDismiss` can end the showing.
    release();
    onDismiss?.();
  }, [release, onDismiss]);

  return { isVisible, onModalDismiss };
}
