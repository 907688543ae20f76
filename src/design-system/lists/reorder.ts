/** In which slot a row is drawn while the row `active` hovers over the slot `hovered`. */
export function slotOf(index: number, active: number, hovered: number): number {
  'worklet';
  if (index === active) return hovered;
  if (active < index && index <= hovered) return index - 1;
  return hovered <= index && index < active ? index + 1 : index;
}

/** The rows in their new order. */
export function moveRow<T>(rows: readonly T[], from: number, to: number): T[] {
  const others = rows.toSpliced(from, 1);
  return others.toSpliced(to, 0, ...rows.slice(from, from + 1));
}
