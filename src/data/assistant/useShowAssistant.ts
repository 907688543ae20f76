import { useFocusEffect } from '@react-navigation/native';
import isEqual from 'fast-deep-equal';
import { useCallback, useMemo, useState } from 'react';

import type { AssistantScreenContext } from './AssistantScreenContext';
import { useAssistantStore } from './useAssistantStore';
import { useTideraGuideButtonEnabled } from './useTideraGuideButtonEnabled';

interface Options {
  hideOnBlur?: boolean;
  showOnMount?: boolean;
  enabled?: boolean;
}

/** One record as long as its content is the same, so that a redrawn screen says nothing new. */
function useSteadyContext(context: AssistantScreenContext): AssistantScreenContext {
  const [held, setHeld] = useState(context);
  if (isEqual(held, context)) return held;
  setHeld(context);
  return context;
}

/**
 * Shows the assistant's button on a screen, and tells the assistant what the member sees there. A screen that is drawn
 * behind another one says nothing.
 */
export function useShowAssistant(
  screenContext: AssistantScreenContext,
  { hideOnBlur = true, showOnMount = true, enabled = true }: Options = {},
) {
  const isOn = useTideraGuideButtonEnabled();
  const context = useSteadyContext(screenContext);
  const { showAssistant, hideAssistant, setScreenContext } = useAssistantStore.getState();

  useFocusEffect(
    useCallback(() => {
      if (!enabled) hideAssistant();
      else if (isOn && showOnMount) showAssistant(context);
      else if (isOn) {
        hideAssistant();
        setScreenContext(context);
      }
      if (!isOn || !enabled || !hideOnBlur) return undefined;
      return () => {
        // A screen that opens over this one speaks before this one hears that it is left.
        if (useAssistantStore.getState().screenContext === context) hideAssistant();
      };
    }, [context, enabled, hideAssistant, hideOnBlur, isOn, setScreenContext, showAssistant, showOnMount]),
  );
  return useMemo(() => {
    const whenOn =
      <A extends unknown[]>(run: (...input: A) => void) =>
      (...input: A) => {
        if (isOn) run(...input);
      };
    return {
      showAssistant: whenOn(() => showAssistant(context)),
      hideAssistant: whenOn(hideAssistant),
      updateContext: whenOn((change: Partial<AssistantScreenContext>) =>
        setScreenContext({ ...context, ...change }),
      ),
    };
  }, [context, hideAssistant, isOn, setScreenContext, showAssistant]);
}
