/*
 * Fills a rectangle with a vertical gradient that is defined right beside it and referred to by
 * id. The gradient runs from 0 to 1 of the rectangle's own height, so it stretches with any size.
 */
import { useId } from 'react';
import { Defs, LinearGradient, Rect, type RectProps, Stop } from 'react-native-svg';

interface GradientRectProps extends RectProps {
  fillTop: string;
  fillTopOpacity: number;
  fillBottom: string;
  fillBottomOpacity: number;
}

/** A rectangle whose colour changes from its top edge to its bottom edge. */
export function GradientRect({
  fillTop,
  fillTopOpacity,
  fillBottom,
  fillBottomOpacity,
  ...rect
}: GradientRectProps) {
  // Unique per instance. With a shared id, rectangles in one drawing could pick up each other's
  // colours.
  const id = `gradient-rect-${useId()}`;
  return (
    <>
      <Defs>
        <LinearGradient id={id} x1="0" x2="0" y1="0" y2="1">
          <Stop offset="0" stopColor={fillTop} stopOpacity={fillTopOpacity} />
          <Stop offset="1" stopColor={fillBottom} stopOpacity={fillBottomOpacity} />
        </LinearGradient>
      </Defs>
      <Rect {...rect} fill={`url(#${id})`} />
    </>
  );
}
