/*
 * Draws one step: it finds where the step's view lies, then puts the spotlight and the tooltip
 * there. The root view is drawn first and empty, since its own place in the window is needed to
 * turn the view's window coordinates into its own. Layout of the root sets screen, which starts
 * the measuring of the target. Only when both are known do spotlight and tooltip appear.
 */
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';

import { compare } from './compare';
import { measureAsync } from './measureAsync';
import { findPlacement, getTooltipPosition, type Rect } from './tooltipPlacement';
import { getComponents } from './WalkthroughComponent';
import { WalkthroughDefaultTooltip } from './WalkthroughDefaultTooltip';
import { WalkthroughSpotlight } from './WalkthroughSpotlight';
import type { StepContext, TooltipProps, WalkthroughStepOptions } from './WalkthroughStepOptions';

interface WalkthroughStepProps {
  step: WalkthroughStepOptions;
  context: StepContext;
}

/**
 * Giving back the last object for equal numbers makes React see no change, and this is what ends
 * the measuring in useSpotlight.
 */
const keepEqual = (next: Rect) => (last: Rect | undefined) => (compare(last, next) ? last : next);

/** Measures until the view rests, as while its screen still scrolls. */
function useSpotlight({ component, spotlightOptions: { padding } }: WalkthroughStepOptions) {
  const root = useRef<View>(null);
  const [screen, setScreen] = useState<Rect>();
  const [target, setTarget] = useState<Rect>();
  // The effect depends on the target that it sets, so each changed rect leads to another
  // measurement until two in a row are equal. A view at x 40, 100 wide, with padding 10 and the
  // root at 0 gives x 35 and width 110.
  useEffect(() => {
    if (!screen) return undefined;
    let isCurrent = true;
    void measureAsync(getComponents()[component]).then(({ height, width, x, y }) => {
      if (!isCurrent) return;
      setTarget(
        keepEqual({
          x: x - screen.x - padding / 2,
          y: y - screen.y - padding / 2,
          width: width + padding,
          height: height + padding,
        }),
      );
    });
    // An answer that comes after the step or the screen has changed is dropped, or it would put
    // the old view's rect back.
    return () => {
      isCurrent = false;
    };
  }, [component, padding, screen, target]);
  const onLayout = () => void measureAsync(root.current).then((rect) => setScreen(keepEqual(rect)));
  return { onLayout, root, screen, target };
}

function getTooltip({ content, tooltipOptions }: WalkthroughStepOptions, context: StepContext) {
  // Takes text and tooltipComponent out, so that the rest can be passed on as plain options, with
  // labels already read as strings: the usual next label becomes "Next (1/3)" on the first of
  // three steps.
  const { text, tooltipComponent, ...options } = tooltipOptions;
  const read = (label: (typeof text)['next']) => (typeof label === 'function' ? label(context) : label);
  return {
    Component: tooltipComponent ?? WalkthroughDefaultTooltip,
    content: typeof content === 'function' ? content() : content,
    options: {
      ...options,
      text: {
        finish: read(text.finish),
        next: read(text.next),
        previous: read(text.previous),
        skip: read(text.skip),
      },
    } satisfies TooltipProps['tooltipopts'],
  };
}

/** Shines on one view and explains it. */
export function WalkthroughStep({ context, step }: WalkthroughStepProps) {
  // When the step changes, the last target stays until the new view is measured, which gives the
  // spotlight a place to glide from.
  const { onLayout, root, screen, target } = useSpotlight(step);
  const { Component, content, options } = getTooltip(step, context);
  return (
    <View onLayout={onLayout} pointerEvents="box-none" ref={root} style={StyleSheet.absoluteFill}>
      {screen && target && (
        <>
          <WalkthroughSpotlight
            context={context}
            overlay={step.overlayOptions}
            screen={screen}
            spotlight={step.spotlightOptions}
            target={target}
          />
          <Component
            animated
            content={content}
            duration={750}
            tooltip={getTooltipPosition(
              options.placement ?? findPlacement(target, options, screen),
              target,
              options,
              screen,
            )}
            tooltipcntx={context}
            tooltipopts={options}
          />
        </>
      )}
    </View>
  );
}
