export interface Rect {
  x: number;
  y: number;
  width: number;
  height: number;
}

interface Size {
  width: number;
  height: number;
}

/** The side of the view on which a tooltip lies, and to where it extends from the view's middle. Tried in this order. */
export const tooltipPlacement = [
  'topleft',
  'top',
  'topright',
  'lefttop',
  'left',
  'leftbottom',
  'righttop',
  'right',
  'rightbottom',
  'bottomleft',
  'bottom',
  'bottomright',
] as const;

export type Placement = (typeof tooltipPlacement)[number];

interface Tooltip extends Size {
  /** Between tooltip and view. */
  offset: number;
  offsetCenter: number;
}

/** Where the tooltip begins beside the view; without a placement in the middle of the screen. */
export function getTooltipPosition(
  placement: Placement | null,
  target: Rect,
  { height, offset, offsetCenter, width }: Tooltip,
  screen: Size,
): { top: number; left: number } {
  const centerX = target.x + target.width / 2;
  const centerY = target.y + target.height / 2;
  if (!placement) return { left: (screen.width - width) / 2, top: (screen.height - height) / 2 };
  const side = /^(top|bottom|left|right)/.exec(placement)?.[0];
  const direction = placement.slice(side?.length);
  if (side === 'top' || side === 'bottom')
    return {
      top: side === 'top' ? target.y - height - offset : target.y + target.height + offset,
      left:
        direction === 'left'
          ? centerX - width + offsetCenter
          : direction === 'right'
            ? centerX - offsetCenter
            : centerX - width / 2,
    };
  return {
    left: side === 'left' ? target.x - width - offset : target.x + target.width + offset,
    top:
      direction === 'top'
        ? centerY - height + offsetCenter
        : direction === 'bottom'
          ? centerY - offsetCenter
          : centerY - height / 2,
  };
}

/** The first placement at which the whole tooltip is on screen, or null when there is none. */
export const findPlacement = (target: Rect, tooltip: Tooltip, screen: Size): Placement | null =>
  tooltipPlacement.find((placement) => {
    const { left, top } = getTooltipPosition(placement, target, tooltip, screen);
    return (
      left >= 0 && top >= 0 && left + tooltip.width <= screen.width && top + tooltip.height <= screen.height
    );
  }) ?? null;
