import { useWindowDimensions } from 'react-native';

/** The text size that the member has set, 1 when untouched. */
export const useTextSize = (): number => useWindowDimensions().fontScale;

/** A phone's text size is set in its own settings only. */
export const setTextSize: ((size: number) => void) | undefined = undefined;
