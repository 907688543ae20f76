import { NavigationContext } from '@react-navigation/native';
import { createContext, type ReactNode, type RefObject, use, useEffect, useState } from 'react';

import type { Measurable } from '@/platform/measureInWindow';
import { useIsReachable } from '@/platform/Reach';

interface Standing {
  view: RefObject<Measurable | null>;
  /** Toasts go a short way for it, and none for a whole row or card. */
  isMinor: boolean;
  /** Screens and layers stay open behind the one on view. */
  isInFront: () => boolean;
}

/** What of one window a toast may not cover. */
type LowerEdge = Set<Standing>;

const createLowerEdge = (): LowerEdge => new Set();

/** Without a window of its own a view stands among the screens. */
const LowerEdgeContext = createContext(createLowerEdge());

export const useLowerEdge = (): LowerEdge => use(LowerEdgeContext);

/** What is inside has a window, and toasts, of its own. */
export const LowerEdgeProvider = ({ children }: { children: ReactNode }) => (
  <LowerEdgeContext value={useState(createLowerEdge)[0]}>{children}</LowerEdgeContext>
);

/**
 * Keeps toasts off a view. All controls, fields and bars do it themselves, so that no screen has to think of the toasts
 * that it may show.
 */
export function useStaysFree(view: RefObject<Measurable | null>, { isMinor = false } = {}): void {
  const edge = useLowerEdge();
  const navigation = use(NavigationContext);
  const isReachable = useIsReachable();
  useEffect(() => {
    const one: Standing = {
      view,
      isMinor,
      isInFront: () => isReachable() && (navigation?.isFocused() ?? true),
    };
    edge.add(one);
    return () => void edge.delete(one);
  }, [edge, isMinor, isReachable, navigation, view]);
}
