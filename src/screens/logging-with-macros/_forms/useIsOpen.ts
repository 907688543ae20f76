import { useEffect, useRef } from 'react';

/** The member can leave during a save. Another form may be open when it ends. */
export function useIsOpen(): () => boolean {
  const isOpen = useRef(true);
  useEffect(() => {
    isOpen.current = true;
    return () => void (isOpen.current = false);
  }, []);
  return () => isOpen.current;
}
