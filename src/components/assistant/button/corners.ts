import type { FabCornerPosition } from '@/data/assistant/useAssistantStore';
import { FLOATING_TAB_BAR_HEIGHT } from '@/navigation/core/floatingTabBar';

const SIDE_PADDING = 12;
const TOP_PADDING = 8;

/** Where the button can be: its screen, the safe areas, its diameter and its gap above the tab bar. */
export interface ButtonSpace {
  width: number;
  height: number;
  top: number;
  bottom: number;
  left: number;
  right: number;
  size: number;
  cornerPadding: number;
}

export interface Corner {
  x: number;
  y: number;
  position: FabCornerPosition;
}

export function getCorners({ width, height, top, left, right, size, cornerPadding }: ButtonSpace): Corner[] {
  const first = left + SIDE_PADDING;
  const last = width - right - SIDE_PADDING - size;
  const upper = top + TOP_PADDING;
  const lower = height - FLOATING_TAB_BAR_HEIGHT - cornerPadding - size;
  return [
    { x: first, y: upper, position: 'top-left' },
    { x: last, y: upper, position: 'top-right' },
    { x: first, y: lower, position: 'bottom-left' },
    { x: last, y: lower, position: 'bottom-right' },
  ];
}

/** The earlier one of two that are equally near. */
export function findNearestCorner(corners: Corner[], x: number, y: number): Corner | undefined {
  'worklet';
  let nearest: Corner | undefined;
  let least = Infinity;
  for (const corner of corners) {
    const distance = Math.hypot(corner.x - x, corner.y - y);
    if (distance < least) [nearest, least] = [corner, distance];
  }
  return nearest;
}

/** A finger may take the button over the tab bar, but not out of the safe area. */
export function keepInSpace(space: ButtonSpace, x: number, y: number) {
  'worklet';
  const { width, height, top, bottom, left, right, size, cornerPadding } = space;
  return {
    x: Math.min(Math.max(x, left + SIDE_PADDING), width - size - right - SIDE_PADDING),
    y: Math.min(Math.max(y, top + TOP_PADDING), height - size - bottom - cornerPadding),
  };
}
