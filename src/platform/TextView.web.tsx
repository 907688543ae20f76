import { useImperativeHandle, useLayoutEffect, useRef } from 'react';
import { StyleSheet, Text } from 'react-native';

import { growText, useTextGrowth } from './growText';
import { keepUnits } from './keepUnits';
import type { TextViewProps } from './TextView';

const SMALLEST_SHARE = 0.1;
const STEP = 0.05;

/** The text view under all texts of the app. It brings what the browser's lacks: growing with the text size, and fitting. */
export function TextView({
  adjustsFontSizeToFit,
  allowFontScaling,
  children,
  maxFontSizeMultiplier,
  minimumFontScale,
  style,
  ...others
}: TextViewProps) {
  const props = { ...others, children: keepUnits(children) };
  const growth = useTextGrowth({ allowFontScaling, maxFontSizeMultiplier });
  const grown = growText(style, growth);
  if (!adjustsFontSizeToFit) return <Text {...props} style={grown} />;
  return <FittingText {...props} minimumFontScale={minimumFontScale} style={grown} />;
}

/** Takes the largest size at which its text fits, down to a share of its own. */
function FittingText({ minimumFontScale = SMALLEST_SHARE, ref, style, ...props }: TextViewProps) {
  const view = useRef<Text>(null);
  useImperativeHandle<Text | null, Text | null>(ref, () => view.current);
  const { fontSize: size, lineHeight } = StyleSheet.flatten(style) ?? {};
  const isOneLine = props.numberOfLines === 1;

  useLayoutEffect(() => {
    const node: unknown = view.current;
    if (!(node instanceof HTMLElement) || !node.parentElement || !size) return;
    // Half a pixel too much is enough for an ellipsis, and scrollWidth rounds it away.
    const text = document.createRange();
    text.selectNodeContents(node);
    const widthOf = (measured: Range | Element) => measured.getBoundingClientRect().width;
    // Of several lines, the space at the end of one may hang over.
    const isCut = () => (isOneLine && widthOf(text) > widthOf(node)) || node.scrollHeight > node.clientHeight;
    // A style without one cannot take back that of the typography by itself.
    if (!lineHeight) node.style.lineHeight = 'normal';
    const spans = Array.from(node.querySelectorAll('span'));
    const setShare = (share: number) => {
      node.style.fontSize = `${size * share}px`;
      // A span with a size of its own shrinks with the text around it, as on the phone.
      for (const span of spans) span.style.zoom = share === 1 ? '' : String(share);
    };
    const fit = () => {
      // Written without need, it would make the browser lay out the page once more.
      if (node.style.fontSize !== `${size}px`) setShare(1);
      for (let share = 1 - STEP; share >= minimumFontScale && isCut(); share -= STEP) setShare(share);
    };
    // It is also called at once, before anything is painted.
    const observer = new ResizeObserver(fit);
    observer.observe(node.parentElement);
    return () => observer.disconnect();
  });
  return <Text {...props} ref={view} style={style} />;
}
