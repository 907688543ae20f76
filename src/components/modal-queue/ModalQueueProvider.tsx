/*
 * Keeps a list of the windows that want to show and names one of them as active through the
 * context. A window registers and gets an id, compares it with activeModalID, reports when it is
 * shown and unregisters when it has gone, which lets the next one come. Promotions that count are
 * passed over while the last one is less than 72 hours old.
 */
import { type ReactNode, useCallback, useLayoutEffect, useMemo, useRef, useState } from 'react';

import { useAssistantStore } from '@/data/assistant/useAssistantStore';
import { useMe } from '@/data/user/useMe';
import { useUserValue } from '@/data/user/useUserValue';
import { useDoOnAppForegrounded } from '@/lib/hooks/useDoOnAppForegrounded';
import { ModalContext, type ModalOptions, type ModalQueue } from '@/navigation/core/ModalContext';

const PROMO_BUDGET_MS = 72 * 60 * 60 * 1000;
const LAST_PROMO = 'last_promo_shown_at';

interface Entry {
  id: string;
  countedPromo: boolean;
}
interface LastPromo {
  shownAt?: number;
}

const createId = () => Math.random().toString(36).slice(2, 11);

/** When the member last saw a promotion, on this phone or another. */
function useLastPromo() {
  const { me } = useMe();
  const [{ shownAt }, set] = useUserValue<LastPromo>(LAST_PROMO, {});
  // Wrapping in Object turns a missing member or value into an empty object, so that reading
  // shownAt gives undefined instead of throwing.
  const fromBackend: LastPromo = Object(Object(me?.userValues)[LAST_PROMO]);
  return [Math.max(shownAt ?? 0, fromBackend.shownAt ?? 0), set] as const;
}

/** Shows the app's windows one after the other. */
export function ModalQueueProvider({ children }: { children: ReactNode }) {
  const [entries, setEntries] = useState<readonly Entry[]>([]);
  const [shownId, setShownId] = useState<string>();
  // Stands still while the app is open, so a promotion does not pop up in the middle of use just
  // because its wait ran out.
  const [now, setNow] = useState(Date.now);
  useDoOnAppForegrounded(() => setNow(Date.now()));
  const [lastPromoAt, setLastPromo] = useLastPromo();

  const isPromoHeldBack = lastPromoAt > 0 && now - lastPromoAt < PROMO_BUDGET_MS;
  // The window on screen keeps its turn, even a promotion whose own record has just used up the
  // budget. Once it has unregistered, its id matches nothing and the first allowed entry follows:
  // of a held-back promotion and another window, the other.
  const active =
    entries.find(({ id }) => id === shownId) ??
    entries.find(({ countedPromo }) => !countedPromo || !isPromoHeldBack);
  // The assistant lies over all screens, and no window covers it.
  const isAssistantOpen = useAssistantStore((store) => store.isModalVisible);
  const activeModalID = isAssistantOpen ? undefined : active?.id;
  const isScreenCovered = isAssistantOpen || !!active;

  // Lets the actions read current values while they keep their identity, so windows need not
  // register again whenever the queue changes.
  const newest = useRef({ activeModalID, setLastPromo });
  // It runs before the effects of the windows, which ask for it.
  useLayoutEffect(() => {
    newest.current = { activeModalID, setLastPromo };
  });

  /** Windows register while screens are drawn, so the list changes a turn later. */
  const changeSoon = useCallback((change: (before: readonly Entry[]) => readonly Entry[]) => {
    setTimeout(() => setEntries(change), 0);
  }, []);

  const actions = useMemo(
    () => ({
      register({ countedPromo = false }: ModalOptions = {}) {
        const id = createId();
        changeSoon((before) => [...before, { id, countedPromo }]);
        return id;
      },
      // Replaces the entry where it stands, so a window keeps its place in the queue.
      updateRegistration: (id: string, { countedPromo = false }: ModalOptions) =>
        changeSoon((before) => before.map((entry) => (entry.id === id ? { id, countedPromo } : entry))),
      unregister: (id: string) => changeSoon((before) => before.filter((entry) => entry.id !== id)),
      // A late report from a window that is no longer active is ignored, or it could claim the
      // turn of another.
      markModalShown(id: string) {
        if (id === newest.current.activeModalID) setShownId(id);
      },
      recordPromoShown: () => newest.current.setLastPromo({ shownAt: Date.now() }),
    }),
    [changeSoon],
  );
  const queue: ModalQueue = useMemo(
    () => ({ ...actions, activeModalID, isPromoHeldBack, isScreenCovered }),
    [actions, activeModalID, isPromoHeldBack, isScreenCovered],
  );
  return <ModalContext value={queue}>{children}</ModalContext>;
}
