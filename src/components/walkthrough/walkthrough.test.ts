/*
 * Tests the walkthrough's run and the placing of its tooltip without drawing anything. The run
 * lives in module state, so each test mounts a runner first and afterwards ends the walkthrough
 * and unmounts. The steps write to heard when their hooks run, which shows the order of the calls
 * as well as the final state.
 */
import { findPlacement, getTooltipPosition } from './tooltipPlacement';
import {
  endWalkthrough,
  goToNextStep,
  goToPreviousStep,
  goToStep,
  mountRunner,
  startWalkthrough,
  useWalkthroughRun,
} from './walkthroughRun';

const heard: string[] = [];
const step = (component: string) => ({
  component,
  onNextIn: () => heard.push(`in ${component}`),
  onNextOut: () => heard.push(`out ${component}`),
});
const names = () => useWalkthroughRun.getState().scenario.map(({ component }) => component);
const current = () => names()[useWalkthroughRun.getState().step];

let unmount: () => void;
beforeEach(() => {
  // Emptied in place, because the hooks push to this same array.
  heard.length = 0;
  unmount = mountRunner({ tooltipOptions: { height: 'auto', width: 300 } });
});
afterEach(() => {
  // Steps left in the store would otherwise be merged with those of the next test.
  endWalkthrough();
  unmount();
});

test('leads from step to step and ends after the last', () => {
  startWalkthrough({ scenario: ['a', 'b'].map(step) });
  // Neither this call nor the next has any effect: there is no step before the first, and indexes
  // count from 0, so 2 lies past the end.
  goToPreviousStep();
  goToStep(2);
  expect(current()).toBe('a');
  goToNextStep();
  expect(current()).toBe('b');
  goToNextStep();
  expect([names(), heard]).toEqual([[], ['in a', 'out a', 'in b', 'out b']]);
});

test('steps that are started meanwhile follow the one on view', () => {
  startWalkthrough({ scenario: ['a', 'b', 'c'].map(step) });
  goToNextStep();
  // The two x steps are equal, as their hooks have the same source text, so one is dropped. Steps
  // a and b have the same hooks too but differ in component.
  startWalkthrough({ scenario: ['x', 'x'].map(step) });
  expect([names(), current()]).toEqual([['a', 'b', 'x', 'c'], 'b']);
});

test('starts nothing without steps or without a runner', () => {
  startWalkthrough({ scenario: [] });
  // The call in afterEach then finds no runner and changes nothing.
  unmount();
  startWalkthrough({ scenario: [step('a')] });
  expect(names()).toEqual([]);
});

test('an option that cannot be used leaves the usual one, and the step goes before what holds for all', () => {
  startWalkthrough({
    scenario: [{ component: 'a', overlayOptions: { opacity: 2 }, tooltipOptions: { width: 200 } }],
  });
  // Opacity 2 is above 1 and "auto" is no number, so both fall back to the usual values. Width 200
  // from the step wins over the runner's 300.
  expect(useWalkthroughRun.getState().scenario[0]).toMatchObject({
    overlayOptions: { opacity: 0.8 },
    tooltipOptions: { height: 100, width: 200 },
  });
});

const SCREEN = { width: 400, height: 800 };
const TOOLTIP = { width: 300, height: 100, offset: 20, offsetCenter: 0 };
// For the low row, topleft would start at 200 - 300 = -100, so top is the first to fit, at 600 -
// 100 - 20 = 480.
test.each([
  ['above a wide row low on the screen', { x: 0, y: 600, width: 400, height: 60 }, 'top', 50, 480],
  ['below a wide row at the top', { x: 0, y: 40, width: 400, height: 60 }, 'bottom', 50, 120],
  ['in the middle when nothing else fits', { x: 0, y: 0, width: 400, height: 800 }, null, 50, 350],
])('the tooltip stands %s', (_, target, placement, left, top) => {
  const found = findPlacement(target, TOOLTIP, SCREEN);
  expect(found).toBe(placement);
  expect(getTooltipPosition(found, target, TOOLTIP, SCREEN)).toEqual({ left, top });
});
