import { useCallback, useEffect, useRef, useState } from 'react';

/**
 * Keeps a window up until what is in it has left by its own animation. `modalVisible` is for the window,
 * `notifyExitAnimationComplete` for its content.
 */
export function useNativeModalVisibility(
  wanted: boolean,
  { onAfterNativeModalHidden }: { onAfterNativeModalHidden?: () => void } = {},
) {
  const [modalVisible, setModalVisible] = useState(wanted);
  if (wanted && !modalVisible) setModalVisible(true);

  const latest = useRef({ wanted, onAfterNativeModalHidden });
  useEffect(() => {
    latest.current = { wanted, onAfterNativeModalHidden };
  });

  const notifyExitAnimationComplete = useCallback(() => {
    if (!latest.current.wanted) setModalVisible(false);
  }, []);

  const wasVisible = useRef(modalVisible);
  useEffect(() => {
    if (wasVisible.current && !modalVisible) latest.current.onAfterNativeModalHidden?.();
    wasVisible.current = modalVisible;
  }, [modalVisible]);

  return { modalVisible, notifyExitAnimationComplete };
}
