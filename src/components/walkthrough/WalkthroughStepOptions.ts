import type { ComponentType, ReactNode } from 'react';

import type { Placement } from './tooltipPlacement';

/** What a step and its tooltip can do, and where in the walkthrough they are. Counted from 1. */
export interface StepContext {
  steps: number;
  current: number;
  onPrev: () => void;
  onNext: () => void;
  onSkip: () => void;
  goToStep: (index: number) => void;
}

export interface SpotlightOptions {
  borderWidth: number;
  borderRadius: number;
  borderColor: string;
  /** Half of it lies on each side of the view. */
  padding: number;
  /** Touches within the spotlight reach the view there. */
  clickThrough: boolean;
}

export interface OverlayOptions {
  backgroundColor: string;
  diagonalBuffer: number;
  opacity: number;
  onPress?: (context: StepContext) => void;
}

type Label = string | ((place: Pick<StepContext, 'current' | 'steps'>) => string);
export type Labels<Text = Label> = Record<'finish' | 'next' | 'previous' | 'skip', Text>;

export interface TooltipOptions {
  text: Labels;
  height: number;
  width: number;
  borderRadius: number;
  backgroundColor: string;
  fontSize: number;
  /** Without it, the first place where the tooltip fits. */
  placement: Placement | null;
  offsetCenter: number;
  offset: number;
  tooltipComponent: ComponentType<TooltipProps> | null;
}

export interface TooltipProps {
  tooltip: { top: number; left: number };
  content: ReactNode;
  tooltipopts: Omit<TooltipOptions, 'text' | 'tooltipComponent'> & { text: Labels<string> };
  tooltipcntx: StepContext;
  animated: boolean;
  /** In milliseconds. */
  duration: number;
}

/** What holds for every step that does not say otherwise. A tooltip that grows with its text has the height "auto". */
export interface WalkthroughOptions {
  spotlightOptions?: Partial<SpotlightOptions>;
  overlayOptions?: Partial<OverlayOptions>;
  tooltipOptions?: Partial<Omit<TooltipOptions, 'height' | 'text'>> & {
    height?: number | 'auto';
    text?: Partial<Labels>;
  };
}

interface StepHooks {
  onNextIn?: () => void;
  onNextOut?: () => void;
  onPrevIn?: () => void;
  onPrevOut?: () => void;
}

export interface WalkthroughStepInput extends WalkthroughOptions, StepHooks {
  /** The id under which the view is registered. */
  component: string;
  content?: ReactNode | (() => ReactNode);
}

/** A step with all that it needs. */
export interface WalkthroughStepOptions extends StepHooks {
  component: string;
  content: ReactNode | (() => ReactNode);
  spotlightOptions: SpotlightOptions;
  overlayOptions: OverlayOptions;
  tooltipOptions: TooltipOptions;
}
