/** Where the tabs lie in the pill. The drag reads it on the animation thread. */
export interface Slots {
  /** The navigator's index of each tab, from left to right. */
  visibleRouteIndices: readonly number[];
  /** Before the first slot and after the last. */
  contentPadding: number;
  slotWidth: number;
}

/** The indicator begins this far before its slot, and ends as far behind it. */
export const SELECTION_OVERLAP = 6;

const PROJECTION_S = 0.15;

export function getIndicatorX(slot: number, { contentPadding, slotWidth }: Slots): number {
  'worklet';
  return contentPadding + slot * slotWidth - SELECTION_OVERLAP;
}

/** The slot under the finger; outside of all slots the number of none. */
export function getSlotAt(x: number, { contentPadding, slotWidth }: Slots): number {
  'worklet';
  return Math.floor((x - contentPadding) / slotWidth);
}

/** The slot that a released finger was heading for. */
export function getSlotOfFling(x: number, velocityX: number, slots: Slots): number {
  'worklet';
  const slot = getSlotAt(x + velocityX * PROJECTION_S, slots);
  return Math.min(Math.max(slot, 0), slots.visibleRouteIndices.length - 1);
}

/** From 0 to 1: how much of the indicator lies over the slot. */
export function getShareOfSlot(slot: number, indicatorX: number, slots: Slots): number {
  'worklet';
  return Math.max(0, 1 - Math.abs(indicatorX - getIndicatorX(slot, slots)) / slots.slotWidth);
}
