import { useEffect } from 'react';
import { Text } from 'react-native-svg';

import type { MeasuredSvgTextProps } from './MeasuredSvgText';

let canvas: CanvasRenderingContext2D | null | undefined;

/** The browser tells no layout of drawn texts, so the same text is measured on a canvas. */
export function MeasuredSvgText({ onWidth, ...text }: MeasuredSvgTextProps) {
  const { children, fontFamily, fontSize, fontWeight } = text;
  useEffect(() => {
    canvas ??= document.createElement('canvas').getContext('2d');
    if (!canvas) return;
    canvas.font = `${fontWeight} ${fontSize}px "${fontFamily}"`;
    onWidth(canvas.measureText(children).width);
  }, [children, fontFamily, fontSize, fontWeight, onWidth]);
  return <Text {...text} />;
}
