import { Platform } from 'react-native';

/**
 * Makes a part of a drawing a button. Android acts on touch-down: there the view around the drawing may take the
 * rest of the press.
 */
export const svgPress = (action: () => void) => ({
  accessible: true,
  ...(Platform.OS === 'android' ? { onPressIn: action } : { onPress: action }),
});
