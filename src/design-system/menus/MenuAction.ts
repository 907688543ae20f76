export interface MenuAction {
  /** Also the name that is reported when it is chosen. */
  title: string;
  id?: string;
  /** As in "trash"; an unknown name shows no glyph. */
  systemIcon?: string;
  destructive?: boolean;
  disabled?: boolean;
  /** Shows a tick. */
  selected?: boolean;
  iconColor?: string;
  titleColor?: string;
  /** A group, which stands in the same menu between lines. */
  actions?: readonly MenuAction[];
  inlineChildren?: boolean;
}

/** Comes without a name when the menu opens. */
export interface MenuEvent {
  nativeEvent: { name?: string; index?: number };
}
