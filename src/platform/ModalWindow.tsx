import { useEffect, useRef, useState } from 'react';
import { Modal, type ModalProps } from 'react-native';

import './windowFocus';

/** How long the phone's own animations of a window take. */
const ANIMATION_MS = 300;

/**
 * The phone's window over all screens. React Native tells only on iOS when a window has gone, so this one
 * does it itself, everywhere alike: once, after the window has left the screen.
 */
export function ModalWindow({ onDismiss, visible = false, animationType = 'none', ...props }: ModalProps) {
  const latest = useRef(onDismiss);
  const isShown = useRef(false);
  const [isWanted, setIsWanted] = useState(visible);
  if (visible && !isWanted) setIsWanted(true);
  useEffect(() => {
    latest.current = onDismiss;
  });
  useEffect(() => {
    if (visible) isShown.current = true;
    if (visible || !isShown.current) return;
    const report = () => {
      isShown.current = false;
      latest.current?.();
    };
    const timer = setTimeout(report, animationType === 'none' ? 0 : ANIMATION_MS);
    return () => clearTimeout(timer);
  }, [visible, animationType]);
  // A page draws at once, also when it has many windows that may never open.
  return isWanted && <Modal {...props} animationType={animationType} visible={visible} />;
}
