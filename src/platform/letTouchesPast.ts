import type { View } from 'react-native';

/** For a view whose parent lies over others but shows nothing itself: the phone passes touches on to those below. */
export const letTouchesPast: ((view: View | null) => void) | undefined = undefined;
