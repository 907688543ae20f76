/** Above the open keyboard. */
const OPEN = 5;
/** Above the edge of the screen, or what the phone keeps free there. */
const CLOSED = 10;

interface Keyboard {
  /** From 0, closed, to 1, open. */
  progress: number;
  /** Of the open keyboard. The phone may give it below 0. */
  height: number;
}

function mix(from: number, to: number, share: number): number {
  'worklet';
  return from + (to - from) * Math.min(Math.max(share, 0), 1);
}

/** The room under a bottom bar. It sheds the inset just while the keyboard comes to cover it. */
export function paddingAboveKeyboard({ progress, height }: Keyboard, bottomInset?: number): number {
  'worklet';
  if (bottomInset === undefined) return mix(CLOSED, OPEN, progress);
  const closed = bottomInset + CLOSED;
  if (!progress || !height) return closed;
  const covered = bottomInset / Math.abs(height);
  return progress > covered ? OPEN : mix(closed, OPEN, progress / covered);
}
