// Not the whole library: that would first take away what the test has rendered.
import { screen } from '@testing-library/react-native/pure';

import { findHeldControls } from './findHeldControls';

afterEach(() => {
  if (screen.isDetached) return;
  const held = [screen.toJSON() ?? []].flat().flatMap((view) => findHeldControls(view));
  if (held.length) throw new Error(held.join('\n'));
});
