/*
 * Starts a tour of one step through the store and checks that a back press, caught by the mounted
 * Walkthrough, leaves the scenario empty.
 */
import { act, render } from '@testing-library/react-native';

import { pressBack } from '@test/pressBack';

import { Walkthrough } from './Walkthrough';
import { startWalkthrough, useWalkthroughRun } from './walkthroughRun';

test('the way back ends a tour, as a press beside it does', () => {
  render(<Walkthrough />);
  act(() => startWalkthrough({ scenario: [{ component: 'whats-new' }] }));
  expect(useWalkthroughRun.getState().scenario).toHaveLength(1);
  act(pressBack);
  expect(useWalkthroughRun.getState().scenario).toHaveLength(0);
});
