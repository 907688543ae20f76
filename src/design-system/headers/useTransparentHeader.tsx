/*
 * Ties one scroll position to both the scroll view and the gradient over it: scrollHandler writes
 * scrollY, and the gradient takes its opacity from it. The screen must attach the handler and
 * render the gradient itself, or nothing fades.
 */
import { useMemo } from 'react';

import { transparentHeaderOptions } from './navigatorOptions';
import { ScrollFadeHeaderOverlay } from './ScrollFadeHeaderOverlay';
import { useHeaderHeightPatched } from './useHeaderHeightPatched';
import { useScrollFadeHeader } from './useScrollFadeHeader';

/** All that a screen needs whose content scrolls under its header. */
export function useTransparentHeader() {
  const { scrollY, scrollHandler } = useScrollFadeHeader();
  const headerHeight = useHeaderHeightPatched();
  const scrollViewProps = useMemo(
    () => ({ shouldUseAnimatedScrollView: true, onScroll: scrollHandler, scrollEventThrottle: 16 }),
    [scrollHandler],
  );
  // This is a component made inside a hook. Without the memo each render would make a new
  // component type, and React would unmount the gradient and mount it again.
  const ScrollFadeGradient = useMemo(
    () =>
      ({ height }: { height?: number }) => <ScrollFadeHeaderOverlay height={height} scrollY={scrollY} />,
    [scrollY],
  );
  return {
    scrollY,
    scrollHandler,
    headerHeight,
    headerOptions: transparentHeaderOptions,
    scrollViewProps,
    ScrollFadeGradient,
  };
}
