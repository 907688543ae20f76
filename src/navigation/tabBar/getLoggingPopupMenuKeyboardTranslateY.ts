interface Heights {
  keyboardHeight: number;
  /** Between the lower edges of the menu and the screen. */
  popupBottomOffset: number;
  popupHeight: number;
  screenHeight: number;
  topInset: number;
}

/** Lifts the menu clear of the keyboard, but never under the top of the screen. */
export function getLoggingPopupMenuKeyboardTranslateY({
  keyboardHeight,
  popupBottomOffset,
  popupHeight,
  screenHeight,
  topInset,
}: Heights): number {
  'worklet';
  const desiredLift = Math.max(0, keyboardHeight - popupBottomOffset);
  const maxLift = Math.max(0, screenHeight - popupBottomOffset - popupHeight - topInset);
  return 0 - Math.min(desiredLift, maxLift);
}
