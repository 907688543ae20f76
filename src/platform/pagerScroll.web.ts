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
  const grab = () => {
    isMoved = true;
    begin();
  };
  const settle = () => {
    if (isMoved) rest(node.scrollLeft);
    isMoved = false;
  };
  node.addEventListener('touchstart', grab, { passive: true });
  node.addEventListener('wheel', grab, { passive: true });
  node.addEventListener('scrollend', settle);
  return () => {
    laidOut.disconnect();
    node.removeEventListener('touchstart', grab);
    node.removeEventListener('wheel', grab);
    node.removeEventListener('scrollend', settle);
  };
};
