/** The part of the screen that the sheet covers while it is not maximised. */
const SHEET_PART = 0.65;
const CORNERS = 24;

export interface SheetSurroundings {
  isMaximized: boolean;
  screenHeight: number;
  /** The safe areas. */
  top: number;
  bottom: number;
  keyboardHeight: number;
  /** How far the keyboard has opened, from 0 to 1. */
  keyboardProgress: number;
}

/** Where the assistant's sheet lies. It makes way for the keyboard, but never leaves the screen. */
export function getSheetLayout(around: SheetSurroundings) {
  'worklet';
  const { isMaximized, screenHeight, top, bottom, keyboardHeight, keyboardProgress } = around;
  const isKeyboardVisible = keyboardProgress > 0;
  if (isMaximized)
    return {
      height: screenHeight - keyboardHeight,
      bottom: keyboardHeight,
      paddingTop: top,
      paddingBottom: isKeyboardVisible ? 0 : bottom,
      lift: 0,
      corners: 0,
    };
  const usual = SHEET_PART * screenHeight;
  const height = isKeyboardVisible ? Math.min(usual, screenHeight - keyboardHeight - top) : usual;
  return {
    height,
    bottom: 0,
    paddingTop: 0,
    paddingBottom: Math.max(0, bottom - keyboardProgress * keyboardHeight),
    lift: isKeyboardVisible ? Math.min(keyboardHeight, screenHeight - height - top) : 0,
    corners: CORNERS,
  };
}
