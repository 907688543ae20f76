import type * as phone from './pagerScroll';

const hasNode = (view: unknown): view is { getScrollableNode: () => unknown } =>
  typeof view === 'object' && view !== null && 'getScrollableNode' in view;

/** A browser's scroll view knows neither a start nor a rest, so both are read from the page. */
export const followPagerScroll: typeof phone.followPagerScroll = (view, startOffset, { begin, rest }) => {
  const node = hasNode(view) ? view.getScrollableNode() : undefined;
  if (!(node instanceof HTMLElement)) return () => {};
  node.scrollLeft = startOffset;
  // A pager that begins behind another screen has no size yet, and so no place to be moved to.
  const laidOut = new ResizeObserver(() => {
    if (node.clientWidth === 0) return;
    node.scrollLeft = startOffset;
    laidOut.disconnect();
  });
  if (node.clientWidth === 0) laidOut.observe(node);
  // A swipe past the first page would else leave the app for the page before it.
  node.style.overscrollBehaviorX = 'contain';
  let isMoved = false;
  let isDragged = false;
  let isScrolling = false;
  const grab = () => {
    isMoved = true;
    begin();
  };
  const settle = () => {
    if (!isMoved || isScrolling) return;
    isMoved = false;
    rest(node.scrollLeft);
  };
  /** The page hears of a scroll only with the next frame, and of none at all past the last page. */
  const settleUnlessItScrolls = () => requestAnimationFrame(() => requestAnimationFrame(settle));
  const listeners = new AbortController();
  const on = <Name extends keyof HTMLElementEventMap>(
    name: Name,
    hear: (event: HTMLElementEventMap[Name]) => void,
  ) => node.addEventListener(name, hear, { passive: true, signal: listeners.signal });
  const letGo = () => (isDragged ? settleUnlessItScrolls() : settle());
  on('touchstart', () => {
    isDragged = false;
    grab();
  });
  on('touchmove', () => {
    isDragged = true;
    grab();
  });
  on('touchend', letGo);
  on('touchcancel', letGo);
  on('wheel', ({ deltaX, deltaY }) => {
    if (Math.abs(deltaX) <= Math.abs(deltaY)) return;
    grab();
    settleUnlessItScrolls();
  });
  on('scroll', () => {
    isScrolling = true;
  });
  on('scrollend', () => {
    isScrolling = false;
    settle();
  });
  return () => {
    laidOut.disconnect();
    listeners.abort();
  };
};
