import type { PointerEvent } from 'react';

/**
 * The press is kept from the view around the drawing, which would take it as its own. It has no role: the web's
 * components would make another element of it.
 */
export const svgPress = (action: () => void) => ({
  onPointerDownCapture: ({ nativeEvent }: PointerEvent) => nativeEvent.stopPropagation(),
  onClick: action,
  onPress: null, // else the drawing library puts it in the place of onClick
});
