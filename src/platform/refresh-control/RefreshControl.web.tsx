import { type PropsWithChildren, useEffect, useRef } from 'react';
import { ActivityIndicator, type RefreshControlProps, StyleSheet, View } from 'react-native';

const PULL = 80;
/** The content follows the finger at a third of its way. */
const RESISTANCE = 3;

const pointOf = (event: TouchEvent | MouseEvent) => ('touches' in event ? event.touches[0] : event);

/** The browser has no such control: here a pull of 80 points from the top with a finger or the mouse runs it. */
export function RefreshControl({
  onRefresh,
  children,
  style,
  tintColor,
}: PropsWithChildren<RefreshControlProps>) {
  const view = useRef<View>(null);
  const spinner = useRef<View>(null);
  const latest = useRef(onRefresh);
  useEffect(() => {
    latest.current = onRefresh;
  });
  useEffect(() => {
    const node: unknown = view.current;
    const scroller = node instanceof Element ? node.firstElementChild : null;
    if (!(scroller instanceof HTMLElement)) return;
    // Otherwise the browser answers the same pull by loading the page anew.
    scroller.style.overscrollBehaviorY = 'contain';
    let start: { clientX: number; clientY: number } | undefined;
    let pulled = 0;
    const sign: unknown = spinner.current;
    const show = (distance: number, transition: string) => {
      if (sign instanceof HTMLElement) {
        // It is in full view where letting go refreshes, and rests while nobody pulls.
        sign.style.display = distance ? 'flex' : 'none';
        sign.style.opacity = String(Math.min(1, distance / PULL) ** 2);
      }
      scroller.style.transition = transition;
      scroller.style.transform = distance ? `translateY(${distance / RESISTANCE}px)` : '';
    };
    const begin = (event: TouchEvent | MouseEvent) => {
      start = scroller.scrollTop <= 0 ? pointOf(event) : undefined;
      pulled = 0;
    };
    const move = (event: TouchEvent | MouseEvent) => {
      const point = pointOf(event);
      if (!start || !point) return;
      const [across, down] = [Math.abs(point.clientX - start.clientX), point.clientY - start.clientY];
      // A finger that goes sideways first, or scrolls, does not pull.
      if (!pulled && (across > Math.abs(down) || down < 0)) start = undefined;
      else show((pulled = Math.max(0, down)), 'none');
    };
    const end = () => {
      if (pulled) show(0, 'transform 200ms ease-out');
      if (start && pulled >= PULL) latest.current?.();
      start = undefined;
      pulled = 0;
    };
    const stop = new AbortController();
    const options = { passive: true, signal: stop.signal };
    for (const [press, drag, release] of [
      ['touchstart', 'touchmove', 'touchend'],
      ['mousedown', 'mousemove', 'mouseup'],
    ] as const) {
      scroller.addEventListener(press, begin, options);
      window.addEventListener(drag, move, options);
      window.addEventListener(release, end, options);
    }
    return () => stop.abort();
  }, []);
  return (
    <View ref={view} style={[style, { overflow: 'hidden' }]}>
      {children}
      <View aria-hidden ref={spinner} style={styles.spinner}>
        <ActivityIndicator color={tintColor} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  spinner: { alignSelf: 'center', display: 'none', pointerEvents: 'none', position: 'absolute', top: 4 },
});
