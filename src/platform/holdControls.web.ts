import type { View } from 'react-native';

import { getControlsIn } from './pagePresses';

/** Shows the controls within the view as if a finger rested on them. */
export function holdControls(view: View | null): void {
  const node: unknown = view;
  if (node instanceof Element) getControlsIn(node).forEach((control) => control.onActiveStateChange?.(true));
}
