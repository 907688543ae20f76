import { useNavigation } from '@react-navigation/native';
import { useCallback, useEffect, useRef } from 'react';

import { onBackPress } from '@/platform/backPress';

import { IS_ABOUT_CALLER } from './createStack';
import { getCurrentRoute } from './navigationRef';
import type { ScreenNavigation } from './routes';

interface LeaveGuard {
  /**
   * Whether the screen may not simply close now. Reads the store, not what was drawn last. Hears whether a link or a
   * notification takes the screen away, not the member with a way back.
   */
  mustAsk: (isFromOutside: boolean) => boolean;
  /** Puts the question. `leave` then does what was held back, such as opening what a link leads to. */
  ask: (leave: () => void, isFromOutside: boolean) => void;
}

/**
 * Lets nothing take the screen away without a question: neither the ways back nor a link or a notification. Gives a
 * way to close this screen alone, without the question.
 */
export function useLeaveGuard({ mustAsk, ask }: LeaveGuard): () => void {
  const navigation = useNavigation<ScreenNavigation>();
  const mayLeave = useRef(false);
  const newest = useRef({ mustAsk, ask });
  useEffect(() => {
    newest.current = { mustAsk, ask };
  });
  const leave = useCallback(() => {
    mayLeave.current = true;
    navigation.goBack();
    mayLeave.current = false;
  }, [navigation]);

  useEffect(
    () =>
      navigation.addListener('beforeRemove', (event) => {
        const isFromOutside = !IS_ABOUT_CALLER.has(event.data.action.type);
        if (mayLeave.current || !newest.current.mustAsk(isFromOutside)) return;
        event.preventDefault();
        const place = getCurrentRoute()?.key;
        // The same action does not come here a second time. After a save it may come too late: who has gone on
        // meanwhile stays there.
        const goOn = () =>
          getCurrentRoute()?.key === place ? navigation.dispatch(event.data.action) : leave();
        newest.current.ask(goOn, isFromOutside);
      }),
    [leave, navigation],
  );
  // The phone's way back would come to the question by itself. In a browser nothing else listens to it.
  useEffect(
    () =>
      onBackPress(() => {
        if (!navigation.isFocused() || !newest.current.mustAsk(false)) return false;
        navigation.goBack();
        return true;
      }),
    [navigation],
  );
  return leave;
}
