import { createContext, type ReactNode, use, useCallback, useLayoutEffect, useRef } from 'react';

const IsReachable = createContext<() => boolean>(() => true);

/** Asks whether a member can get at this place now. What is there is not drawn anew when that changes. */
export const useIsReachable = (): (() => boolean) => use(IsReachable);

/** Tells what is inside when it waits behind other things, such as in a closed menu. */
export function Reach({ children, when }: { children: ReactNode; when: boolean }) {
  const isOuterReachable = use(IsReachable);
  const latest = useRef(when);
  useLayoutEffect(() => {
    latest.current = when;
  });
  const isReachable = useCallback(() => latest.current && isOuterReachable(), [isOuterReachable]);
  return <IsReachable value={isReachable}>{children}</IsReachable>;
}
