import type { PressAreaProps } from './PressArea';
import { isSecondTapOnNewControl } from './secondTaps';
import { addToTouchArea } from './touchArea';

export type Control = Pick<
  PressAreaProps,
  'disabled' | 'hitSlop' | 'onActiveStateChange' | 'onLongPress' | 'onPress'
> & {
  /** The key of the route on which it lies. */
  screen?: string;
};

interface Press {
  node: Element;
  control: Control;
  x: number;
  y: number;
  longPress?: ReturnType<typeof setTimeout>;
}

const LONG_PRESS_MS = 500;
/** A finger that moves further scrolls or drags. */
const MOST_MOVEMENT = 10;
/** What the browser, or a text, answers itself. */
const OTHERS = 'a, button, input, textarea, select, video, [role=button], [role=link], [role=slider]';

/** Marks the control that a finger rests on, which need not be the one under it. */
const HELD = 'data-held';

const controls = new Map<Element, () => Control>();
const since = new WeakMap<Element, number>();
/** One that has nothing to press lets the finger through; a disabled one keeps it. */
const takesTouch = ({ disabled, onLongPress, onPress }: Control) =>
  Boolean(disabled || onPress || onLongPress);
let press: Press | undefined;
let released: Control | undefined;

/** The control that the finger touches, or "other" when something else there takes presses itself. */
function findTouched(target: EventTarget | null): Element | 'other' | undefined {
  for (let node = target instanceof Element ? target : null; node; node = node.parentElement) {
    const read = controls.get(node);
    if (read && takesTouch(read())) return node;
    if (!read && node.matches(OTHERS)) return 'other';
  }
  return undefined;
}

/** How far the point lies from the element; nothing when it does not answer there. */
function measureGap(node: Element, { hitSlop }: Control, x: number, y: number): number | undefined {
  const box = node.getBoundingClientRect();
  const more = addToTouchArea(box, hitSlop);
  const isInReach =
    x >= box.left - more.left &&
    x <= box.right + more.right &&
    y >= box.top - more.top &&
    y <= box.bottom + more.bottom;
  if (!isInReach) return undefined;

  const nearestX = Math.min(Math.max(x, box.left + 1), box.right - 1);
  const nearestY = Math.min(Math.max(y, box.top + 1), box.bottom - 1);
  // What a window or a scroll view's edge covers cannot be meant.
  if (!node.contains(document.elementFromPoint(nearestX, nearestY))) return undefined;
  return Math.hypot(x - nearestX, y - nearestY);
}

/** A small control answers beyond its edges too, up to halfway to its neighbour, and before the card that it lies on. */
function findControl(target: EventTarget | null, x: number, y: number): Element | undefined {
  const touched = findTouched(target);
  if (touched === 'other') return undefined;
  let found = touched;
  let smallestGap = Infinity;
  for (const [node, read] of controls) {
    const control = read();
    if (!takesTouch(control) || node === touched || (touched && !touched.contains(node))) continue;
    const gap = measureGap(node, control, x, y);
    if (gap === undefined || gap >= smallestGap) continue;
    found = node;
    smallestGap = gap;
  }
  return found;
}

function end(): Control | undefined {
  const ended = press;
  press = undefined;
  clearTimeout(ended?.longPress);
  ended?.node.removeAttribute(HELD);
  ended?.control.onActiveStateChange?.(false);
  return ended?.control;
}

function begin(event: PointerEvent): void {
  const { button, isPrimary, pointerType, target, clientX: x, clientY: y } = event;
  end();
  released = undefined;
  const node = button === 0 && isPrimary ? findControl(target, x, y) : undefined;
  const control = node && controls.get(node)?.();
  if (!node || !control || control.disabled) return;
  const isSecondTap = () => isSecondTapOnNewControl(since.get(node) ?? 0, control.screen, event.timeStamp);
  if (pointerType === 'touch' && isSecondTap()) return;
  press = { node, control, x, y };
  node.setAttribute(HELD, '');
  if (control.onLongPress) {
    press.longPress = setTimeout(() => {
      end();
      control.onLongPress?.();
    }, LONG_PRESS_MS);
  }
  control.onActiveStateChange?.(true);
}

function follow({ clientX, clientY }: PointerEvent): void {
  if (press && Math.hypot(clientX - press.x, clientY - press.y) > MOST_MOVEMENT) end();
}

function release(): void {
  released = end();
}

function click({ detail, target }: MouseEvent): void {
  // Keys and screen readers click without a finger.
  const touched = detail === 0 ? findTouched(target) : undefined;
  const control = touched instanceof Element ? controls.get(touched)?.() : released;
  released = undefined;
  if (!control?.disabled) control?.onPress?.();
}

function pressKey(event: KeyboardEvent): void {
  const { target } = event;
  const touched = target instanceof Element && controls.has(target) && findTouched(target);
  const control = touched instanceof Element && controls.get(touched)?.();
  if (!control || control.disabled || event.repeat || (event.key !== 'Enter' && event.key !== ' ')) return;
  event.preventDefault();
  control.onPress?.();
}

/** The browser takes each listener once, however often it is given. */
function listen(): void {
  document.addEventListener('pointerdown', begin, true);
  document.addEventListener('pointermove', follow, true);
  document.addEventListener('pointerup', release, true);
  // The browser takes the finger over for scrolling.
  document.addEventListener('pointercancel', end, true);
  document.addEventListener('click', click, true);
  document.addEventListener('keydown', pressKey, true);
}

/** Lets the element take presses until the function that comes back is called. */
export function takePresses(node: Element, read: () => Control): () => void {
  if (controls.size === 0) listen();
  controls.set(node, read);
  since.set(node, performance.now());
  return () => void controls.delete(node);
}

export const getControlsIn = (node: Element): Control[] =>
  [...controls].filter(([element]) => node.contains(element)).map(([, read]) => read());
