import type {
  Labels,
  OverlayOptions,
  SpotlightOptions,
  TooltipOptions,
  WalkthroughOptions,
  WalkthroughStepInput,
  WalkthroughStepOptions,
} from './WalkthroughStepOptions';

const SPOTLIGHT: SpotlightOptions = {
  borderWidth: 0,
  borderRadius: 0,
  borderColor: 'orange',
  padding: 0,
  clickThrough: false,
};
const OVERLAY: OverlayOptions = { backgroundColor: 'black', diagonalBuffer: 10, opacity: 0.8 };
const LABELS: Labels = {
  previous: 'Previous',
  next: ({ current, steps }) => `Next (${current}/${steps})`,
  finish: 'Finish',
  skip: 'Skip',
};
const TOOLTIP: TooltipOptions = {
  text: LABELS,
  height: 100,
  width: 230,
  borderRadius: 10,
  backgroundColor: 'white',
  fontSize: 15,
  placement: null,
  offsetCenter: 0,
  offset: 20,
  tooltipComponent: null,
};

const isAtLeast0 = (value: number) => value >= 0;
const isAbove0 = (value: number) => value > 0;
const RANGES: Record<string, ((value: number) => boolean) | undefined> = {
  borderWidth: isAtLeast0,
  borderRadius: isAtLeast0,
  padding: isAtLeast0,
  diagonalBuffer: isAtLeast0,
  fontSize: isAtLeast0,
  height: isAbove0,
  width: isAbove0,
  opacity: (value) => value >= 0 && value <= 1,
};

/** A number out of its range, and a text in a number's place, leave the usual value. */
function isAccepted(key: string, value: unknown, usual: unknown): boolean {
  if (value === undefined || value === null) return false;
  if (typeof usual !== 'number') return true;
  return typeof value === 'number' && !Number.isNaN(value) && (RANGES[key]?.(value) ?? true);
}

/** Lays the given options over the usual ones, the later over the earlier. */
function complete<T extends object>(usual: T, ...given: (object | undefined)[]): T {
  const laid: Record<string, unknown> = Object.assign({}, ...given);
  const accepted = Object.entries(laid).filter(([key, value]) =>
    isAccepted(key, value, Reflect.get(usual, key)),
  );
  return { ...usual, ...Object.fromEntries(accepted) };
}

/** Gives a step all that it does not say itself: what holds for the whole app, and else the usual. */
export function formatStep(common: WalkthroughOptions, step: WalkthroughStepInput): WalkthroughStepOptions {
  const { component, content = '', onNextIn, onNextOut, onPrevIn, onPrevOut } = step;
  const tooltip = complete(TOOLTIP, common.tooltipOptions, step.tooltipOptions);
  return {
    component,
    content,
    onNextIn,
    onNextOut,
    onPrevIn,
    onPrevOut,
    spotlightOptions: complete(SPOTLIGHT, common.spotlightOptions, step.spotlightOptions),
    overlayOptions: complete(OVERLAY, common.overlayOptions, step.overlayOptions),
    tooltipOptions: { ...tooltip, text: complete(LABELS, tooltip.text) },
  };
}
