/*
 * Translates what the walkthrough passes to its tooltip into the props of ToolTip, and copies the
 * step context into the tour store, from which the controllers of the zones are made.
 */
import { useEffect } from 'react';

import type { TooltipProps } from '@/components/walkthrough/WalkthroughStepOptions';

import { ToolTip } from './ToolTip';
import { setController } from './TourController';

/** The app's tooltip. It also tells the tour's zones which step is on view. */
export function WalkthroughTooltipAdapter({ content, tooltip, tooltipcntx, tooltipopts }: TooltipProps) {
  const { current, onNext, onPrev, onSkip, steps } = tooltipcntx;
  const { backgroundColor, borderRadius, text, width } = tooltipopts;
  // Done in an effect, since writing to the store during render would update its readers while
  // this one is still drawing.
  useEffect(() => setController(tooltipcntx), [tooltipcntx]);
  return (
    <ToolTip
      content={content}
      isFirstStep={current === 1}
      isLastStep={current === steps}
      labels={text}
      onNext={onNext}
      onPrevious={onPrev}
      onStop={onSkip}
      style={{ ...tooltip, backgroundColor, borderRadius, width }}
    />
  );
}
