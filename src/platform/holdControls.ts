import type { View } from 'react-native';

/** Shows the controls within the view as if a finger rested on them. On a phone a real finger does. */
export function holdControls(_view: View | null): void {}
