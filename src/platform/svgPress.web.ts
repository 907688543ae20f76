/** What stood under the finger when the press began: the press itself may redraw the chart. */
let pressed: (() => void) | undefined;

export const svgPress = (action: () => void) => ({
  role: 'button' as const,
  onPointerDown: () => {
    pressed = action;
  },
  onClick: () => pressed?.(),
  onPress: null, // else the drawing library puts it in the place of onClick
});
