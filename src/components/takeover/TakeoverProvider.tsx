/*
 * Owns the takeover's state and passes it down through the context. Opening and closing each set
 * the React state and tell the animator in the same call, so the two stay in step. A takeover
 * opens from a card through the context or from navigateToView; it closes through the context, a
 * back press or a press on the tab.
 */
import type { BottomTabNavigationProp } from '@react-navigation/bottom-tabs';
import { useNavigation } from '@react-navigation/native';
import { type ReactNode, type RefObject, useCallback, useEffect, useMemo, useRef, useState } from 'react';

import { posthogCapture } from '@/lib/posthog/posthogCapture';
import type { TabRoutes } from '@/navigation/core/routes';
import { useBackPress } from '@/navigation/core/useBackPress';

import { TakeoverContext, type TakeoverView } from './TakeoverContext';

export interface TakeoverAnimatorHandle {
  toggleTakeover: (open: boolean) => void;
}

interface TakeoverProviderProps {
  children: ReactNode;
  /** Opens that view at once, and again whenever another one is asked for. */
  navigateToView?: TakeoverView;
  animatorRef: RefObject<TakeoverAnimatorHandle | null>;
}

/** Lets a card of Today open over the whole day. */
export function TakeoverProvider({ children, navigateToView, animatorRef }: TakeoverProviderProps) {
  const navigation = useNavigation();
  const [isOpen, setIsOpen] = useState(false);
  const [viewToShow, setViewToShow] = useState<TakeoverView>(navigateToView ?? 'dayData');

  const openTakeover = useCallback(
    (view: TakeoverView) => {
      setViewToShow(view);
      setIsOpen(true);
      animatorRef.current?.toggleTakeover(true);
    },
    [animatorRef],
  );
  const closeTakeover = useCallback(() => {
    setIsOpen(false);
    animatorRef.current?.toggleTakeover(false);
    // A later return to Today must not open it again.
    navigation.setParams({ navigateToTakeoverView: undefined });
  }, [animatorRef, navigation]);

  // Runs on mount and when the view asked for changes. Where the prop is fed from the route
  // parameter that closeTakeover clears, asking for dailyMacros, closing and asking again is a
  // change each time, and so opens twice.
  useEffect(() => {
    if (!navigateToView) return;
    posthogCapture('Today Takeover - Opened Programmatically', { view: navigateToView });
    // The day itself lies below all takeovers.
    if (navigateToView === 'dayData') closeTakeover();
    else openTakeover(navigateToView);
  }, [navigateToView, openTakeover, closeTakeover]);

  // Returning true marks the press as handled, so it closes the takeover and does not also leave
  // the screen.
  useBackPress(() => {
    closeTakeover();
    return true;
  }, isOpen);

  // Lets the tab listener read the latest state without subscribing anew at each opening and
  // closing.
  const isOpenNow = useRef(isOpen);
  useEffect(() => {
    isOpenNow.current = isOpen;
  });
  // The function that addListener returns becomes the effect's cleanup; without a parent navigator
  // there is none. A press that comes while this screen is not focused leaves the takeover as it
  // is.
  useEffect(
    () =>
      navigation.getParent<BottomTabNavigationProp<TabRoutes>>()?.addListener('tabPress', () => {
        if (isOpenNow.current && navigation.isFocused()) closeTakeover();
      }),
    [navigation, closeTakeover],
  );

  const takeover = useMemo(
    () => ({ isOpen, viewToShow, openTakeover, closeTakeover }),
    [isOpen, viewToShow, openTakeover, closeTakeover],
  );
  return <TakeoverContext value={takeover}>{children}</TakeoverContext>;
}
